// Fails if the scripts loaded before the first screen exceed a fixed size. Also prints the size of the common
// chunk, which contains whatever two lazy chunks share and which home waits for.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** Leaves room for texts: it is there to notice a library. */
const CEILING_KILOBYTES = 480;

const build = join(import.meta.dirname, '../dist/web');
const page = readFileSync(join(build, 'index.html'), 'utf8');

const kilobytesOf = tag => {
  const sizes = [...page.matchAll(tag)].map(([, file]) => gzipSync(readFileSync(join(build, file))).length);
  return Math.ceil(sizes.reduce((sum, size) => sum + size, 0) / 1000);
};

const first = kilobytesOf(/<script src="([^"]+)"/g);
const common = kilobytesOf(/href="([^"]+)" data-shared-script/g);

console.log(`First script: ${first} kB gzipped (at most ${CEILING_KILOBYTES}). Common script: ${common} kB.`);
if (first > CEILING_KILOBYTES) {
  console.error('The first script is too large. Lazy-load what the first screen does not need.');
  process.exit(1);
}
