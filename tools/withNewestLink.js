const {withMainActivity} = require('expo/config-plugins');

const START = '    super.onCreate(null)\n  }\n';

/**
 * Android brings back an app that it has closed, or that was left and is chosen in the list of recent ones, with the
 * link or message that opened it first, and gives it a new one before anybody in the app listens. Both are asked for
 * after the start.
 */
const FRESH_START = `    val isRecent = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isRecent || savedInstanceState != null) intent = Intent(Intent.ACTION_MAIN)
${START}
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** After a start the app follows what the traveller has just pressed, and nothing that it has followed before. */
module.exports = config =>
  withMainActivity(config, activity => {
    const {contents} = activity.modResults;
    if (!contents.includes(START)) throw new Error('The template no longer starts the activity as it did');
    activity.modResults.contents = contents
      .replace('\nimport ', '\nimport android.content.Intent\nimport ')
      .replace(START, FRESH_START);
    return activity;
  });
