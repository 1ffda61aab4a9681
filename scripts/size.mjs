// Holds the script that loads before the first screen to the size that bench/size.json states.
// With --write it states the present size: a growth is then part of the change that brought it.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

process.chdir(join(import.meta.dirname, '..'));

const STATED = 'bench/size.json';
const scripts = [...readFileSync('dist/web/index.html', 'utf8').matchAll(/<script src="([^"]+)"/g)];
const kilobytes = Math.ceil(
  scripts.reduce((sum, [, file]) => sum + gzipSync(readFileSync(join('dist/web', file))).length, 0) / 1000,
);

if (process.argv.includes('--write')) {
  writeFileSync(STATED, `${JSON.stringify({ firstScriptKilobytes: kilobytes }, null, 2)}\n`);
}
const { firstScriptKilobytes: stated } = JSON.parse(readFileSync(STATED, 'utf8'));
console.log(`The first script: ${kilobytes} kB gzipped, stated ${stated} kB.`);
if (kilobytes > stated) {
  console.error(
    'It has grown. Load what the first screen does not need later, or run "npm run test:size -- --write".',
  );
  process.exit(1);
}
