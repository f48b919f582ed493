/*
 * Tests the trade war on a running server: the boards of the town, the order of equals, the limits
 * on fights and the group of a promoted player. Each test gets a server of its own, moves its
 * clock with game.advance, and sends requests as a second player where somebody has to fight. Some
 * reach into game.commons.tradeWar to read or set what no answer shows.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { DAY, HOUR } from '../../src/core/CommonTime';
import { sectionAt } from '../../src/player/tradeWar';
import { secondPlayer } from '../../tests/secondPlayer';
import { establish } from '../people/established';
import { refusals } from '../refusals';
import { type Served, serve } from '../serve';
import { tradeWarBoard } from './tradeWar';

let served: Served;
beforeEach(async () => {
  served = await serve();
});
afterEach(() => served.close());

test('the town has fought also in the sections that went by while the server was off', () => {
  const { game } = served;
  // Asks as uid 0, since the rows matter here and not the place of the one who asks.
  const leaders = () => [1, 2, 3, 4].map(section => tradeWarBoard(game, 2, section, 0).user);
  game.advance(DAY);
  const before = leaders();
  // One section may have begun this very minute.
  expect(before.filter(({ length }) => length).length).toBeGreaterThanOrEqual(3);
  game.advance(3 * DAY);
  expect(leaders()).not.toEqual(before);
});

test("the people of the town stand on a player's board as his neighbours, whichever server he plays on", async () => {
  const { game } = served;
  const { player, leave } = await secondPlayer(served, '老玩家');
  game.advance(HOUR);
  for (const serverId of [1, 2]) {
    player.serverId = serverId;
    const { user } = tradeWarBoard(game, 2, sectionAt(game.now()).section, player.playerId);
    // Comparing whole sets also catches a row without a serverId, which would add undefined.
    expect(new Set(user.map(row => row.serverId))).toEqual(new Set([serverId]));
  }
  leave();
});

test('of two who have beaten as many, the earlier one stands first', async () => {
  const { game } = served;
  const { section } = sectionAt(game.now());
  // The older one joins first but fights second, so the order of joining can't pass for the order
  // of the blows.
  const [older, quicker] = [await secondPlayer(served, '老玩家'), await secondPlayer(served, '新玩家')];
  for (const { ask, player } of [quicker, older]) {
    establish(player, player.playerName, 14, game.now());
    // A talent fights once per section, so one after the other is sent until the first boss falls.
    // Harm is capped at the blood of the boss: both end with one gate and the same harm, and the
    // time of the blow alone decides.
    for (const { talentId } of player.talents) {
      await ask('M_ID_FIGHT_WORLD_BOSS', { talantId: talentId });
      if (game.commons.tradeWar[section]!.fighters[player.playerId]!.gate) break;
    }
    // Sets the two apart in time; with equal times the sort would have nothing to go by.
    game.advance(1);
  }
  const { user } = tradeWarBoard(game, 2, section, older.player.playerId);
  expect(user.map(({ name, gate }) => [name, gate])).toEqual([
    ['新玩家', 1],
    ['老玩家', 1],
  ]);
  older.leave();
  quicker.leave();
});

test('a talent fights once in a section, and nobody once its last boss has fallen', async () => {
  const { game } = served;
  const { ask, player, leave } = await secondPlayer(served, '老玩家');
  establish(player, player.playerName, 14, game.now());
  const strike = async (talant: number) =>
    (await ask('M_ID_FIGHT_WORLD_BOSS', { talantId: player.talents[talant]!.talentId })).ret;
  // The elements are awaited in order, so the second blow meets a talent that has already fought.
  expect([await strike(0), await strike(0)]).toEqual([0, refusals.noFightsLeft]);
  const { section } = sectionAt(game.now());
  // A bossId of 0 is how a fighter stands after the last boss. The next blow comes from a fresh
  // talent, so the refusal is about the boss and not about the talent.
  game.commons.tradeWar[section]!.fighters[player.playerId]!.boss = { bossId: 0, curBlood: 0 };
  expect(await strike(1)).toBe(refusals.allBeaten);
  leave();
});

test('who is promoted at noon finds his ranks of the morning, and fights in the next group from tomorrow on', async () => {
  const { game } = served;
  const { ask, player, leave } = await secondPlayer(served, '老玩家');
  establish(player, player.playerName, 14, game.now());
  const group = async () => (await ask('M_ID_GET_WORLD_BOSS_GROUP_INFO')).group;
  await ask('M_ID_FIGHT_WORLD_BOSS', { talantId: player.talents[0]!.talentId });
  const morning = await group();
  // Identity 20 reaches the fourth group, but today's fight holds him in the one he fought in.
  player.identityId = 20;
  game.advance(3 * HOUR);
  expect(await group()).toBe(morning);
  // By then the section he fought in ended before the last midnight, so his identity counts again.
  game.advance(DAY);
  expect(await group()).toBeGreaterThan(morning!);
  leave();
});
