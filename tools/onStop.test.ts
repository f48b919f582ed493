import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import { expect, test } from 'vitest';

const WORK = `
  import { onStop } from './tools/onStop.ts';
  onStop(async () => console.log('stopped'));
  setInterval(() => console.warn('a word'), 10);
  console.log('running');
`;

test('whoever stops npm, which stops nobody but its shell, stops the game', async () => {
  const env = { ...process.env, npm_lifecycle_event: 'play', WORK };
  const shell = spawn('sh', ['-c', 'node --import tsx --input-type=module -e "$WORK"; true'], { env });
  expect(String(await once(shell.stdout, 'data'))).toBe('running\n');
  shell.kill();
  expect(String(await once(shell.stdout, 'data'))).toBe('stopped\n');
});

test('a terminal that goes takes nobody along who plays, and one that says so lets them finish', async () => {
  const server = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', WORK]);
  const end = once(server, 'exit');
  await once(server.stdout, 'data');
  for (const output of [server.stdout, server.stderr]) output.destroy();
  await sleep(300);
  server.kill('SIGHUP');
  expect(await end).toEqual([0, null]);
});
