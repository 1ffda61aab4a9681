// Prepares the clone: installs, generates and builds only what changed since the last run. The arguments
// choose the builds: web, dev (the developer pages), ios, android.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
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
  ...readdirSync('.').filter(name => name.startsWith('.env')),
  ...['app.json', 'app.config.js', 'babel.config.js', 'metro.config.js', 'index.ts', 'public', 'src'],
  ...['device', 'mobile-ui', 'mobile-bridge', 'scripts/directImports.js', 'scripts/ready.mjs'],
];
const isSource = name => name !== 'node_modules' && !/\.test\.tsx?$/.test(name);

const filesIn = path =>
  statSync(path).isFile()
    ? [path]
    : readdirSync(path)
        .filter(isSource)
        .sort()
        .flatMap(name => filesIn(join(path, name)));

const contentsOf = (paths, pattern = /./) =>
  paths
    .filter(existsSync)
    .flatMap(filesIn)
    .filter(file => pattern.test(file))
    .flatMap(file => [file, readFileSync(file)]);

const hashOf = parts =>
  parts.reduce((hash, part) => hash.update(part), createHash('sha256').update(process.version)).digest('hex');

const isFresh = (stampFile, inputs) =>
  existsSync(stampFile) && readFileSync(stampFile, 'utf8') === hashOf(inputs);

const markFresh = (stampFile, inputs) => {
  mkdirSync(dirname(stampFile), { recursive: true });
  // Replaced, not overwritten: in a copied node_modules it may be a hard link.
  rmSync(stampFile, { force: true });
  writeFileSync(stampFile, hashOf(inputs));
};

/** Runs the work unless its last successful run saw the same inputs and Node. */
const unlessFresh = async (name, stampFile, inputs, work) => {
  if (isFresh(stampFile, inputs)) return;
  const began = Date.now();
  console.log(`${name} …`);
  await work();
  markFresh(stampFile, inputs);
  console.log(`${name}: ${((Date.now() - began) / 1000).toFixed(0)} s`);
};

const run = async (command, env = {}) => {
  const options = { shell: true, stdio: ['ignore', 'ignore', 'inherit'], env: { ...process.env, ...env } };
  const [status] = await once(spawn(command, options), 'exit');
  if (status === 0) return;
  console.error(`Failed: ${command}`);
  process.exit(1);
};

const publicSettings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .sort();

/** Defers the common chunk until the first lazy-loaded chunk: see `device/asyncRequire.js`. */
const postponeSharedScript = page => {
  const html = readFileSync(page, 'utf8');
  const tag = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  writeFileSync(page, html.replace(tag, '<link rel="prefetch" as="script" href="$1" data-shared-script>'));
};

const platformOf = name => (name === 'dev' ? 'web' : name);

/** Swaps the new build in atomically, so that a running server never serves half of it. */
const build = async name => {
  const fresh = `dist/.${name}`;
  rmSync(fresh, { recursive: true, force: true });
  const platform = platformOf(name);
  const settings = name === 'dev' ? { EXPO_PUBLIC_DEV_MODE: 'true' } : {};
  await run(`npx expo export -p ${platform} --output-dir ${fresh}`, {
    EXPO_OFFLINE: '1',
    CI: '1',
    ...settings,
  });
  if (platform === 'web') postponeSharedScript(`${fresh}/index.html`);
  rmSync(`dist/${name}`, { recursive: true, force: true });
  renameSync(fresh, `dist/${name}`);
};

/** A change to a manifest's scripts doesn't trigger an install. */
const wantedPackages = manifests.map(file => {
  const { scripts, ...rest } = JSON.parse(readFileSync(file, 'utf8'));
  return JSON.stringify(rest);
});

await unlessFresh('Installing packages', 'node_modules/.ready', wantedPackages, () =>
  run('npm install --no-audit --no-fund --prefer-offline'),
);

// The generated files count as inputs, so that one that was deleted, or written on another branch, is written again.
const codegenFiles = () => [
  ...contentsOf(['package-lock.json', 'scripts/codegen.mjs', 'scripts/texts.mjs']),
  ...contentsOf(
    ['src', 'mobile-bridge', 'sandbox'],
    /\.graphql$|\.(host|serviceLayer|generated)\.ts$|\.translation\..+\.json$/,
  ),
];
const CODEGEN_STAMP = 'dist/.codegen';
if (!isFresh(CODEGEN_STAMP, codegenFiles())) {
  await run('node scripts/codegen.mjs');
  markFresh(CODEGEN_STAMP, codegenFiles());
}

const builds = process.argv.slice(2);
const buildInputs = builds.length ? [JSON.stringify(publicSettings), ...contentsOf(sources)] : [];
const buildAll = async names => {
  for (const name of names) {
    await unlessFresh(`Building for ${name}`, `dist/${name}/.ready`, buildInputs, () => build(name));
  }
};
// Platforms build in parallel. "dev" follows "web", whose compiled modules it reuses.
await Promise.all(
  [...new Set(builds.map(platformOf))].map(platform =>
    buildAll(builds.filter(name => platformOf(name) === platform)),
  ),
);

// The sandbox would serve the developers' pages of an older build.
if (builds.length && !isFresh('dist/dev/.ready', buildInputs))
  rmSync('dist/dev', { recursive: true, force: true });
