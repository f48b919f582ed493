/*
 * Follows the lantern night from its first day to the closing of its last screens. `openFestival`
 * brings both the game and the client to the beginning, and each test then moves the clock on to
 * the moment it is about. Points are often given directly through `player.celebrated`, so that a
 * test needn't earn them. What can be done depends on the stage: while the festival runs, while
 * prizes wait after its end, and when that is over.
 */
import { afterEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { festivalAt, runsAt } from '../../server/calendar';
import { tally } from '../../server/progress';
import { eventually } from '../../tests/eventually';
import { leapWhile } from '../../tests/leapWhile';
import { secondPlayer } from '../../tests/secondPlayer';
import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';
import { Button, Label } from '../engine';
import { createActivityCommonLay, createPartyLay } from '../ui/openers/activities';
import { appear, bag, closeScreen, loaded, openScreen, read, see, soon, stands, tap, texts } from '../ui/testing';

afterEach(closeScreen);

const LANTERNS = 20;

/** The first day of the lantern night. */
async function openFestival(player = {}) {
  const played = await openScreen(() => reg.commonUi.createRuleLay(24), { player });
  const { game } = played;
  // Looks the run up at the game's present time on each call. It gives the right run only after
  // the leaps below, and the tests use it to work out how far the end is.
  const race = () =>
    runsAt(game.now()).find(run => run.activity.activityType === LANTERNS && run.activity.childType === 1);
  // Leaves a lantern night that may be on already, then goes on to the start of the next one.
  leapWhile(game, now => festivalAt(now) === LANTERNS);
  leapWhile(game, now => festivalAt(now) !== LANTERNS);
  // The client may still have the one before.
  await eventually(() => expect(reg.db.ActivityDB[race()!.activityId]).toBeTruthy());
  createActivityCommonLay();
  await stands('activityCommonLay');
  await appear('进入活动');
  return { ...played, race };
}

test('what is lit brings points, a banquet and a place, whose prize waits after the end', async () => {
  // Few enough that others of the town have more.
  const { game, player, race, tips } = await openFestival({ items: bag([ids.sparkler, 11]) });
  tap('进入活动');
  await stands('activityFestivalMainLay');
  await read('0/100');

  const { curScore } = player;
  // A stack that is used up may be missing from the list, which counts as 0 here.
  const held = () => player.items.find(({ itemType }) => itemType === ids.sparkler)?.num ?? 0;
  const before = held();
  tap('useBtn');
  await eventually(() => expect(held()).toBe(before - 1));
  await appear('tenTog');
  // From here one tap uses ten. With 11 in the bag, the first tap took one and this one empties
  // it.
  tap('tenTog');
  tap('useBtn');
  await eventually(() => expect(held()).toBe(0));
  // Taken from the goods table, so the test still holds when a sparkler's worth is changed there.
  const points = before * reg.db.GoodsDB[ids.sparkler]!.param1;
  expect(player.curScore).toBe(curScore + points);
  await read(`${points}/100`);
  // The next thing that there is.
  expect(reg.userMgr.getFestivalTotalScore()).toBe(points);

  tap('榜单');
  await stands('activityFestivalRankLay');
  expect(see('rewardBtn').activeInTree).toBe(true);
  // Remembered before the tap on the prize, which must pay nothing as long as the festival runs.
  const { diamond } = player;
  tap('rewardBtn');
  expect(see('rankLab').get(Label)!.text).not.toBe('1');
  // The last minute brings him to the top.
  player.celebrated += 100_000;
  // Stops 10 before the end, so that the new points are there while the festival still runs, and
  // then goes 60 beyond it.
  game.advance(race()!.endTime - game.now() - 10);
  game.advance(70);
  await read('领奖倒计时:');
  expect(player.diamond).toBe(diamond);
  await soon(() => {
    expect(see('rewardBtn').get(Button)!.interactable).toBe(true);
    // The screen beneath closes by itself, which keeps the finger off for a moment.
    expect(tips).toContain('活动已结束');
  });
  expect(see('rankLab').get(Label)!.text).toBe('1');
  await appear('rewardBtn');
  tap('rewardBtn');
  await read('已领取');
  expect(player.diamond).toBeGreaterThan(diamond);
  // Not one tap on the way may have been refused by the server.
  expect(tips).toEqual(expect.not.arrayContaining(['现在还不能这样做']));
});

test('fifty taps on the mansion bring one thing to light, when the finger rests', async () => {
  const played = await openFestival({ items: [] });
  const { game, player } = played;
  const held = () => player.items.find(({ itemType }) => itemType === ids.sparkler)?.num;
  // Sixty taps are enough for one find and leave ten over. The forty that follow make it a hundred
  // in all, and so a second find.
  tally(player, 'taps', 60);
  game.advance(1);
  // A second after the last taps nothing has come yet, as the find waits for a pause.
  expect(held()).toBeUndefined();
  for (let second = 0; second < 5; second++) game.advance(1);
  expect(held()).toBe(1);
  tally(player, 'taps', 40);
  for (let second = 0; second < 5; second++) game.advance(1);
  expect(held()).toBe(2);
  // Whose town doesn't show the festival yet.
  const newcomer = await secondPlayer(played, '新来的');
  tally(newcomer.player, 'taps', 60);
  for (let second = 0; second < 5; second++) game.advance(1);
  expect(newcomer.player.items.map(({ itemType }) => itemType)).not.toContain(ids.sparkler);
  // He has gone on to another screen, and is shown it when he is back.
  await eventually(() => expect(Number(reg.userMgr.getItemNumByType(ids.sparkler))).toBe(2));
  // The prize's screen has been loaded but isn't in view. Only when the other screens are gone may
  // it appear.
  await loaded('singlePrizeLay');
  expect(() => see('singlePrizeLay')).toThrow();
  reg.commonUi.setAllLayDestroy();
  await appear('singlePrizeLay');
});

test('the stall pays for points and sells its packs, each once a day', async () => {
  const { game, player } = await openFestival({ celebrated: 0 });
  player.celebrated += 1300;
  tap('节日礼包');
  await stands('activityFestivalShopLay');
  // The 1300 points are shown only up to the target of 600.
  await read('600 / 600', '今日剩余:1次');
  const { diamond } = player;
  tap('claimBut');
  await soon(() => expect(player.diamond).toBeGreaterThan(diamond));
  const before = player.diamond;
  tap('200');
  await stands('itemUseBuy');
  tap('anniuBut');
  await eventually(() => expect(player.diamond).toBe(before - 200));
  await read('今日剩余:0次');
  // The limit is counted by the day, so the pack can be bought again.
  game.advance(DAY);
  await read('200');
  await eventually(() => expect(texts()).not.toContain('今日剩余:0次'));
  // True while the second pack's button can be pressed, which means that it can still be bought.
  const isSold = () => see('shopItem2 > anniuBut').get(Button)!.interactable;
  expect(isSold()).toBe(true);
  leapWhile(game, now => festivalAt(now) === LANTERNS);
  await read('活动时间已结束');
  expect(isSold()).toBe(false);
});

test('at its end nothing is lit any more, and no banquet begins', async () => {
  const { game, player, race, tips } = await openFestival();
  player.celebrated += 1000;
  await soon(() => expect(reg.userMgr.getFestivalTotalScore()).toBe(1000));
  tap('进入活动');
  await stands('activityFestivalMainLay');
  createPartyLay();
  await stands('partyLay');
  tap('openBtn');
  // Shows that the player has points enough for a table, so that the refusal below can only come
  // from the end of the festival.
  expect(see('publicBtn').activeInTree).toBe(true);
  game.advance(race()!.endTime - game.now() + 1);
  // The whole list is compared: two screens of the festival are open, but the end is told just
  // once.
  await soon(() => expect(tips).toEqual(['活动已结束']), 1);
  expect(reg.ui.activityFestivalMainLay).toBeUndefined();
  // What closes by itself keeps the finger off for a moment.
  await appear('openBtn');
  tap('openBtn');
  expect(tips).toContain('活动已经结束');
  expect(() => see('publicBtn')).toThrow();
});

test('points can be spent as long as the prizes wait, and then the square closes', async () => {
  const { game, player, race, tips } = await openFestival({ curScore: 500, items: bag([ids.sparkler, 9]) });
  game.advance(race()!.endTime - game.now() + 60);
  await read(/^领奖倒计时/);
  // The red point marks the prize that waits on the boards.
  expect(see('rankBtn').child('redSpr')!.active).toBe(true);
  tap('积分商店');
  await stands('shopSingleLay');
  tap('100');
  await stands('itemUseBuy');
  tap('anniuBut');
  await eventually(() => expect(player.curScore).toBe(400));
  // No more of them come in, whatever is left to be lit.
  tap('500');
  // This one costs 500 and 400 are left. The window names the next festival and doesn't offer the
  // sparklers, of which the player was given nine.
  await stands('itemUseBuy');
  tap('anniuBut');
  await read('等下次节日再攒');
  expect(texts()).not.toContain('使 用');
  game.advance(DAY);
  await soon(() => expect(tips).toContain('活动已结束'));
  expect(reg.ui.activityCommonLay).toBeUndefined();
  expect(reg.ui.shopSingleLay).toBeUndefined();
});

test('its boards close when nothing can be claimed there any more', async () => {
  const { game, race } = await openFestival();
  tap('进入活动');
  await stands('activityFestivalMainLay');
  tap('rankBtn');
  await stands('activityFestivalRankLay');
  // Two days after the end, a day later than the square itself.
  game.advance(race()!.endTime - game.now() + 2 * DAY);
  await soon(() => expect(reg.ui.activityFestivalRankLay).toBeUndefined(), 1);
});

test('the square leads to its banquets and its boards', async () => {
  await openFestival();
  for (const [button, screen] of [
    ['partyBtn', 'partyLay'],
    ['rankBtn', 'activityFestivalRankLay'],
  ] as const) {
    // Each turn starts from a freshly opened square, so the second button isn't looked for beneath
    // the first one's screen.
    reg.commonUi.setAllLayDestroy();
    createActivityCommonLay();
    await appear(button);
    tap(button);
    await stands(screen);
  }
});
