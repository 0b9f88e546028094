const {readdirSync, readFileSync} = require('node:fs');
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
const nameInToolkit = file => `../../modules/${file}`;

// Under another name they would be left out without a word, and all the app does would only be slower.
const view = readFileSync(require.resolve('react-native-web/dist/exports/View'), 'utf8');
const lost = OWN.filter(file => !view.includes(`from '${nameInToolkit(file)}'`));
if (lost.length > 0)
  throw new Error(
    `react-native-web has changed, so ${lost.join(' and ')} cannot be replaced: see metro.config.js`,
  );

/** Calls go by XMLHttpRequest. The library brings a second way to make them, which is never taken. */
const callers = join('axios', 'lib', 'adapters', 'adapters.js');

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === './fetch.js' && context.originModulePath.endsWith(callers)) return {type: 'empty'};
  const own = OWN.find(file => name === nameInToolkit(file));
  if (own) return {type: 'sourceFile', filePath: join(__dirname, 'src', 'platform', 'browser', `${own}.ts`)};
  // The store's library asks for this one in two ways, and would bring it twice.
  return context.resolveRequest(name === 'immer' ? {...context, isESMImport: true} : context, name, platform);
};

module.exports = config;
