import { readdirSync, readFileSync } from 'node:fs';

/** The translation folders; a file is named "<namespace>.translation.<language>.json". */
const folders = ['src/translation/resources', 'mobile-bridge/src/translation/resources'];

const readTexts = file => {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    throw new Error(`${file}: ${error.message}`);
  }
};

/** The translation files name plurals "<key>_plural"; i18next expects "<key>_other". */
const inLibraryForm = texts =>
  texts === null || typeof texts !== 'object' || Array.isArray(texts)
    ? texts
    : Object.fromEntries(
        Object.entries(texts).map(([key, text]) => [key.replace(/_plural$/, '_other'), inLibraryForm(text)]),
      );

const indexOf = folder => {
  const languages = {};
  for (const name of readdirSync(folder).sort()) {
    const [, namespace, language] = name.match(/^(.+)\.translation\.(.+)\.json$/) ?? [];
    if (!namespace) continue;
    const texts = inLibraryForm(readTexts(`${folder}/${name}`));
    languages[language] ??= [];
    languages[language].push(`    ${JSON.stringify(namespace)}: ${JSON.stringify(texts)},`);
  }
  const entries = Object.entries(languages).map(
    ([language, texts]) => `  ${JSON.stringify(language)}: {\n${texts.join('\n')}\n  },`,
  );
  return `// Written by "npm run codegen" from the text files of this folder.\nexport default {\n${entries.join('\n')}\n};\n`;
};

export const textIndexes = () => folders.map(folder => [`${folder}/index.generated.ts`, indexOf(folder)]);
