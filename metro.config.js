const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module is read when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({transform: {inlineRequires: true}});

// The store's library asks for this one in two ways, and would bring it twice.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(name === 'immer' ? {...context, isESMImport: true} : context, name, platform);

module.exports = config;
