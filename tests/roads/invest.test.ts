/*
 * Follows an investor from filling a company by taps to a partnership and to talents in study. The
 * player's state is set on the server before he enters, and two planned faults disturb the first
 * batches of taps, so that the page has to cope with a refusal and with late answers. At the end
 * the gold shown by the page is compared with the server's, which would reveal taps or income
 * counted twice or lost.
 */
import { expect, test } from 'vitest';
import { newSeat } from '../../server/companies';
import { beginDay } from '../../server/day';
import { bookGold } from '../../server/earnings';
import { companyOf, publish } from '../../server/people/partners';
import type { Player } from '../../server/player';
import { refusals } from '../../server/refusals';
import { DAY } from '../../src/core/CommonTime';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';

const game = withGame();

/** Some ten taps are missing. */
function nearlyFill({ company }: Player): void {
  // Three quarters, rounded down and kept as a string: of 1001 it leaves 750 filled.
  company!.currentGold = String(Math.floor(Number(company!.totalGold) * 0.75));
}

test('a player fills two companies, finds partners for them and lets talents learn', async () => {
  const { server } = game;
  const player = game.settle('investor');
  const [site] = player.sites;
  const [friend] = server.population.some(1);
  player.lifelongCardEndTime = server.now() + DAY;
  // Starts from none, so the counts of 1 and 2 below are companies filled in this test.
  player.cooperations = [];
  nearlyFill(player);
  // The calendar would open over the companies.
  beginDay(player, server.now());
  // Copies the reward day to the other two marks, after the day has begun.
  player.signCompletedDay = player.signGetGiftDay = player.signRewardDay;
  // Level 9 is what the tap on `LV9` looks for, and the three seats are for the three talents
  // chosen later.
  Object.assign(site!, { lv: 9, totalHole: 3, holes: [0, 1, 2].map(newSeat) });

  const hand = await game.enter('investor');
  const { page } = hand;
  await hand.go('INVEST');

  // The first batch is refused, and the answers to the next ones keep him waiting.
  let answer = () => {};
  // The promise's function runs at once, so `answer` is the real release before anything can call
  // it.
  const after = new Promise<void>(done => (answer = done));
  server.faults.plan('M_ID_INVENT_COMPANY', { refuse: refusals.notNow });
  server.faults.plan('M_ID_INVENT_COMPANY', { after }, 2);
  await hand.tap('touchLay');
  // A missing list does not pass, because undefined is not 0: the list must exist and be empty.
  await page.waitForFunction(() => reg!.userMgr.lastTouchDataList[1]?.length === 0);
  await hand.tap('anniuBut');
  // Waits until taps are pending while the answers are held back, and releases them just after.
  await page.waitForFunction(() => reg!.userMgr.lastTouchDataList[1]?.length);
  answer();
  await hand.tap('getBut');
  await eventually(() => expect(player.cooperations).toHaveLength(1));
  await page.waitForFunction(() => !reg!.ui.companyRename);
  nearlyFill(player);
  // The change above was made on the server alone, so the page is told of it by hand.
  server.online(player.playerId)!.push('M_ID_SYNC_INVESTMENT', { investment: player.company! });
  await hand.tap('anniuBut');
  await hand.tap('getBut');
  await eventually(() => expect(player.cooperations).toHaveLength(2));

  await hand.tap('企业合作');
  await hand.tap('publishBut');
  await hand.tap('发  布');
  await eventually(() => expect(player.cooperations.filter(({ status }) => status === 1)).toHaveLength(1));
  publish(server, companyOf(friend!), player);
  await hand.tap('requestBut');
  await hand.tap('agreeBut');
  await hand.tap('joinBut');
  await hand.tap('quedingBut');
  // The partnership uses up one of his two companies and counts as one cooperation.
  await eventually(() => expect([player.totalCooperationTimes, player.cooperations.length]).toEqual([1, 1]));
  await hand.tap('closeBut');

  await hand.tap('天使投资');
  await hand.tap('studyBut');
  await hand.tap('LV9');
  const names = await page.evaluate(() => {
    const { sort, userMgr } = reg!;
    const talents = userMgr.getTalentListByProp().sort(sort.talentStudySort);
    return talents.slice(0, 3).map(talent => talent.static!.name);
  });
  for (const name of names) await hand.tap(name);
  await hand.tap('jinxiuBut');
  await eventually(() => expect(site!.holes.filter(({ talentId }) => talentId)).toHaveLength(3));

  // Gold comes in by the second, so it may differ by whole seconds, but by nothing else.
  const { gold, time, income } = await page.evaluate(() => {
    // Read in a single call, so that gold, speed and time belong to the same moment.
    const { gold, goldSpeed, goldSyncTime, mansionLevel } = reg!.userMgr;
    const { addGoldSpeed = 0, autoClickTimes = 0 } = reg!.db.MansionUpdateDB[Number(mansionLevel)] ?? {};
    return { gold: Number(gold), time: goldSyncTime, income: Number(goldSpeed) + addGoldSpeed * autoClickTimes };
  });
  bookGold(player, server.now());
  // Takes out what was earned between the two bookings. If the page has 1000 at second 50, the
  // server 1040 at second 53 and income is 10, then 1040 - 1000 - 30 leaves 10, one second's
  // worth, which is allowed.
  const difference = Number(player.gold) - gold - income * (player.goldTime - time);
  // Without `Math.abs` a negative difference would give -0, which `toBe(0)` does not accept.
  expect(Math.abs(difference) % income).toBe(0);
  expect(Math.abs(difference)).toBeLessThanOrEqual(income);
  expect(hand.errors).toEqual([]);
});
