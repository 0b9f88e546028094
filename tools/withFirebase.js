const {withPlugins} = require('expo/config-plugins');

const PARTS = ['app', 'crashlytics', 'app-check'].map(part => `@react-native-firebase/${part}`);

/** Each system has all of Firebase or, without its own file of the Firebase project, nothing of it. */
module.exports = config => {
  const without = {ios: {...config.mods?.ios}, android: {...config.mods?.android}};
  const withAll = withPlugins(config, PARTS);
  for (const system of ['ios', 'android'])
    if (!config[system].googleServicesFile) withAll.mods[system] = without[system];
  return withAll;
};
