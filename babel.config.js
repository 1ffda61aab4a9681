module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  const isTest = api.env('test');
  const plugins = [
    // A browser's build takes no more from an index than it uses.
    isWeb && !isTest && './scripts/directImports.js',
    isTest && '@babel/plugin-transform-dynamic-import',
  ];
  return { presets: ['babel-preset-expo'], plugins: plugins.filter(Boolean) };
};
