// Fails if a production build contains code of the developer panels.
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

/** One label of each panel. */
const LABELS = ['Copy Access Token', 'Disable Biometric Unlock', 'Abandon Push Permissions'];

const labelsIn = build => {
  const folder = join(import.meta.dirname, '../dist', build);
  const files = readdirSync(folder, { recursive: true })
    .map(name => join(folder, name))
    .filter(path => statSync(path).isFile())
    .map(path => readFileSync(path));
  return LABELS.filter(label => files.some(file => file.includes(label)));
};

const fail = message => {
  console.error(message);
  process.exitCode = 1;
};

// A renamed label would otherwise pass unnoticed.
if (labelsIn('dev').length < LABELS.length)
  fail("The developers' build lacks a label that this check looks for.");

for (const build of ['web', 'ios', 'android'])
  for (const label of labelsIn(build)) fail(`The ${build} build contains "${label}".`);
