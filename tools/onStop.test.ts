import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { setTimeout as sleep } from 'node:timers/promises';
import { expect, test, vi } from 'vitest';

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

test('whoever starts it by nohup may close his terminal, which ends npm', async () => {
  const env = { ...process.env, npm_lifecycle_event: 'play', WORK };
  const command = 'node --import tsx --input-type=module -e "$WORK" & echo $!; wait';
  const shell = spawn('sh', ['-c', command], { env, stdio: ['ignore', 'pipe', 'ignore'] });
  let said = '';
  shell.stdout.on('data', text => {
    said += text;
  });
  await vi.waitFor(() => expect(said).toContain('running'), 30_000);
  const server = Number.parseInt(said, 10);
  process.kill(server, 'SIGHUP');
  shell.kill('SIGHUP');
  await sleep(2500);
  expect(said).not.toContain('stopped');
  process.kill(server);
  await vi.waitFor(() => expect(said).toContain('stopped'), 5000);
});
