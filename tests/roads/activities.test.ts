/*
 * Plays through two weeks of timed activities in a real page while the test moves the server's
 * clock from day to day. Progress is mostly written straight into the server's player; the page
 * then has to show it, the hand claims the reward, and the server's record of the run is checked.
 * The days must be visited in rising order, because later steps rely on what was claimed or left
 * open before.
 */
import { expect, test } from 'vitest';
import { runsAt } from '../../server/calendar';
import { heldBy } from '../../server/participation';
import { UNIONS } from '../../server/people/Population';
import { tally } from '../../server/progress';
import { CommonTime, DAY, HOUR } from '../../src/core/CommonTime';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';

const game = withGame();

test('a week in town: what is held is counted, paid and held again; the first steps of what comes once', async () => {
  const { server } = game;
  const monday = CommonTime.getCurWeekFirstDataZeroTime(server.now()) + 7 * DAY;
  // Lands at one in the morning of the given day, counted from that Monday: 3 is Thursday, 10 the
  // Thursday after. The step is target minus present, so a day that has passed would make it
  // negative.
  const goOnTo = (day: number) => server.advance(monday + day * DAY + HOUR - server.now());
  goOnTo(0);
  const player = game.settle('mayor');
  const sizeOf = (union: string) => server.population.ofUnion(union).length;
  // Sorted by falling number of members, so the first is the largest union. The welfare claimed on
  // Sundays depends on its members.
  player.unionName = UNIONS.toSorted((a, b) => sizeOf(b) - sizeOf(a))[0]!;

  const hand = await game.enter('mayor');
  const { page } = hand;
  // Looked up by the server's present time at each call, so the same name means next week's run
  // once the clock has moved there.
  const run = (name: string) => runsAt(server.now()).find(({ activity }) => activity.activityName === name)!;
  // Exactly one reward may be noted for the run. The union's welfare is checked this way in both
  // weeks, which holds only if the second run starts with an empty record.
  const paid = (name: string) => eventually(() => expect(Object.keys(heldBy(player, run(name)).taken)).toHaveLength(1));

  // Monday: tasks, a recharge, and what comes once in a player's life.
  await hand.go('ACTIVITY_REWARD');
  await hand.see('招募季');
  // The hires are added while the panel is already open, so the number must reach a page that has
  // been drawn.
  tally(player, 'hires', 2000);
  await hand.see('累计招募:2000人');
  await hand.tap('modelNode1 > claimBut');
  await paid('招募季');
  await hand.tap('guanbiBut');

  await hand.go('ACTIVITY_RECHARGE');
  await hand.tap('累计充值');
  player.rechargeValue += 400;
  await hand.see('累计充值:400元');
  await hand.tap('modelNode1 > claimBut');
  await paid('累计充值');
  await hand.tap('guanbiBut');

  await page.evaluate(() => reg!.commonUi.createActivityAbroadLay());
  await hand.see('打包行李');
  await hand.tap('rewardBtn');
  await hand.see('入学考试');
  await hand.tap('closeBtn');

  player.boxIntegral = 50;
  await page.evaluate(() => reg!.commonUi.createActivityBoxLay());
  await hand.tap('modelNode1 > claimBut');
  // He starts from 50 points, so the claim has to bring at least 50 more before the box is opened.
  await eventually(() => expect(player.boxIntegral).toBeGreaterThanOrEqual(100));
  await hand.tap('openBtn');
  await hand.see('已开启:1');
  await hand.tap('guanbiBut');

  await hand.go('ACTIVITY_OPEN_SERVER');
  await hand.tap('modelNode1 > claimBut');
  await eventually(() => expect(player.sevenDays.integal).toBe(30));
  goOnTo(1);
  await hand.tap('第2天');
  await hand.see('拥有9栋建筑');
  await hand.tap('modelNode1 > claimBut');
  // Both claims bring 30 points, the second from the tab of day two after the clock has moved on.
  await eventually(() => expect(player.sevenDays.integal).toBe(60));
  await hand.tap('guanbiBut');

  // Thursday: a race is over, and there are gifts to choose from.
  goOnTo(2);
  goOnTo(3);
  await hand.go('TIME_LIMIT_RANK');
  await hand.tap('lingquBut');
  await hand.tap('getBut');
  // The race is over but is still found among the runs of Thursday, otherwise `run` would have
  // nothing to give.
  await paid('赚速大赛');
  await hand.tap('guanbiBut');
  await hand.tap('guanbiBut');

  player.rechargeValue += 30;
  await hand.go('ACTIVITY_RECHARGE');
  await hand.tap('cell2');
  await hand.tap('领取礼包');
  await paid('自选豪礼');
  await hand.tap('guanbiBut');

  // Sunday: enough members of the union have recharged.
  goOnTo(6);
  await page.evaluate(() => reg!.commonUi.createActivityUnionLimitRecharge());
  await hand.tap('modelNode1 > claimBut');
  await paid('商会福利');
  await hand.tap('guanbiBut');

  // The next Monday everything begins anew.
  await hand.go('ACTIVITY_REWARD');
  await hand.see('扩建潮');
  // The panel stays open across midnight, so the page itself has to replace Sunday's activity with
  // Monday's. The 2000 hires of last week no longer count.
  goOnTo(7);
  await hand.tap('招募季');
  await hand.see('累计招募:0人');
  await hand.tap('guanbiBut');
  await hand.go('ACTIVITY_RECHARGE');
  await hand.tap('累计充值');
  await hand.see('累计充值:0元');
  await hand.tap('guanbiBut');
  await hand.go('TIME_LIMIT_RANK');
  await hand.see('modelNode1 > jiangliBut');
  await hand.tap('guanbiBut');

  // What is held later in the week does so, too.
  goOnTo(10);
  await hand.go('ACTIVITY_RECHARGE');
  await hand.tap('自选豪礼');
  // The 30 paid last week do not carry over: he is sent to recharge instead of being offered a
  // gift.
  await hand.see('前往充值');
  await hand.tap('guanbiBut');
  goOnTo(13);
  await page.evaluate(() => reg!.commonUi.createActivityUnionLimitRecharge());
  await hand.tap('modelNode1 > claimBut');
  await paid('商会福利');
  expect(hand.errors).toEqual([]);
});
