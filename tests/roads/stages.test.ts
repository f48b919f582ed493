/*
 * Takes a player through three fights whose outcome is steered by his gold alone. The passed wave
 * goes from 99 to 100, stays there after the defeat, and reaches 101 with the last win.
 */
import { expect, test } from 'vitest';
import { withGame } from '../browser/game';

const game = withGame();

const RICH = '900000000000000';
/** The last wave but one of the twentieth stage, the second one of its chapter. */
const PASS = 99;

test('a player wins a wave, loses one, and clears a stage', async () => {
  const player = game.settle('traveller');
  Object.assign(player, { gold: RICH, missionPassId: PASS });
  const hand = await game.enter('traveller');
  await hand.go('MISSION');
  await hand.tap('mission2');
  await hand.tap('pkBut');
  await hand.see('rewardLay');
  expect(player.missionPassId).toBe(PASS + 1);
  await hand.tap('titleSpr');

  player.gold = '5';
  await hand.tap('pkBut');
  await hand.see('goldBut');
  expect(player.missionPassId).toBe(PASS + 1);
  // The lost fight is not without effect: the damage done to the wave stays on record.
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
