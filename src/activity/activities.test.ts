import { afterEach, expect, test } from 'vitest';
import { runsAt } from '../../server/calendar';
import type { GameServer } from '../../server/GameServer';
import { heldBy } from '../../server/participation';
import { UNIONS } from '../../server/people/Population';
import { tally } from '../../server/progress';
import { ask } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { toMonday } from '../../tests/toMonday';
import { DAY } from '../core/CommonTime';
import { activityType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Node, ScrollView } from '../engine';
import { activityKind, CHOOSE_GIFT, GIFT_CHOICE, shownActivities, UNION_BOARD } from '../player/activities';
import { bindUnder } from '../ui/bind';
import { createActivityTimeLimitRank } from '../ui/openers/activities';
import { appear, closeScreen, openScreen, pass, read, see, soon, tap, texts } from '../ui/testing';
import { choiceOf } from './ChooseGiftLay';
import { hold, type SampleActivity, tiersOf } from './sampleActivities';

afterEach(closeScreen);

const { TIME_LIMIT_REWARD, TIME_LIMIT_RECHARGE } = activityType;
const { TASKS, RANK_RACE, RECHARGE } = activityKind;

test('the window counts, pays, and closes when its last activity has gone', async () => {
  const { game, player, tips } = await openScreen(() => reg.commonUi.createLimitTimeActivityLay(TIME_LIMIT_REWARD));
  toMonday(game);
  await read('招募季');
  tally(player, 'hires', 70);
  await read('累计招募:70人', '50 / 50', '70 / 200');
  const before = player.diamond;
  tap('modelNode1 > claimBut');
  await eventually(() => expect(player.diamond).toBe(before + 20));
  await read('已领取');

  game.advance(3 * DAY);
  await read('活动时间已结束');
  reg.db.ActivityDB = {};
  await soon(() => expect(tips).toContain('活动已结束'));
  expect(() => see('activityTimeLimitReward')).toThrow();
});

test('the window opens on a task that can still be done, and not on the one before it whose prizes wait', async () => {
  const open = () => reg.commonUi.createLimitTimeActivityLay(TIME_LIMIT_REWARD);
  const { game } = await openScreen(open);
  toMonday(game);
  game.advance(3 * DAY);
  await read('练兵场', '活动时间已结束');
  see('activityTimeLimitReward').destroy();
  pass(0.2);
  open();
  await read('招募季', '累计升级:0次');
});

/** Once the client knows what is held by now. */
async function openAnew(game: GameServer, state: number): Promise<void> {
  see('activityTimeLimitReward').destroy();
  pass(0.2);
  const ids = runsAt(game.now()).map(({ activityId }) => String(activityId));
  await eventually(() => expect(Object.keys(reg.db.ActivityDB)).toEqual(ids));
  reg.commonUi.createLimitTimeActivityLay(state);
}

test('on each day of the week recharging opens on something that is still on', async () => {
  const { game } = await openScreen(() => reg.commonUi.createLimitTimeActivityLay(TIME_LIMIT_RECHARGE));
  toMonday(game);
  for (let day = 0; day < 7; day++) {
    await openAnew(game, TIME_LIMIT_RECHARGE);
    await read('剩余时间', /^\d天/);
    game.advance(DAY);
  }
});

test('whoever has taken every prize of one activity finds the one beside it opened', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createLimitTimeActivityLay(TIME_LIMIT_REWARD));
  const takeAll = (name: string, step = 1) => {
    const run = runsAt(game.now()).find(({ activity }) => activity.activityName === name)!;
    const { taken } = heldBy(player, run);
    for (let tier = 0; tier < run.tiers.length; tier += step) taken[run.tiers[tier]!.conditionId] = game.now();
  };
  toMonday(game);
  takeAll('招募季');
  game.advance(2 * DAY);
  await openAnew(game, TIME_LIMIT_REWARD);
  await read('累计升级:0次');

  game.advance(DAY);
  takeAll('自选豪礼', GIFT_CHOICE);
  game.advance(DAY);
  await openAnew(game, TIME_LIMIT_RECHARGE);
  await read('累计充值6元');
});

const odd = (activityName: string, row: object, more: Partial<SampleActivity> = {}): SampleActivity => ({
  row: { activityType: TASKS, activityName, ...row },
  tiers: tiersOf('招募{0}人', [100]),
  ...more,
});

test.each([
  ['no tiers', odd('空空', {}, { tiers: [] }), true, '累计:'],
  ['over, with its prizes still there', odd('过了', {}, { begins: -3, ends: -0.5 }), true, '活动时间已结束'],
  ['gone', odd('走了', {}, { begins: -9, ends: -5 }), false, ''],
  ['of an unknown kind', odd('怪了', { activityType: 99 }), false, ''],
  ['a value that is none', odd('负数', {}, { value: '-' }), true, '- / 100'],
])('among others an activity may have or be %s', async (_, activity, isShown, detail) => {
  const plain = odd('平常', { childType: 9, conditionalText1: '累计', unit: '人' }, { value: '40' });
  await openScreen(() => {
    hold([{ ...activity, row: { ...activity.row, conditionalText1: '累计' } }, plain]);
    reg.commonUi.createLimitTimeActivityLay(TIME_LIMIT_REWARD);
  });
  await read('平常');
  expect(texts().includes(activity.row.activityName!)).toBe(isShown);
  if (isShown) tap(activity.row.activityName!);
  if (detail) await read(detail);
  tap('平常');
  await read('累计:40人', '40 / 100');
});

test('another tab begins at its top, and news leave the reader where he is', async () => {
  const long = (activityName: string) =>
    odd(activityName, {}, { tiers: tiersOf('招募{0}人', [1, 2, 3, 4, 5, 6, 7, 8]) });
  await openScreen(() => {
    hold([long('甲'), long('乙')]);
    reg.commonUi.createLimitTimeActivityLay(TIME_LIMIT_REWARD);
  });
  const scroll = bindUnder(see('list'), 'scroll', ScrollView);
  scroll.scrollToOffset({ x: 0, y: 300 });
  reg.ui.activityTimeLimitReward?.updateState();
  pass(0.2);
  expect(scroll.getScrollOffset().y).toBe(300);
  tap('乙');
  expect(scroll.getScrollOffset().y).toBe(0);
});

const group = (price: number, taken: boolean, size = 4): SampleActivity['tiers'] =>
  Array.from({ length: size }, (_, index) => [`礼${price}-${index + 1}`, price, '100002=5', taken]);

test.each([
  ['nothing taken', [group(100, false), group(300, false)], { left: 1, claimed: 0, groups: 2 }, '礼100-1'],
  ['the first group taken', [group(100, true), group(300, false)], { left: 0, claimed: 1, groups: 2 }, '礼300-1'],
  ['all taken', [group(100, true), group(300, true)], { claimed: 2, groups: 2 }, '礼300-1'],
  ['nine gifts', [group(1, true), group(2, true), group(3, false, 1)], { left: 1, claimed: 2, groups: 3 }, '礼3-1'],
])('the choice of gifts with %s', async (_, groups, expected, first) => {
  await openScreen(() => {
    const tiers = groups.flat();
    hold([{ row: { activityType: RECHARGE, childType: CHOOSE_GIFT, activityName: '自选' }, value: '150', tiers }]);
    reg.userMgr.chooseGiftActivityId = 1001;
    reg.commonUi.createLimitTimeActivityLay(TIME_LIMIT_RECHARGE);
  });
  const choice = choiceOf(reg.userMgr.activitys![1001]!);
  expect(choice).toMatchObject({ recharged: 150, ...expected });
  expect(texts()).toContain(first);
  expect(texts().includes('领取礼包')).toBe(choice.left > 0);
});

test('one of four gifts is chosen and taken', async () => {
  const { game, player, tips } = await openScreen(() => {
    reg.commonUi.createLimitTimeActivityLay(TIME_LIMIT_RECHARGE);
  });
  toMonday(game);
  game.advance(3 * DAY);
  await read('自选豪礼');
  tap('自选豪礼');
  await read('前往充值');
  player.rechargeValue += 30;
  await read('领取礼包');
  tap('claimBut');
  expect(tips).toEqual(['请先选择礼包']);
  const before = player.items.find(({ itemType }) => itemType === 370032)!.num;
  tap('cell3');
  tap('claimBut');
  await eventually(() => expect(player.items.find(({ itemType }) => itemType === 370032)!.num).toBe(before + 30));
  await read('楼王大礼', '前往充值');
  game.advance(4 * DAY);
  await appear('活动时间已结束');
  tap('前往充值');
  expect(tips.at(-1)).toBe('活动时间已结束');
  expect(reg.ui.shopLay).toBeUndefined();
});

test('whoever taps twice for one gift still chooses the next one himself', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createLimitTimeActivityLay(TIME_LIMIT_RECHARGE));
  toMonday(game);
  game.advance(3 * DAY);
  await read('自选豪礼');
  tap('自选豪礼');
  player.rechargeValue += 200;
  await read('领取礼包');
  tap('cell3');
  tap('claimBut');
  await read('楼王大礼', '领取礼包');
  tap('claimBut');
  await ask(reg.pb.M_ID_PING);
  const { activityId } = runsAt(game.now()).find(({ activity }) => activity.activityName === '自选豪礼')!;
  expect(Object.keys(player.timed[activityId]!.taken)).toHaveLength(1);
});

test('races are announced, run, and pay', async () => {
  const { game, player, tips } = await openScreen(createActivityTimeLimitRank, { player: { unionName: UNIONS[2]! } });
  toMonday(game);
  // Nobody leads before it has begun.
  await read('赚速大赛', '商会排名:未上榜');
  await soon(() => expect(texts().some(text => text.startsWith('结束倒计时 2天'))).toBe(true));
  expect(texts()).toContain('商会争霸');
  game.advance(3 * DAY);
  await read('领取奖励', /^商会排名:\d/);
  // What the union has, though the player has added nothing to it.
  const race = shownActivities(RANK_RACE).find(({ static: { childType } }) => childType === UNION_BOARD)!;
  reg.commonUi.careteRankRewardShow(race);
  await read('商会排名：', /^[1-9].*金\/秒$/);

  // Its last day passes while he looks at the prize.
  game.advance(3 * DAY);
  await soon(() => expect(bindUnder(see('getBut'), 'redSpr', Node).active).toBe(true), 1);
  // A race that has gone has no places any more: whatever asked for them is answered before.
  await ask(reg.pb.M_ID_PING);
  game.advance(DAY);
  await soon(() => {
    tap('getBut');
    expect(tips).toContain('奖励已寄到您的邮箱');
  });
  expect(player.letters.map(({ title }) => title)).toContain('商会争霸奖励');
});

test('races open on the prize that waits', async () => {
  const { game } = await openScreen(createActivityTimeLimitRank, { player: { unionName: UNIONS[2]! } });
  toMonday(game);
  // On Sunday four are listed, and both that pay are the last.
  game.advance(6 * DAY);
  const paying = () => shownActivities(RANK_RACE).filter(race => reg.userMgr.isRacePaying(race));
  await soon(() => expect(paying()).toHaveLength(2), 1);
  reg.ui.activityTimeLimitRank!.node.destroy();
  createActivityTimeLimitRank();
  await read('商会争霸');
});
