// A Babel plugin for the browser's build: what a module takes from a large package's index comes straight from the
// file that defines it, so that the rest of the package stays out of the build.
const { readFileSync } = require('node:fs');
const { dirname, isAbsolute, join, relative } = require('node:path');
const { parse } = require('@babel/parser');

const modules = join(__dirname, '../node_modules');

/** Both declare that their modules have no side effects. */
const indexOf = source => {
  if (source === 'rxjs') return join(modules, 'rxjs/dist/esm5/index.js');
  if (/^@apollo\/client(\/[\w/-]+)?$/.test(source)) {
    const { exports } = require('@apollo/client/package.json');
    const entry = exports[source.replace('@apollo/client', '.')]?.module;
    return entry && join(modules, '@apollo/client', entry);
  }
};

const sourceFile = (source, importer) => {
  if (!source.startsWith('.')) return indexOf(source);
  const path = join(dirname(importer), source);
  return path.endsWith('.js') ? path : `${path}.js`;
};

const known = new Map();

/** Where each name that the file exports is defined: `[file or other package, the name there]`. */
const exportsOf = file => {
  if (known.has(file)) return known.get(file);
  const found = new Map();
  known.set(file, found);
  for (const node of parse(readFileSync(file, 'utf8'), { sourceType: 'module' }).program.body) {
    const from = node.source && sourceFile(node.source.value, file);
    if (node.type === 'ExportAllDeclaration' && !node.exported && from) {
      for (const [name, place] of exportsOf(from)) if (!found.has(name)) found.set(name, place);
    }
    if (node.type !== 'ExportNamedDeclaration') continue;
    for (const { local, exported, type } of node.specifiers) {
      if (type !== 'ExportSpecifier') continue;
      const source = node.source?.value;
      found.set(
        exported.name,
        (from && exportsOf(from).get(local.name)) ?? [from ?? source ?? file, local.name],
      );
    }
    for (const { id } of node.declaration?.declarations ?? []) found.set(id.name, [file, id.name]);
    if (node.declaration?.id) found.set(node.declaration.id.name, [file, node.declaration.id.name]);
  }
  return found;
};

/** Relative, so that a compiled module can be used again in another clone. */
const sourceFrom = (importer, place) => {
  if (!isAbsolute(place)) return place;
  const path = relative(dirname(importer), place).replaceAll('\\', '/');
  return path.startsWith('.') ? path : `./${path}`;
};

module.exports = ({ types: t }) => ({
  name: 'direct-imports',
  visitor: {
    ImportDeclaration(path, { filename }) {
      const index = path.node.importKind !== 'type' && indexOf(path.node.source.value);
      if (!index) return;
      const places = exportsOf(index);
      const direct = [];
      const others = path.node.specifiers.filter(specifier => {
        const place = t.isImportSpecifier(specifier) && places.get(specifier.imported.name);
        if (!place || specifier.importKind === 'type' || place[0] === filename) return true;
        const imported = t.importSpecifier(specifier.local, t.identifier(place[1]));
        direct.push(t.importDeclaration([imported], t.stringLiteral(sourceFrom(filename, place[0]))));
        return false;
      });
      if (!direct.length) return;
      if (others.length) direct.push(t.importDeclaration(others, path.node.source));
      // The bundler tells an import from a call of `require` by its place in the source.
      path.replaceWithMultiple(direct.map(node => t.inherits(node, path.node)));
    },
  },
});
