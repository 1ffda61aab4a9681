module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  const isDev = api.caller(caller => Boolean(caller?.isDev));
  const isTest = api.env('test');
  const plugins = [
    // Rewrites index imports so that the web build bundles only what it uses. Not under the dev server, which
    // doesn't recompile a module when an index that it imports changes.
    isWeb && !isDev && !isTest && './scripts/directImports.js',
    isTest && '@babel/plugin-transform-dynamic-import',
  ];
  return { presets: ['babel-preset-expo'], plugins: plugins.filter(Boolean) };
};
