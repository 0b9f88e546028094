const {withAppDelegate} = require('expo/config-plugins');

const START = '    let delegate = ReactNativeDelegate()\n';

/** The folders of the app's two stores. */
const EXCLUSION = `    let documents = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
    for name in ["mmkv", "SQLite"] {
      var folder = documents.appendingPathComponent(name, isDirectory: true)
      try? FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try? folder.setResourceValues(values)
    }

`;

/** The tokens of the log-in would open on another phone: their key is in the build. */
module.exports = config => {
  config.android = {...config.android, allowBackup: false};
  return withAppDelegate(config, delegate => {
    const {contents} = delegate.modResults;
    if (!contents.includes(START)) throw new Error('The template no longer starts the iPhone app as it did');
    delegate.modResults.contents = contents.replace(START, EXCLUSION + START);
    return delegate;
  });
};
