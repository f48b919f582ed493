/*
 * Leads one talent through each kind of improvement, then exchanges cards for a second talent and
 * sends the first to the college. After the steps that change earnings, the client's speed is
 * compared with the server's, since the two hold their own figures. The clock is set before the
 * player exists, so that the college day has enough hours left.
 */
import { expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { newTalent } from '../../server/roster';
import { DAY, HOUR } from '../../src/core/CommonTime';
import { reg as world } from '../../src/core/registry';
import { SMALL, withGame } from '../browser/game';
import { eventually } from '../eventually';

const game = withGame();

const [SPORTSWOMAN, TEN_AT_ONCE, NEARLY_A_STAR] = [500002, 12, 29];

test('a player raises a talent in every way, wins another one and sends one to the college', async () => {
  const { server } = game;
  // Ends at ten in the morning of the next day. From 15:00 the leap is 24 + 10 - 15 = 19 hours;
  // the 13 hours added later then end at 23:00 on that same day.
  server.advance(world.time.getCurZeroTime(server.now()) + DAY + 10 * HOUR - server.now());
  const player = game.settle('dean');
  Object.assign(player, { identityId: TEN_AT_ONCE, talents: [newTalent(SPORTSWOMAN, NEARLY_A_STAR)] });
  player.items.find(({ itemType }) => itemType === ids.exchangeCard)!.num = 200;
  // Looked up anew at each call, so it relies on this talent staying first in the list when
  // another is won.
  const talent = () => player.talents[0]!;
  const { name } = world.db.TalentDB[SPORTSWOMAN]!;

  const hand = await game.enter('dean', SMALL);
  const { page } = hand;
  const speedAgrees = () =>
    eventually(async () => expect(await page.evaluate(() => reg!.userMgr.goldSpeed)).toBe(player.goldSpeed));

  await hand.tap('talentBut');
  await hand.tap(name);
  await hand.tap('shengjiBut');
  // One tap takes him from 29 to 30; with the toggle on, the next tap adds ten levels.
  await eventually(() => expect(talent().level).toBe(30));
  await speedAgrees();
  await hand.tap('tenTog');
  await hand.tap('shengjiBut');
  await eventually(() => expect(talent().level).toBe(40));
  await speedAgrees();
  await hand.tap('modelNode1 > upBut');
  await eventually(() => expect(talent().lvs).toContain(2));
  await speedAgrees();
  await hand.tap('shengjiBut');
  await hand.tap('tupoBut');
  await hand.tap('quedingBut');
  expect(talent().star).toBe(2);
  await speedAgrees();

  await page.evaluate(() => reg!.commonUi.setAllLayDestroy());
  await hand.tap('industryBut');
  await hand.go('TALENT_EXCHANGE');
  await hand.tap('贵族');
  await hand.tap('anniuBut');
  await hand.see('missionBattlePassRewardLay');
  expect(player.talents).toHaveLength(2);
  await speedAgrees();

  await hand.go('COLLEGE');
  await hand.tap('进入教室');
  await hand.tap('kongSpr');
  await hand.tap(name);
  await hand.tap('出 战');
  await eventually(() => expect(talent().nextSignUpTs).toBeGreaterThan(server.now()));
  server.advance(13 * HOUR);
  await hand.tap('报名奖励');
  const { length } = player.items;
  await hand.tap('领取奖励');
  await eventually(() => expect(player.collegePrizes.classes).toHaveLength(1));
  // The count may stay the same, as a prize can add to an item that he already has.
  expect(player.items.length).toBeGreaterThanOrEqual(length);
  expect(player.items.find(({ itemType }) => itemType === ids.middleTicket)?.num).toBeLessThan(30);
  await speedAgrees();
  expect(hand.errors).toEqual([]);
});
