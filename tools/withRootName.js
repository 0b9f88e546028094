const {withAppDelegate, withMainActivity} = require('expo/config-plugins');

const NAME = '"Korbelund"';

const ANDROID = 'getMainComponentName(): String = ';
/** Beside it an iPhone's scene looks for the name. */
const IPHONE = '  var reactNativeFactory: RCTReactNativeFactory?\n';

const replace = (place, text) => file => {
  const {contents} = file.modResults;
  if (!contents.includes(place))
    throw new Error('The template no longer starts the root component as it did');
  file.modResults.contents = contents.replace(place, text);
  return file;
};

/** The generated projects start a root component called "main"; this app registers its own name. */
module.exports = config =>
  withAppDelegate(
    withMainActivity(config, replace(`${ANDROID}"main"`, ANDROID + NAME)),
    replace(IPHONE, `${IPHONE}  let reactNativeFactoryModuleName = ${NAME}\n`),
  );
