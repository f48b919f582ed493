import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { expect, test } from 'vitest';

const WORK = `
  import { onStop } from './tools/onStop.ts';
  onStop(async () => console.log('stopped'));
  setInterval(() => {}, 1000);
  console.log('running');
`;

test('whoever stops npm, which stops nobody but its shell, stops the game', async () => {
  const env = { ...process.env, npm_lifecycle_event: 'play', WORK };
  const shell = spawn('sh', ['-c', 'node --import tsx --input-type=module -e "$WORK"; true'], { env });
  expect(String(await once(shell.stdout, 'data'))).toBe('running\n');
  shell.kill();
  expect(String(await once(shell.stdout, 'data'))).toBe('stopped\n');
});
