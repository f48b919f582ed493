/*
 * Checks that the gold a player taps into a company ends up the same on the client and on the
 * server. The client counts a tap before the answer comes and keeps what is unsettled in
 * lastTouchDataList; agreed() waits until that list is empty and both sides hold the same company.
 * The tests make this hard with refusals, late answers, cards that begin or end, and other screens
 * lying on top. The last one looks only at the bar of tabs.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { deliver } from '../../server/payments';
import { eventually } from '../../tests/eventually';
import { HOUR } from '../core/CommonTime';
import { mainButType } from '../core/enums/home';
import { reg } from '../core/registry';
import { LARGEST } from '../player/values';
import { appear, closeScreen, openScreen, pass, read, see, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

const toTab = (tab: number) => () => reg.ui.main!.updateLayByState(tab);
/** What the client shows and will spend is what the server has. */
const agreed = (player: { gold: string; company: object | null }) =>
  soon(() => {
    expect(reg.userMgr.investList[1]).toEqual(player.company);
    expect(reg.userMgr.lastTouchDataList[1]).toEqual([]);
  }, 1);

test('gold goes into a company tap by tap, and what is refused comes back', async () => {
  const { game, player, tips } = await openScreen(toTab(mainButType.INVEST));
  await appear('anniuBut');
  const before = player.company!.currentGold;
  // The refusal has to be planned before the tap. The client takes the tap off at once, 34 to 33,
  // and gives it back when the answer says no; the server's gold never moves.
  game.faults.plan('M_ID_INVENT_COMPANY', { refuse: 5 });
  tap('touchLay');
  expect(texts()).toContain('33/34');
  await soon(() => expect(texts()).toContain('34/34'), 1);
  expect([player.company!.currentGold, tips.length]).toEqual([before, 1]);
  // Four taps from 34 leave 30, which also shows that the refused one was not counted.
  for (let i = 0; i < 4; i++) tap('anniuBut');
  await agreed(player);
  expect([player.company!.investmentTimes, texts().includes('30/34')]).toEqual([30, true]);
});

test('taps that came back for a card end with it on both sides', async () => {
  // This is the last second of today in local time. setHours gives milliseconds, and setting those
  // to 0 makes the division come out whole.
  const weekCardEndTime = new Date().setHours(23, 59, 59, 0) / 1000;
  const { game, player } = await openScreen(toTab(mainButType.INVEST), { player: { weekCardEndTime } });
  // While the card runs there is room for 39 taps; once it has ended, the five extra have to be
  // gone on both sides.
  game.advance(6 * HOUR);
  await read('39/39');
  // Both sides go by the same clock here, which the client would set too late.
  reg.time.setServerTime(game.now() + 9 * HOUR);
  game.advance(9 * HOUR);
  await read('34/34');
  expect(player.company!.investmentTimes).toBe(34);
});

test('the room that one card after another makes for taps is as full as the server has it', async () => {
  const { game, player } = await openScreen(toTab(mainButType.INVEST), { player: { hasFirstGift: true } });
  game.advance(6 * HOUR);
  // The second card adds ten to the room that the first one left. The count has to be full each
  // time, not just the limit higher.
  for (const [card, taps] of [
    [1009, '39/39'],
    [1010, '49/49'],
  ] as const) {
    deliver(game.online(player.playerId)!, card);
    await read(taps);
  }
  tap('touchLay');
  await agreed(player);
  // One tap from the full 49 leaves 48. Had the server filled up less than the client shows, it
  // would end lower.
  expect(player.company!.investmentTimes).toBe(48);
});

test('whoever does something else while the game invests for him is asked for a card once he is back', async () => {
  const { player } = await openScreen(toTab(mainButType.INVEST), { player: { lifelongCardEndTime: LARGEST } });
  await appear('anniuBut');
  player.company!.investmentTimes = 5;
  // The line above changes only the server's company, so the client has to be told before the
  // button is used.
  reg.userMgr.updateInvestByMsg({ investment: player.company });
  const button = see('anniuBut');
  reg.commonUi.createMansionUpdateLay();
  const isBusy = () => expect(reg.commonUi.getLastLayer()?.name).toBe('mansionUpdateLay');
  await soon(isBusy);
  // The spy is set once the other screen is on top; from here on no effect may be played behind
  // it.
  const fly = vi.spyOn(reg.commonUi, 'createInvestEffect');
  // The click goes straight to the button, because the other screen lies over it by now.
  button.emit('click', {});
  await soon(() => expect(player.company!.investmentTimes).toBe(0), 1);
  // All taps are used up, yet the other screen is still the topmost: the offer of a card has to
  // wait until it is closed.
  await soon(isBusy, 1);
  expect(fly).not.toHaveBeenCalled();
  reg.ui.mansionUpdateLay!.node.destroy();
  await appear('投资卡');
});

test('whoever is promoted while the game invests for him is refused nothing, however slow his line', async () => {
  const { game, player, tips } = await openScreen(toTab(mainButType.INVEST), {
    player: { lifelongCardEndTime: LARGEST },
  });
  await appear('anniuBut');
  player.identityGetRewardTime = reg.userMgr.identityGetRewardTime = game.now();
  // Two zeros behind the text make the company a hundred times as large, '500' becoming '50000',
  // so that it does not fill up during the test.
  Object.assign(player.company!, { investmentTimes: 180, totalGold: `${player.company!.totalGold}00` });
  reg.userMgr.updateInvestByMsg({ investment: player.company });
  const { identityId } = player;
  tap('anniuBut');
  reg.commonUi.createIdentityLay();
  await appear('lingquBut');
  let answer = () => {};
  // Holds back the answer until answer() is called. Until then the server has already promoted
  // him, while the client still goes by the old rank.
  game.faults.plan('M_ID_UPDATE_IDENTITY', { after: new Promise<void>(done => (answer = done)) });
  tap('anniuBut');
  await eventually(() => expect(player.identityId).toBe(identityId + 1));
  // The investing goes on in this gap between the two ranks. The server has to accept it all,
  // which the empty list of tips shows at the end.
  pass(2);
  answer();
  await agreed(player);
  expect(tips).toEqual([]);
});

test('a full company is named, pays, and makes room for the next', async () => {
  const { player } = await openScreen(toTab(mainButType.INVEST));
  await appear('anniuBut');
  const { company } = player;
  const known = player.cooperations.length;
  const isFull = () => reg.userMgr.investList[1]!.currentGold === company!.totalGold;
  // The limit of 100 only keeps the loop from running on if the company never fills. Each round
  // waits until its tap is settled, so that isFull looks at confirmed gold.
  for (let taps = 0; taps < 100 && !isFull(); taps++) {
    tap('touchLay');
    pass(0.3);
    await eventually(() => expect(reg.userMgr.lastTouchDataList[1] ?? []).toEqual([]));
  }
  await appear('getBut');
  tap('getBut');
  await eventually(() => expect(player.cooperations).toHaveLength(known + 1));
  await agreed(player);
  expect(player.company).toMatchObject({ currentGold: '0', investmentId: company!.investmentId + 1 });
  expect(reg.userMgr.cooperations).toHaveLength(known + 1);
});

test('a company whose last gold is confirmed late waits for its name until the player is back', async () => {
  const { game, player } = await openScreen(toTab(mainButType.INVEST));
  await appear('anniuBut');
  const company = player.company!;
  // One gold short of full, so the single tap below fills the company.
  company.currentGold = reg.arith.sub(company.totalGold, 1);
  reg.userMgr.updateInvestByMsg({ investment: company });
  let confirm = () => {};
  game.faults.plan('M_ID_INVENT_COMPANY', { after: new Promise<void>(resolve => (confirm = resolve)) });
  tap('touchLay');
  reg.commonUi.createBuildLay(reg.userMgr.buildList[200100]);
  await appear('zhaomuBut');
  confirm();
  await agreed(player);
  // The company is full and confirmed by now, but the building screen is open, so no naming may
  // come up over it.
  expect(reg.ui.companyRename).toBeUndefined();
  reg.ui.buildingLay!.node.destroy();
  await appear('getBut');
});

test('the bar below marks the face that the player has turned to on the screen itself', async () => {
  // Starts on the second of the two faces, so that both taps are a real change: first to INVEST,
  // then back.
  await openScreen(toTab(mainButType.BUILDLIST));
  for (const [face, tab] of [
    ['天使投资', mainButType.INVEST],
    ['企业合作', mainButType.BUILDLIST],
  ] as const) {
    await appear(face);
    tap(face);
    expect(reg.ui.main!.shownTab).toBe(tab);
  }
});
