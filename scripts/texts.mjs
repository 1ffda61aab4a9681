import { existsSync, readdirSync } from 'node:fs';

/** The folders of text files; a file is named by its namespace, ".translation.", the language and ".json". */
const folders = ['src/translation/resources', 'mobile-bridge/src/translation/resources'];

const indexOf = folder => {
  const files = readdirSync(folder)
    .filter(name => name.endsWith('.json'))
    .sort();
  const imports = files.map((name, at) => `import file${at} from './${name}';`);
  const entries = files.map((name, at) => `  '${name}': file${at},`);
  return `// Written by "npm run codegen" from the files of this folder.\n${imports.join('\n')}\n\nexport default {\n${entries.join('\n')}\n};\n`;
};

export const textIndexes = () =>
  folders.filter(existsSync).map(folder => [`${folder}/index.generated.ts`, indexOf(folder)]);
