import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { Stream } from '../src/net/Stream';
import { eventually } from '../tests/eventually';
import { register } from './accounts';
import { establish } from './established';
import { newTicket } from './gate';
import { blank, type MessageName, messageOf } from './protocol';
import { type Served, serve } from './serve';

const MINUTE = 60_000;

vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });

let served: Served;

beforeEach(async () => {
  served = await serve();
});
afterEach(() => served.close());

/** Somebody who has logged in, and doesn't do what a client does. */
async function rudePlayer(): Promise<{
  playerId: number;
  socket: WebSocket;
  ask(name: MessageName, body?: object): void;
}> {
  const { game, port } = served;
  const player = establish(register(game, { userName: 'rude', serverId: 1 }), '粗鲁的人', 14, game.now());
  const { playerId } = player;
  const socket = new WebSocket(`ws://localhost:${port}/${newTicket(player)}`, { autoPong: false });
  const ask = (name: MessageName, body = {}) => {
    const { id, request } = messageOf(name);
    const frame = new Stream().init(id, playerId);
    if (request) frame.writePbBuff(request.encode({ ...blank(request.type), ...body }));
    socket.send(frame.parseSendData());
  };
  await new Promise(open => socket.once('open', open));
  ask('M_ID_LOGIN', { playerId });
  await eventually(() => expect(game.online(playerId)).toBeDefined());
  return { playerId, socket, ask };
}

test('who asks and never reads is cut off before his answers fill the memory', async () => {
  const { playerId, socket, ask } = await rudePlayer();
  socket.pause();
  for (let times = 0; times < 15_000 && served.game.online(playerId); times++) {
    ask('M_ID_OTHER_PLAYER_INFO', { playerId, type: 2 });
    if (times % 100 === 0) await new Promise(setImmediate);
  }
  await eventually(() => expect(Boolean(served.game.online(playerId))).toBe(false));
  socket.terminate();
});

test('who is silent for a minute is gone', async () => {
  const { playerId, ask } = await rudePlayer();
  vi.advanceTimersByTime(MINUTE / 2);
  ask('M_ID_PING');
  await new Promise(done => setTimeout(done, 100));
  vi.advanceTimersByTime(MINUTE / 2);
  expect(served.game.online(playerId)).toBeDefined();
  vi.advanceTimersByTime(MINUTE / 2);
  await eventually(() => expect(Boolean(served.game.online(playerId))).toBe(false));
});
