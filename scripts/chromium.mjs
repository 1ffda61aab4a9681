// Finds the Chromium that the journeys and the benchmark run in; installs one if the user has permission.
import { execSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { pathToFileURL } from 'node:url';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
/** A Mac's applications aren't on the PATH. */
const macApps = ['Google Chrome', 'Chromium'].map(name => `/Applications/${name}.app/Contents/MacOS/${name}`);

const isRunnable = file => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

export const chromium = () =>
  process.env.CHROMIUM ??
  [
    ...names.flatMap(name => (process.env.PATH ?? '').split(delimiter).map(folder => join(folder, name))),
    ...macApps,
  ].find(isRunnable);

const install = () => {
  if (process.getuid?.() !== 0) throw new Error('not allowed');
  console.log('No Chromium found: installing one.');
  execSync('apt-get update -qq && apt-get install -y -qq chromium', {
    stdio: ['ignore', 'ignore', 'inherit'],
  });
};

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href && !chromium()) {
  try {
    install();
  } catch {
    console.error(
      'The tests need Chromium or Chrome. Install one (on Debian: "sudo apt-get install chromium"), or put its path into CHROMIUM.',
    );
    process.exit(1);
  }
}
