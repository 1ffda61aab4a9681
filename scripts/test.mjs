// Runs every check that must pass before a change lands, in parallel where possible.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { constants, setPriority } from 'node:os';

/** Scripts of package.json. The lanes run in parallel; a lane stops at its first failure. */
const LANES = [
  ['check', 'test:sandbox', 'test:native'],
  ['test:unit', 'test:phone'],
  ['build', 'test:size', 'test:builds', 'test:settings'],
];

const run = async (script, { isAlone = false } = {}) => {
  const began = Date.now();
  const child = spawn('npm', ['run', '--silent', script], { stdio: isAlone ? 'inherit' : 'pipe' });
  // A cold build uses every core. It gets a lower priority, because only the tests have timeouts to miss.
  if (script === 'build') setPriority(child.pid, constants.priority.PRIORITY_LOW);
  const output = [];
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', chunk => output.push(chunk));
  const [status] = await once(child, 'close');
  const seconds = Math.round((Date.now() - began) / 1000);
  console.log(`${Buffer.concat(output)}== ${script} ${status === 0 ? 'passed' : 'FAILED'} in ${seconds} s\n`);
  return status === 0;
};

const firstFailureOf = async lane => {
  for (const script of lane) if (!(await run(script))) return script;
};

console.log(`Running ${LANES.flat().join(', ')}; then the journeys.\n`);
const failed = (await Promise.all(LANES.map(firstFailureOf))).filter(Boolean);
// The journeys run alone: they use the whole machine, and a starved browser misses its timeouts.
if (!failed.length && !(await run('test:e2e', { isAlone: true }))) failed.push('test:e2e');

if (failed.length) {
  console.error(`Failed: ${failed.join(', ')}`);
  process.exitCode = 1;
}
