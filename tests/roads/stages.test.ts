import { expect, test } from 'vitest';
import { beginDay } from '../../server/day';
import type { Player } from '../../server/player';
import { withGame } from '../browser/game';
import type { Hand } from '../browser/hand';

const game = withGame();

/** Somebody who has had his gift of the day, which would lie over the maps. */
function settle(account: string): Player {
  const player = game.settle(account);
  beginDay(player, game.server.now());
  player.signCompletedDay = player.signRewardDay;
  return player;
}

async function openMap(account: string): Promise<Hand> {
  const hand = await game.newHand();
  await hand.page.goto(game.url);
  await hand.logIn(account);
  await hand.page.waitForFunction(() => reg?.ui.main);
  await hand.page.evaluate(() => reg!.fun.goToLayById(reg!.enum.systemGoToId.MISSION));
  return hand;
}

const RICH = '900000000000000';
/** The last wave but one of the twentieth stage, the second one of its chapter. */
const PASS = 99;

test('a player wins a wave, loses one, and clears a stage', async () => {
  const player = settle('traveller');
  Object.assign(player, { gold: RICH, missionPassId: PASS });
  const hand = await openMap('traveller');
  await hand.tap('mission2');
  await hand.tap('pkBut');
  await hand.see('commonBattleResultLay');
  expect(player.missionPassId).toBe(PASS + 1);
  await hand.tap('titleSpr');

  player.gold = '5';
  await hand.tap('pkBut');
  await hand.see('goldBut');
  expect(player.missionPassId).toBe(PASS + 1);
  expect(Number(player.missionRemoveBlood)).toBeGreaterThan(0);
  await hand.tap('titleSpr');

  player.gold = RICH;
  await hand.tap('pkBut');
  await hand.see('commonBattleResultLay');
  expect(await hand.read()).toContain('赚钱速度+');
  expect(player.missionPassId).toBe(PASS + 2);
  expect(hand.errors).toEqual([]);
  await hand.page.close();
}, 90_000);
