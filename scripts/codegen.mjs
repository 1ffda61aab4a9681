// Generates the index of the translation files and the GraphQL response types.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { textIndexes } from './texts.mjs';

process.chdir(join(import.meta.dirname, '..'));

// A typo in a query or a text is reported with its place, without the generator's stack.
process.on('uncaughtException', error => {
  console.error((error.errors ?? [error]).map(({ message }) => message).join('\n'));
  process.exit(1);
});

/** Takes pairs of a file's name and its content. */
const writeChanged = files => {
  for (const [file, content] of files)
    if (!existsSync(file) || readFileSync(file, 'utf8') !== content) writeFileSync(file, content);
};

writeChanged(textIndexes());

/** One output for each endpoint and workspace that has documents. */
const endpoints = [
  ['host', 'src/**/*.host.ts', 'src/core/graphql/host.generated.ts'],
  ['serviceLayer', 'src/**/*.serviceLayer.ts', 'src/core/graphql/serviceLayer.generated.ts'],
  [
    'serviceLayer',
    'mobile-bridge/src/**/*.serviceLayer.ts',
    'mobile-bridge/src/queries/serviceLayer.generated.ts',
  ],
];

// Loaded late: a changed text shouldn't wait for it.
const { generate } = await import('@graphql-codegen/cli');
const responseTypes = await generate(
  {
    silent: true,
    errorsOnly: true,
    ignoreNoDocuments: true,
    config: {
      useTypeImports: true,
      namingConvention: { typeNames: 'change-case-all#pascalCase', transformUnderscore: true },
      enumType: 'string-literal',
      skipTypename: true,
      scalars: { Upload: 'unknown', JSON: 'unknown', date: 'string', DateTime: 'string' },
    },
    generates: Object.fromEntries(
      endpoints.map(([endpoint, documents, file]) => [
        file,
        { schema: `sandbox/*/${endpoint}.graphql`, documents, plugins: ['typescript-operations'] },
      ]),
    ),
  },
  false,
);

writeChanged(responseTypes.map(({ filename, content }) => [filename, content]));
