const { readdirSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { withModuleCache } = require('./scripts/moduleCache');
const { sandboxProxy } = require('./scripts/sandboxProxy');

const config = getDefaultConfig(__dirname);
// The web Lottie player includes WebAssembly.
config.resolver.assetExts.push('wasm');

/** Clients only parse and print operations; the rest of `graphql` is for servers, and five times as large. */
const resolveRequest = (context, name, platform) => {
  // The stack navigator works without this export, which newer versions of react-native-web lack. Probing for
  // it would bundle the whole library.
  if (
    platform === 'web' &&
    name.startsWith('react-native') &&
    /views.InteractionManager\.js$/.test(context.originModulePath)
  ) {
    return { type: 'empty' };
  }
  // The list components are large, and the app never uses their `Animated` versions.
  if (platform === 'web' && /^\.\/components\/Animated(Flat|Section)List$/.test(name))
    return context.resolveRequest(context, './components/AnimatedScrollView', platform);
  return context.resolveRequest(context, name === 'graphql' ? 'graphql/language' : name, platform);
};

const filesOf = library => {
  const folder = join(__dirname, 'node_modules', library);
  return readdirSync(folder, { recursive: true }).map(file => join(folder, file));
};
/** The GraphQL libraries have hot loops, in which an inlined `require` would look its module up at each step. */
const hotFiles = ['@apollo/client', '@wry', 'graphql', 'optimism', 'rxjs'].flatMap(filesOf);

/** Inline requires: a module runs on first use, and many aren't used before the first screen. */
const getTransformOptions = async () => ({
  transform: {
    inlineRequires: { blockList: Object.fromEntries(hotFiles.map(file => [file, true])) },
    experimentalImportSupport: false,
  },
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
