// The app in the browser, drawn anew after each change, with the sandbox behind the same address.
import { spawn } from 'node:child_process';
import { join } from 'node:path';

process.chdir(join(import.meta.dirname, '..'));

const port = Number(process.env.PORT ?? 8080);
const sandboxPort = port + 1;
const start = (command, args, env) =>
  spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } });

const running = [
  start('node', ['--watch', '--import', 'tsx', 'sandbox/server.ts'], { PORT: String(sandboxPort) }),
  start('node_modules/.bin/expo', ['start', '--web', '--port', String(port)], {
    EXPO_OFFLINE: '1',
    SANDBOX: `http://127.0.0.1:${sandboxPort}`,
  }),
];

const stop = () => {
  for (const one of running) one.kill();
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
running[1].on('exit', stop);
