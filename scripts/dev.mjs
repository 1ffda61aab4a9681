// Runs the web app with hot reload and the developer pages, with the sandbox on the same origin.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { readdirSync, statSync } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

process.chdir(join(import.meta.dirname, '..'));

/** Rejects when the port is taken. For 0 the system picks a free one. */
const freePort = async wanted => {
  const server = createServer().listen(wanted);
  await once(server, 'listening');
  const { port } = server.address();
  await once(server.close(), 'close');
  return port;
};

const wantedPort = Number(process.env.PORT ?? 8080);
// Expo would move to another port by itself, and the printed URL would be wrong.
const port = await freePort(wantedPort).catch(() => {
  console.error(`Port ${wantedPort} is taken. Choose another one: PORT=${wantedPort + 10} npm run dev`);
  process.exit(1);
});
const sandboxPort = await freePort(0);

const run = (command, args, env) =>
  spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });

const expo = run('node_modules/.bin/expo', ['start', '--web', '--port', String(port)], {
  EXPO_OFFLINE: '1',
  EXPO_PUBLIC_DEV_MODE: 'true',
  SANDBOX: `http://127.0.0.1:${sandboxPort}`,
});
let sandbox;

const stop = status => {
  expo.kill();
  sandbox?.kill();
  process.exit(status);
};
expo.on('exit', status => stop(status ?? 1));
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

const restartSandbox = async () => {
  if (sandbox?.kill()) await once(sandbox, 'exit');
  sandbox = run('node', ['--import', 'tsx', 'sandbox/server.ts'], { PORT: sandboxPort, APP_PORT: port });
};

/** Polls, because on Linux `fs.watch` loses sight of a file that an editor replaces. */
const onChange = async (folders, pattern, react) => {
  const filesWithTimes = () =>
    folders.flatMap(folder =>
      readdirSync(folder, { recursive: true })
        .filter(file => pattern.test(file))
        .map(file => file + statSync(join(folder, file), { throwIfNoEntry: false })?.mtimeMs),
    );
  let seen = String(filesWithTimes());
  while (true) {
    await wait(1000);
    const current = String(filesWithTimes());
    if (current !== seen) await react();
    seen = current;
  }
};

onChange(
  ['src', 'mobile-bridge/src', 'sandbox'],
  /\.graphql$|\.(host|serviceLayer)\.ts$|\.translation\..+\.json$/,
  () => once(run('node', ['scripts/codegen.mjs']), 'exit'),
);

// The sandbox prints the app's URL, so it starts once that URL works.
while (!(await fetch(`http://localhost:${port}/status`).catch(() => undefined))) await wait(250);
await restartSandbox();

onChange(['sandbox'], /\.(ts|js|css|graphql)$/, restartSandbox);
