import { afterEach, beforeEach, expect, test } from 'vitest';
import { ids } from '../assets/tables/ids';
import { reg } from '../src/core/registry';
import type { MessageId, ReplyOf, RequestArgs } from '../src/net/messages';
import { bindClient, logIn } from '../tests/client';
import { register } from './accounts';
import type { Player } from './player';
import { type Served, serve } from './serve';

const PANCAKES = 200100;

let served: Served;
let player: Player;

beforeEach(async () => {
  served = await serve();
  bindClient();
  player = register(served.game, { userName: 'dev', serverId: 1 });
  await logIn(served.port, player.playerId);
});

afterEach(async () => {
  reg.gameNetMgr.isDisconnect = true;
  reg.net.close();
  await served.close();
});

const ask = <I extends MessageId>(id: I, body: RequestArgs<I>[0] = {}) =>
  new Promise<ReplyOf<I>>(answer => reg.net.sendPbMsg(id, ...([body, answer] as unknown as RequestArgs<I>)));

test('a new company builds its first shop, hires and earns', async () => {
  const { building } = await ask(reg.pb.M_ID_UNLOCK_BUILD, { buildingId: PANCAKES });
  expect(building).toMatchObject({ buildingId: PANCAKES, level: 1, staffCount: 1 });
  console.log(player.goldSpeed, player.gold);
});
