/** `npm run play`: builds the game as for its players, and serves it with a game server. PORT=8080 names the port. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { accessSync, constants, existsSync, readdirSync, statfsSync } from 'node:fs';
import { join } from 'node:path';
import type { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import { setTimeout as sleep } from 'node:timers/promises';
import { serve } from '../server/serve';
import { afterFormer } from './afterFormer';
import { onStop } from './onStop';

/** Seconds that players have to read it, and to finish what they are at. */
const GRACE = 10;
/** Milliseconds for a former game to end, with what it has to keep then. */
const PATIENCE = (GRACE + 5) * 1000;

function mayWrite(folder: string): boolean {
  try {
    accessSync(existsSync(folder) ? folder : '.', constants.W_OK);
    // Whoever starts it once as root leaves what is root's in folders that are still his own.
    const names = folder !== 'node_modules' && existsSync(folder) ? readdirSync(folder, { recursive: true }) : [];
    for (const name of names) accessSync(join(folder, String(name)), constants.W_OK);
    return true;
  } catch {
    return false;
  }
}

/** Bytes: any file of the build would have found that much. */
const ROOM = 10 * 2 ** 20;

function isFull(folder: string): boolean {
  const { bavail, bsize } = statfsSync(existsSync(folder) ? folder : '.');
  return bavail * bsize < ROOM;
}

/** In a process of its own: what it takes of the memory would be missing for as long as the game runs. */
const BUILD = `
  import { writeSync } from 'node:fs';
  import { build, loadEnv } from 'vite';
  import { serverSettings } from './tools/settings.ts';
  await build({ logLevel: 'warn' });
  const { VITE_SOCKET_PASSWORD: socketPassword } = loadEnv('production', '.');
  writeSync(3, JSON.stringify({ socketPassword, settings: serverSettings() }));
`;
const build = spawn(process.execPath, ['--import', 'tsx', '--input-type=module', '-e', BUILD], {
  stdio: ['ignore', 'inherit', 'inherit', 'pipe'],
  // The first one takes minutes, and whoever starts it by `nohup` may close his terminal meanwhile.
  detached: true,
});
let stop = async () => {
  process.kill(-build.pid!);
};
onStop(() => stop());
// Node crashes at its end when its terminal has gone meanwhile. What it has told holds all the same.
const [told, [, signal]] = await Promise.all([text(build.stdio[3] as Readable), once(build, 'exit')]);
stop = async () => {};
// The system ends what takes too much memory, and says so in its own log alone.
if (signal === 'SIGKILL') console.error('The game does not start: its build was killed. Is there enough memory?');
// npm compares them only when it installs, and a service may run with another Node than the shell of who set it up.
else if (!told && !process.features.require_module) {
  console.error(
    `The game does not start: Node ${process.version} is too old for it. README.md says which ones it takes`,
  );
}
// A container often installs as root and plays as somebody else. Each tool then tells of its own file alone.
const locked = ['node_modules', '.cache', 'dist'].find(folder => !mayWrite(folder));
if (!told && locked) {
  console.error(
    `The game does not start: it may not write into ${locked}. Its whole folder must belong to whoever starts it`,
  );
}
// The bundler takes that for a fault of its own, and asks to be told of it.
if (!told && ['.cache', 'dist'].some(isFull)) {
  console.error('The game does not start: its build found no more room. Is the disk full?');
}
if (!told) process.exit(1);

const { socketPassword, settings } = JSON.parse(told);
Object.assign(process.env, settings);
const wanted = Number(process.env['PORT'] || 8080);
const begin = () => serve({ dist: 'dist', folder: '.data', port: wanted, socketPassword });
const { game, port, close } = await afterFormer(begin, wanted, PATIENCE).catch(
  ({ message, syscall }: NodeJS.ErrnoException) => {
    // A port that is taken, a world in which another server plays: for whoever started it, not for who wrote it.
    const advice = syscall === 'listen' ? '. `PORT=9000 npm run play` takes another one' : '';
    console.error(`The game does not start: ${message}${advice}`);
    process.exit(1);
  },
);
stop = async () => {
  if (game.announceStop(GRACE)) {
    console.log(`The players were told: the server stops in ${GRACE} seconds, or at once when it is told again.`);
    await sleep(GRACE * 1000);
  }
  await close();
};
// A time zone that doesn't exist passes for another one without a word.
const clock = new Date(game.now() * 1000).toLocaleString('sv');
console.log(`Play at http://localhost:${port}, where it is ${clock.slice(0, 16)}`);
