// A Babel plugin for the web build: rewrites imports from an index to the files that define them, so that the
// index's other exports aren't bundled.
const { existsSync, readFileSync } = require('node:fs');
const { dirname, isAbsolute, join, relative } = require('node:path');
const { parse } = require('@babel/parser');

const root = join(__dirname, '..');
const modules = join(root, 'node_modules');

/** The indexes of packages that declare their modules free of side effects. */
const indexes = {
  rxjs: 'rxjs/dist/esm5/index.js',
  'date-fns': 'date-fns/index.js',
  htmlparser2: 'htmlparser2/dist/esm/index.js',
  'react-i18next': 'react-i18next/dist/es/index.js',
  '@react-navigation/core': '@react-navigation/core/lib/module/index.js',
  '@react-navigation/elements': '@react-navigation/elements/lib/module/index.js',
  '@react-navigation/native': '@react-navigation/native/lib/module/index.js',
};

const packageIndex = source => {
  if (indexes[source]) return join(modules, indexes[source]);
  if (!/^@apollo\/client(\/[\w/-]+)?$/.test(source)) return undefined;
  const { exports } = require('@apollo/client/package.json');
  const entry = exports[source.replace('@apollo/client', '.')]?.module;
  return entry && join(modules, '@apollo/client', entry);
};

/** Resolves an import to a file; undefined for imports that this plugin doesn't handle. */
const locate = (source, importer) => {
  const workspace = source.match(/^@wren\/([\w-]+)$/)?.[1];
  if (workspace) return join(root, workspace, 'src/index.ts');
  if (!/^(\.|#\/)/.test(source)) return packageIndex(source);
  const path = source.startsWith('#/') ? join(root, 'src', source.slice(2)) : join(dirname(importer), source);
  if (importer.startsWith(modules)) return path.endsWith('.js') ? path : `${path}.js`;
  return existsSync(`${path}/index.ts`) && !existsSync(`${path}.ts`) ? `${path}/index.ts` : path;
};

const known = new Map();

/** Maps each name that the file re-exports to its source: `[file or package, the name there]`. */
const reExportsOf = file => {
  if (known.has(file)) return known.get(file);
  const found = new Map();
  known.set(file, found);
  if (!/\.(js|ts)$/.test(file)) return found;
  const { body } = parse(readFileSync(file, 'utf8'), {
    sourceType: 'module',
    plugins: ['typescript'],
  }).program;
  // An index of our own with side effects must still run.
  if (!file.startsWith(modules) && !body.every(({ type, source }) => type.startsWith('Export') && source)) {
    return found;
  }
  for (const node of body) {
    if (node.exportKind === 'type') continue;
    const from = node.source && locate(node.source.value, file);
    if (node.type === 'ExportAllDeclaration' && !node.exported && from) {
      for (const [name, place] of reExportsOf(from)) if (!found.has(name)) found.set(name, place);
    }
    for (const { type, exportKind, local, exported } of node.specifiers ?? []) {
      if (type !== 'ExportSpecifier' || exportKind === 'type') continue;
      const place = [from ?? node.source?.value ?? file, local.name];
      found.set(exported.name, (from && reExportsOf(from).get(local.name)) ?? place);
    }
    const declared = node.declaration?.declarations ?? (node.declaration?.id ? [node.declaration] : []);
    for (const { id } of declared) found.set(id.name, [file, id.name]);
  }
  return found;
};

/** Relative, so that a cached module is reusable in another clone. */
const sourceFrom = (importer, place) => {
  if (!isAbsolute(place)) return place;
  const path = relative(dirname(importer), place.replace(/(\/index)?\.ts$/, '')).replaceAll('\\', '/');
  return path.startsWith('.') ? path : `./${path}`;
};

/** `[source, name]` to import instead of `name` from `source`, or null if the import stays as it is. */
const directImport = (importer, source, name) => {
  const index = locate(source, importer);
  const [file, nameThere] = (index && reExportsOf(index).get(name)) ?? [];
  return !file || file === importer || file === index ? null : [sourceFrom(importer, file), nameThere];
};

/** What each file's last compilation looked up: `[source, name, result]`. `moduleCache.js` stores it with the module. */
const lookups = new Map();

module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  pre({ opts }) {
    lookups.set(opts.filename, []);
  },
  visitor: {
    ImportDeclaration(path, { filename }) {
      const source = path.node.source.value;
      // Leaves imports between a package's own files alone.
      if (path.node.importKind === 'type' || (source.startsWith('.') && filename.startsWith(modules))) return;
      const direct = [];
      const others = path.node.specifiers.filter(specifier => {
        if (!t.isImportSpecifier(specifier) || specifier.importKind === 'type') return true;
        const found = directImport(filename, source, specifier.imported.name);
        lookups.get(filename).push([source, specifier.imported.name, found]);
        if (!found) return true;
        const imported = t.importSpecifier(specifier.local, t.identifier(found[1]));
        direct.push(t.importDeclaration([imported], t.stringLiteral(found[0])));
        return false;
      });
      if (!direct.length) return;
      if (others.length) direct.push(t.importDeclaration(others, path.node.source));
      // Metro tells an import from a `require` call by its source location.
      path.replaceWithMultiple(direct.map(node => t.inherits(node, path.node)));
    },
  },
});

Object.assign(module.exports, { directImport, lookups });
