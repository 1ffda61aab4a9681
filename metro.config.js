const { readFileSync } = require('node:fs');
const { request: httpRequest } = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');

// Modules compiled with other settings, or by another plugin of ours, must not be reused.
const settings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();

const config = getDefaultConfig(__dirname);
// The browser's player of animations is partly compiled code.
config.resolver.assetExts.push('wasm');

/** Clients parse and print operations; the rest of the package is for servers, and five times as large. */
const resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === 'graphql' ? 'graphql/language' : name, platform);

/** While developing, the sandbox stands behind the bundler's address: it answers what is no part of the app. */
const SERVICES =
  /^(\/w\/[^/]+)?\/(host|service-layer|id|countly|analytics|crash-log|maps|care-engine|content|pages|push|control)\b/;

const withSandbox = address => bundler => (request, response, next) => {
  if (!SERVICES.test(request.url)) return bundler(request, response, next);
  const { method, headers, url } = request;
  const forwarded = httpRequest(new URL(url, address), { method, headers }, answer => {
    response.writeHead(answer.statusCode, answer.headers);
    answer.pipe(response);
  });
  forwarded.on('error', next);
  request.pipe(forwarded);
};

module.exports = {
  ...config,
  server: {
    ...config.server,
    ...(process.env.SANDBOX && { enhanceMiddleware: withSandbox(process.env.SANDBOX) }),
  },
  resolver: { ...config.resolver, resolveRequest },
  cacheVersion: JSON.stringify([settings, readFileSync(`${__dirname}/scripts/directImports.js`, 'utf8')]),
};
