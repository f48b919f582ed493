/** `npm run bench [-- name...]`: each measurement of bench/ in a process of its own. Fails when a limit doesn't hold. */
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';

const ENDING = '.bench.ts';
/** In milliseconds. Only what goes through the whole game takes longer. */
const LONGEST = 40_000;
const LONGER: Record<string, number> = {
  drops: 120_000,
  'every-screen': 175_000,
  'feature-bytes': 120_000,
  hasty: 175_000,
  'left-open': 90_000,
  month: 600_000,
  relogin: 120_000,
  'weak-line': 550_000,
};

const all = readdirSync('bench')
  .filter(file => file.endsWith(ENDING))
  .map(file => file.slice(0, -ENDING.length));
const wanted = process.argv.slice(2);
const unknown = wanted.filter(name => !all.includes(name));
if (unknown.length) throw new Error(`There is no measurement ${unknown.join(', ')}, only ${all.join(', ')}`);

for (const name of wanted.length ? wanted : all) {
  const timeout = LONGER[name] ?? LONGEST;
  const { status, error } = spawnSync('tsx', ['bench/run.ts', name], { stdio: 'inherit', timeout });
  // It ends itself when it is told to, so that no signal is seen.
  if (error) console.error(`${name}: ${error.message}, after ${timeout / 1000} s at most`);
  if (status !== 0) process.exitCode = 1;
}
