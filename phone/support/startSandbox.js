const { spawn } = require('node:child_process');
const { once } = require('node:events');
const { createServer } = require('node:net');

const findFreePort = async () => {
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = probe.address();
  await once(probe.close(), 'close');
  return port;
};

module.exports = async () => {
  process.env.SANDBOX_PORT = await findFreePort();
  globalThis.sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], {
    cwd: `${__dirname}/../..`,
    env: { ...process.env, PORT: process.env.SANDBOX_PORT },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const [exitCode] = await Promise.race([once(sandbox.stdout, 'data'), once(sandbox, 'exit')]);
  if (typeof exitCode === 'number') throw new Error('The sandbox did not start.');
};
