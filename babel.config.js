module.exports = api => {
  const isTest = api.env('test');
  const isForBrowser = api.caller(caller => caller?.platform === 'web');
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      isTest && '@babel/plugin-transform-dynamic-import',
      // Takes of the toolkit only what is named: a third of it would come for nothing.
      isForBrowser && !isTest && 'react-native-web',
    ].filter(Boolean),
  };
};
