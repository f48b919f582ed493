import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { register } from '../server/accounts';
import { GameServer } from '../server/GameServer';
import { establish } from '../server/people/established';
import { rankType } from '../src/core/enums/social';
import { askBackend } from '../tests/backend';
import { type Line, openLine } from '../tests/secondPlayer';
import { median } from './averages';
import { atMost } from './results';

const [SAVED, PLAYING] = [2000, 200];
const SECONDS = 20;
/** Requests that somebody sends at once: as many as are answered, and as many as end his session. */
const [MANY, TOO_MANY] = [150, 1000];
const PANCAKES = 200100;
const LIMIT = { median: 10, slowest: 100, memory: 20 };

/** How long players wait for answers while many hire and tap at once, beside many who are only kept and one who floods. */
export default async function crowd() {
  const folder = mkdtempSync(join(tmpdir(), 'crowd-'));
  await populate(folder);
  const server = fork('bench/crowdServer.ts', [folder], { execArgv: ['--expose-gc', '--import', 'tsx'] });
  const [port] = (await once(server, 'message')) as [number];
  const memory = async () => {
    server.send('memory');
    return ((await once(server, 'message')) as [number])[0];
  };

  const lines: Line[] = [];
  for (let index = 0; index < PLAYING; index++) lines.push(await logIn(port, `${index}`));
  const waits: number[] = [];
  const playing = Promise.all([...lines.map(line => play(line, waits)), flood(port)]);
  await sleep((SECONDS / 2) * 1000);
  const before = await memory();
  await playing;
  const grown = Math.max(0, (await memory()) - before);
  server.kill();
  rmSync(folder, { recursive: true });

  const slowest = waits.toSorted((a, b) => a - b)[Math.floor(waits.length * 0.99)]!;
  const middle = median(waits);
  return [
    atMost(LIMIT.median, 'crowd', middle, 'ms median'),
    atMost(LIMIT.slowest, 'crowd-99', slowest, 'ms'),
    atMost(LIMIT.memory, 'crowd-memory', grown, 'MB grown'),
  ];
}

async function populate(folder: string): Promise<void> {
  const game = new GameServer({ folder });
  const models = [1, 4, 8, 14].map(plots => {
    const player = register(game, { userName: `model${plots}`, serverId: 2 });
    return establish(player, `模型${plots}`, plots, game.now());
  });
  for (let index = 0; index < SAVED; index++) {
    const player = register(game, { userName: `${index}`, serverId: 1 });
    const { playerId, account, serverId } = player;
    Object.assign(player, structuredClone(models[index % models.length]), { playerId, account, serverId });
    player.playerName = `掌柜${index}`;
    game.players.keep(player);
  }
  await game.close();
}

async function logIn(port: number, userName: string): Promise<Line> {
  const { address, userId } = await askBackend(port, 'login', { platform: 'local', userName, serverId: 1 });
  return openLine(String(address), Number(userId));
}

/** Asks for boards as fast as he can, is sent away for it, and comes again. */
async function flood(port: number): Promise<void> {
  for (let second = 0; second < SECONDS; second++) {
    const line = await logIn(port, `${PLAYING}`);
    const ask = () => line.ask('M_ID_PLAYER_RANK', { type: rankType.GOLD_SPEED });
    const end = sleep(1000);
    await Promise.race([end, Promise.all(Array.from({ length: MANY }, ask))]);
    for (let times = 0; times < TOO_MANY; times++) ask();
    await end;
    line.leave();
  }
}

/** As a client does: what was tapped and hired goes out once a second. */
async function play(line: Line, waits: number[]): Promise<void> {
  const timed = async (answer: Promise<unknown>) => {
    const begun = performance.now();
    await answer;
    waits.push(performance.now() - begun);
  };
  await sleep(Math.random() * 1000);
  for (let second = 0; second < SECONDS; second++) {
    const taps = timed(line.ask('M_ID_RECEV_GOLD', { recevNum: 8 }));
    const hires = timed(line.ask('M_ID_RECRUIT_STAFF', { buildingId: PANCAKES, staffCount: 3 }));
    await Promise.all([taps, hires, sleep(1000)]);
  }
  line.leave();
}
