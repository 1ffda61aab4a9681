// Makes the clone ready: installs and builds only what changed since the last time.
// Names after the command choose the builds: web, dev (the developers' pages), ios, android.
import { execSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join } from 'node:path';

process.chdir(join(import.meta.dirname, '..'));

const workspaces = ['device', 'mobile-ui', 'mobile-bridge', 'sandbox'];
const manifests = ['package.json', 'package-lock.json', ...workspaces.map(name => `${name}/package.json`)];
const sources = [
  ...manifests,
  ...['app.json', 'app.config.js', 'babel.config.js', 'metro.config.js', 'index.ts', '.env', 'public', 'src'],
  ...['device', 'mobile-ui', 'mobile-bridge', 'scripts'],
];
const isSource = name => name !== 'node_modules' && !/\.test\.tsx?$/.test(name);

const filesIn = path =>
  statSync(path).isFile()
    ? [path]
    : readdirSync(path)
        .filter(isSource)
        .sort()
        .flatMap(name => filesIn(join(path, name)));

/** Runs the work unless the last successful run saw the same files, settings and Node. */
const unlessFresh = (name, stampFile, inputs, settings, work) => {
  const hash = createHash('sha256').update(JSON.stringify([name, process.version, settings]));
  for (const file of inputs.filter(existsSync).flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  const stamp = hash.digest('hex');
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return;
  const began = Date.now();
  process.stdout.write(`${name} … `);
  work();
  mkdirSync(dirname(stampFile), { recursive: true });
  writeFileSync(stampFile, stamp);
  console.log(`${((Date.now() - began) / 1000).toFixed(0)} s`);
};

const run = (command, env = {}) =>
  execSync(command, { stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, ...env } });

const publicSettings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();

/** The script that later screens share comes with the first of them: see `device/asyncRequire.js`. */
const postponeSharedScript = page => {
  const html = readFileSync(page, 'utf8');
  const tag = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  writeFileSync(page, html.replace(tag, '<link rel="prefetch" as="script" href="$1" data-shared-script>'));
};

/** The new build takes the old one's place in one step: a running server never serves half of it. */
const build = name => {
  const fresh = `dist/.${name}`;
  rmSync(fresh, { recursive: true, force: true });
  const platform = name === 'dev' ? 'web' : name;
  const settings = name === 'dev' ? { EXPO_PUBLIC_DEV_MODE: 'true' } : {};
  run(`npx expo export -p ${platform} --output-dir ${fresh}`, { EXPO_OFFLINE: '1', CI: '1', ...settings });
  if (platform === 'web') postponeSharedScript(`${fresh}/index.html`);
  rmSync(`dist/${name}`, { recursive: true, force: true });
  renameSync(fresh, `dist/${name}`);
};

unlessFresh('Installing packages', 'node_modules/.ready', manifests, [], () =>
  run('npm install --no-audit --no-fund --prefer-offline'),
);
for (const name of process.argv.slice(2)) {
  unlessFresh(`Building for ${name}`, `dist/${name}/.ready`, sources, publicSettings, () => build(name));
}
