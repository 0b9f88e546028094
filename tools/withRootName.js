const {withAppDelegate, withMainActivity} = require('expo/config-plugins');

const ROOT_NAME = 'Korbelund';

const rename = (contents, pattern) => {
  if (!pattern.test(contents)) throw new Error('The template no longer names the root component "main"');
  return contents.replace(pattern, `$1"${ROOT_NAME}"`);
};

/** The generated projects start a root component called "main"; this app registers its own name. */
module.exports = config =>
  withAppDelegate(
    withMainActivity(config, activity => {
      activity.modResults.contents = rename(
        activity.modResults.contents,
        /(getMainComponentName\(\): String = )"main"/,
      );
      return activity;
    }),
    delegate => {
      delegate.modResults.contents = rename(delegate.modResults.contents, /(withModuleName: )"main"/);
      return delegate;
    },
  );
