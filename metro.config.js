const { getDefaultConfig } = require('expo/metro-config');

// Settings are written into the compiled modules, so modules compiled with others must not be reused.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();

const config = getDefaultConfig(__dirname);
// The browser's player of animations is partly compiled code.
config.resolver.assetExts.push('wasm');

/** Clients parse and print operations; the rest of the package is for servers, and five times as large. */
const resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === 'graphql' ? 'graphql/language' : name, platform);

module.exports = {
  ...config,
  resolver: { ...config.resolver, resolveRequest },
  cacheVersion: JSON.stringify(settings),
};
