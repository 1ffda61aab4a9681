const { getDefaultConfig } = require('expo/metro-config');
const { withModuleCache } = require('./scripts/moduleCache');
const { sandboxProxy } = require('./scripts/sandboxProxy');

const config = getDefaultConfig(__dirname);
// The browser's player of animations is partly compiled code.
config.resolver.assetExts.push('wasm');

/** Clients parse and print operations; the rest of the package is for servers, and five times as large. */
const resolveRequest = (context, name, platform) => {
  // The stack does without what newer versions of react-native-web lack. Looking for it would load the whole library.
  if (
    platform === 'web' &&
    name.startsWith('react-native') &&
    /views.InteractionManager\.js$/.test(context.originModulePath)
  ) {
    return { type: 'empty' };
  }
  // Lists are large, and none is animated as a whole.
  if (platform === 'web' && /^\.\/components\/Animated(Flat|Section)List$/.test(name))
    return context.resolveRequest(context, './components/AnimatedScrollView', platform);
  return context.resolveRequest(context, name === 'graphql' ? 'graphql/language' : name, platform);
};

/** A module runs when something of it is first used: many aren't before the first screen. */
const getTransformOptions = async () => ({
  transform: { inlineRequires: true, experimentalImportSupport: false },
});

module.exports = withModuleCache({
  ...config,
  server: {
    ...config.server,
    ...(process.env.SANDBOX && { enhanceMiddleware: sandboxProxy(process.env.SANDBOX) }),
  },
  resolver: { ...config.resolver, resolveRequest },
  transformer: {
    ...config.transformer,
    getTransformOptions,
    asyncRequireModulePath: '@wren/device/asyncRequire',
  },
});
