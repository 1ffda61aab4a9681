// Metro keys a compiled module by its own text alone, but ours also depend on the build's settings and, through
// `directImports.js`, on the indexes they import from. Putting those into `cacheVersion` would recompile everything
// after any change to them. Instead each cached module records what it used, and is a miss once that has changed.
// This file is also Metro's transform worker.
const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { join, resolve } = require('node:path');
const { isDeepStrictEqual } = require('node:util');
const { unstable_transformerPath } = require('expo/metro-config');
const { directImport, lookups } = require('./directImports');

const root = join(__dirname, '..');
const expoWorker = require(unstable_transformerPath);

const settingOf = name => process.env[name] ?? null;

const transform = async (config, projectRoot, file, source, options) => {
  const result = await expoWorker.transform(config, projectRoot, file, source, options);
  const path = resolve(projectRoot, file);
  const imports = lookups.get(path) ?? [];
  lookups.delete(path);
  const names = new Set(source.toString().match(/EXPO_PUBLIC_\w+/g));
  const settings = [...names].map(name => [name, settingOf(name)]);
  return { ...result, compiledWith: { file, imports, settings } };
};

const isStillValid = ({ file, imports, settings }) =>
  settings.every(([name, value]) => settingOf(name) === value) &&
  imports.every(([source, name, found]) =>
    isDeepStrictEqual(directImport(resolve(root, file), source, name), found),
  );

const checkedStore = store => ({
  async get(key) {
    const cached = await store.get(key);
    return cached && isStillValid(cached.compiledWith) ? cached : null;
  },
  set: (key, value) => store.set(key, value),
  clear: () => store.clear(),
});

const withModuleCache = config => ({
  ...config,
  transformerPath: __filename,
  cacheStores: config.cacheStores.map(checkedStore),
  cacheVersion: createHash('sha256')
    .update(readFileSync(__filename))
    .update(readFileSync(require.resolve('./directImports')))
    .digest('hex'),
});

module.exports = { ...expoWorker, transform, withModuleCache };
