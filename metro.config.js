const {readdirSync} = require('node:fs');
const {join, sep} = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

/** Screens and sheets come while the app is idle. What they use is read with them, or a press would wait for it. */
const START = ['analytics', 'content', 'core', 'common', 'platform'];
const readAhead = readdirSync(join(__dirname, 'src'), {recursive: true})
  .filter(file => !START.includes(file.split(sep)[0]))
  .map(file => join(__dirname, 'src', file));

// A module is read when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: {inlineRequires: {blockList: Object.fromEntries(readAhead.map(file => [file, true]))}},
});

/** Every view calls these two of the toolkit for browsers, and ours do nothing for those who need nothing. */
const OWN = ['useElementLayout', 'useResponderEvents'];

config.resolver.resolveRequest = (context, name, platform) => {
  const own = OWN.find(file => name === `../../modules/${file}`);
  if (own) return {type: 'sourceFile', filePath: join(__dirname, 'src', 'platform', 'browser', `${own}.ts`)};
  // The store's library asks for this one in two ways, and would bring it twice.
  return context.resolveRequest(name === 'immer' ? {...context, isESMImport: true} : context, name, platform);
};

module.exports = config;
