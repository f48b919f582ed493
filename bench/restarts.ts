import { type StdioOptions, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { createServer } from 'vite';
import { register } from '../server/accounts';
import { GameServer } from '../server/GameServer';
import { askBackend } from '../tests/backend';

const TIMES = 20;
const PLAYERS = 100;

/** How much was lost of a world whose server is stopped at random while it starts. */
export async function interruptedStarts(): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), 'starts-'));
  const world = new GameServer({ folder });
  for (let index = 0; index < PLAYERS; index++) {
    const player = register(world, { userName: `${index}`, serverId: 1 });
    world.players.keep(Object.assign(player, { playerName: `${index}` }));
  }
  await world.close();

  // Started as `npm run play` is.
  const stdio: StdioOptions = ['ignore', 'ignore', 'ignore', 'ipc'];
  const begin = () =>
    spawn(process.execPath, ['--import', 'tsx', 'bench/crowdServer.ts', folder], { stdio, detached: true });
  let lost = 0;
  let usual = 0;
  for (let time = 0; time <= TIMES; time++) {
    const begun = performance.now();
    const server = begin();
    if (time) await sleep(Math.random() * usual);
    else {
      const [port] = (await once(server, 'message')) as [number];
      usual = performance.now() - begun;
      lost += await deed(port, time);
    }
    const ended = once(server, 'exit');
    // As a terminal does, which tells everybody who works for it.
    process.kill(-server.pid!, 'SIGTERM');
    await ended;
  }
  const kept = new GameServer({ folder });
  lost += PLAYERS + 1 - kept.players.all.length + readdirSync(folder).length - 1;
  await kept.close();
  rmSync(folder, { recursive: true });
  return lost;
}

/** How often a development server that starts itself anew forgot what it had answered for. */
export async function restartsInDevelopment(): Promise<number> {
  const folder = mkdtempSync(join(tmpdir(), 'restarts-'));
  const configFile = join(folder, 'vite.config.ts');
  const plugin = resolve('tools/vite/server.ts');
  writeFileSync(
    configFile,
    `import { gameServer } from ${JSON.stringify(plugin)};\nexport default { plugins: [gameServer('${folder}/data')] };\n`,
  );
  const vite = await createServer({
    configFile,
    root: process.cwd(),
    logLevel: 'error',
    server: { port: 0 },
    optimizeDeps: { noDiscovery: true },
  });
  await vite.listen();
  let lost = 0;
  for (let time = 0; time < TIMES; time++) {
    lost += await deed((vite.httpServer!.address() as AddressInfo).port, time);
    await vite.restart();
  }
  await vite.close();
  rmSync(folder, { recursive: true });
  return lost;
}

/** Somebody takes another name each time, and should still have the last one. Counts the name that was forgotten. */
async function deed(port: number, time: number): Promise<number> {
  const account = { platform: 'local', userName: 'restless', serverId: 1 };
  const { nickName } = await askBackend(port, 'login', account);
  const { msg } = await askBackend(port, 'reName', { ...account, nickName: nameAt(time) });
  if (msg !== 'RENICKNAME_SUCC') throw new Error(`no name: ${msg}`);
  return nickName === (time ? nameAt(time - 1) : '') ? 0 : 1;
}

const nameAt = (time: number) => `掌柜${time}`;
