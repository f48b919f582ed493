/*
 * Plays the trade war from its home screen through fights, section ends and late or broken
 * answers. Most of the control is over time: the tests move the game's clock, hold back or lose
 * screens while they load, and replace fetch to decide when and how the rank backend answers.
 * openHome gives several of them the same start, at the beginning of a section. Checks compare
 * what the screen shows with the client's model and with the game's own records.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ask } from '../../../tests/client';
import { eventually } from '../../../tests/eventually';
import { HOUR } from '../../core/CommonTime';
import { mainButType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { sectionAt } from '../../player/tradeWar';
import { appear, closeScreen, holdBack, lose, openScreen, pass, see, soon, stands, tap, texts } from '../../ui/testing';

afterEach(async () => {
  vi.unstubAllGlobals();
  await closeScreen();
});

/** A strong company in the first hour of the next section. */
async function openHome(plots?: number) {
  const played = await openScreen(() => reg.commonUi.createTradeWarHomeLay(), { plots });
  const { game } = played;
  // Searches ahead in steps of 60 seconds and moves the clock once, by the whole wait. If the
  // wanted section is already running, the wait is 0.
  const untilSection = (isWanted: (section: number) => boolean) => {
    let wait = 0;
    while (!isWanted(sectionAt(game.now() + wait).section)) wait += 60;
    game.advance(wait);
  };
  // Leaves any running section first. Looking for a section above 0 straight away could stop in
  // the middle of one, with too little of it left for a fight.
  untilSection(section => section === 0);
  untilSection(section => section > 0);
  const { section } = sectionAt(game.now());
  // The clock has moved on the game's side; the client's model still has to learn of the new
  // section.
  await soon(() => expect(reg.userMgr.tradeWarModel?.timeSection).toBe(section), 1);
  return { ...played, section };
}

/**
 * The game's own record of the player in this section, undefined as long as there is none.
 */
const fighter = ({ game, player, section }: Awaited<ReturnType<typeof openHome>>) =>
  game.commons.tradeWar[section]?.fighters[player.playerId];

test('talents strike until the first boss falls and the second one stands there, and the board knows', async () => {
  const played = await openHome();
  const { player, section } = played;
  tap(`gate${section}`);
  await stands('tradeWarBattleLay');
  expect(texts()).toContain('第1波');
  const { businessCoin } = player;
  // The first strike is refused, which has to bring a tip and must not use up a talent.
  played.game.faults.plan('M_ID_FIGHT_WORLD_BOSS', { refuse: 5 });
  await appear('出战');
  tap('出战');
  await eventually(() => expect(played.tips).toContain('现在还不能这样做'));
  // Strikes until the game's record counts a fallen boss. Each round expects exactly as many spent
  // talents as blows; the first round expects 1, which shows that the refused strike cost nothing.
  for (let blows = 1; !fighter(played)?.gate; blows++) {
    await soon(() => see('出战'), 0.5);
    pass(0.5);
    tap('出战');
    await soon(() => {
      const spent = player.talents.filter(({ nextChallengeWorldBossTs }) => nextChallengeWorldBossTs);
      expect(spent).toHaveLength(blows);
    }, 0.5);
  }
  await stands('commonBattleResultLay');
  expect(player.businessCoin).toBeGreaterThan(businessCoin);
  tap('commonBattleResultLay');
  await appear('第2波');
  // The board comes by a separate answer, so the client's copy may lag behind the fight.
  await eventually(() => expect(reg.userMgr.getTradeWarRankInfo(2, section)?.myGate).toBe(1));
  expect(Number(reg.userMgr.businessCoin)).toBe(player.businessCoin);
});

// The tab beneath is both held back and lost before the page opens. Once it is let through and the
// page is closed, the town has to appear in its place.
test('a page that came over a tab which a weak line then lost gives way to the town', async () => {
  const find = lose('consortiumLay');
  const arrive = holdBack('consortiumLay');
  await openScreen(() => reg.fun.goToLayById(reg.enum.systemGoToId.TRADE_WAR));
  await stands('tradeWarHomeLay');
  arrive();
  tap('closeBut');
  await appear('mainBuildLay');
  find();
});

// While the page covers the loading tab, the page is the top layer. Only closing it brings the
// loading sign to the top.
test('who closes a page over a tab that still loads sees that it does', async () => {
  const arrive = holdBack('consortiumLay');
  await openScreen(() => reg.fun.goToLayById(reg.enum.systemGoToId.TRADE_WAR));
  await stands('tradeWarHomeLay');
  const top = () => reg.commonUi.getLastLayer()?.name;
  pass(0.1);
  expect(top()).toBe('tradeWarHomeLay');
  tap('closeBut');
  pass(0.1);
  expect(top()).toBe('uiloading');
  arrive();
  await stands('consortium');
});

test('who waits on a page that lies over such a tab and a popup sees that he does', async () => {
  await openScreen(() => reg.commonUi.createTradeWarHomeLay());
  const arrive = holdBack('consortiumLay');
  reg.ui.main!.updateLayByState(mainButType.CONSORTIUM);
  reg.commonUi.createRuleLay(8);
  await appear('ruleLay');
  // Opened a second time, after the tab change and the popup, so that it lies over both.
  reg.commonUi.createTradeWarHomeLay();
  await stands('tradeWarHomeLay');
  const bring = holdBack('RW_qiandaoLay');
  reg.commonUi.createSignInLay();
  pass(0.1);
  // The sign-in page is now the one being waited for, so the loading sign has to be above the
  // trade war page too.
  expect(reg.commonUi.getLastLayer()?.name).toBe('uiloading');
  bring();
  arrive();
  await stands('signInLay');
});

test('the section ends over a fight: its screens close, and the rank is paid by mail', async () => {
  const played = await openHome();
  const { game, player, section } = played;
  tap(`gate${section}`);
  await stands('tradeWarBattleLay');
  await appear('选择人才');
  tap('选择人才');
  await stands('consortiumEditBALay');
  // Writes a strong result straight into the game's records, 12 gates and great harm, so that the
  // letter can be expected to name first place.
  game.commons.tradeWar[section]!.fighters[player.playerId] = {
    group: 2,
    boss: { bossId: 0, curBlood: 0 },
    gate: 12,
    harm: 1e9,
    struck: 0,
  };
  game.advance(2 * HOUR);
  await soon(() => expect(reg.ui.tradeWarBattleLay).toBeUndefined(), 1);
  // Compares the whole list, so the tip has to come exactly once and no other may join it.
  expect(played.tips).toEqual(['此场次的贸易战争已经结束']);
  expect(reg.ui.consortiumEditBALay).toBeUndefined();
  const letter = player.letters.find(({ title }) => title === '贸易战争排行奖励');
  expect(letter?.content).toContain('名列第1名');
});

// The place is not fixed beforehand. It is read out of the letter, and the quay must show the same
// number.
test('the section ends while its quays are open: they tell the same rank as the letter', async () => {
  const { game, player, section } = await openHome();
  const boss = { bossId: 1, curBlood: 1 };
  game.commons.tradeWar[section]!.fighters[player.playerId] = { group: 2, boss, gate: 1, harm: 1, struck: 0 };
  game.advance(2 * HOUR);
  await soon(() => {
    const letter = player.letters.find(({ title }) => title === '贸易战争排行奖励');
    // Without a letter or a match the rank is undefined, the next check fails, and soon tries
    // again.
    const [, rank] = /第(\d+)名/.exec(letter?.content ?? '') ?? [];
    expect(rank).toBeTruthy();
    expect(texts()).toContain(`我的排行：${rank}`);
  }, 1);
});

// Four ways to fail: an answer of the wrong shape, null, an error status, and one that never
// comes. None of them may replace or empty the board already held.
test.each([
  ['nonsense', () => Response.json({ rank: '2', time: 1, user: 'nobody' })],
  ['nothing', () => Response.json(null)],
  ['an error', () => new Response('', { status: 500 })],
  ['never', () => new Promise<Response>(() => {})],
])('the backend answers %s: the board that was there stays', async (_, answer) => {
  const user = [{ uid: 10_000_001, name: '阿福', gate: 7 }];
  const board = (url: string) => {
    // Sends the request's own rank and time back, as strings. The string '2' in the nonsense case
    // is thus nothing unusual; its user field, which is no list, is.
    const { rank, time } = Object.fromEntries(new URL(url).searchParams);
    return Response.json({ rank, time, user, self: 3, gate: 5 });
  };
  const backend = vi.fn<(url: string) => Response | Promise<Response>>(board);
  vi.stubGlobal('fetch', backend);
  const { section } = await openHome();
  // The good board has to be in the model before the backend changes, or there would be nothing to
  // keep.
  await eventually(() => expect(reg.userMgr.getTradeWarRankInfo(2, section)).toBeTruthy());
  // Clearing the calls lets the later toHaveBeenCalled count only requests that met the failing
  // backend.
  backend.mockClear().mockImplementation(answer);
  tap(`gate${section}`);
  await stands('tradeWarBattleLay');
  await appear('出战');
  expect(texts()).toEqual(expect.arrayContaining(['阿福', '7波', '5波']));
  tap('出战');
  await eventually(() => expect(reg.userMgr.tradeWarModel?.bossInfo.bossId).toBeGreaterThan(0));
  expect(backend).toHaveBeenCalled();
  expect(reg.userMgr.getTradeWarRankInfo(2, section)?.ranks).toEqual(user);
});

test('nobody is told that no boss has fallen before the board has come', async () => {
  let answer = (_: Response) => {};
  // Every request replaces answer, so calling it settles only the latest one.
  const backend = vi.fn(() => new Promise<Response>(come => (answer = come)));
  vi.stubGlobal('fetch', backend);
  const { section } = await openHome();
  tap(`gate${section}`);
  await stands('tradeWarBattleLay');
  // Looks the list up at each call: first the one on the battle screen, later the one on the rank
  // board.
  const shown = () => see('list').opacity;
  expect(shown()).toBe(0);
  reg.commonUi.createTradeWarRankLay(2, section);
  await stands('tradeWarRankLay');
  expect(shown()).toBe(0);
  // An empty board is still a board: the list becomes visible and may now say that nobody has won.
  answer(Response.json({ rank: 2, time: section, user: [] }));
  await soon(() => expect(shown()).toBe(255));
  expect(texts()).toContain('还没有人击退对手');
});

test('the trade war comes late beneath what was opened since, and not at all for who has gone elsewhere', async () => {
  const { game } = await openScreen(() => reg.commonUi.createBagLay());
  const { commonUi, pb } = reg;
  // Holds back the answer with the group's data, does something else in the meantime, then
  // releases it. The ping's round trip and the second that passes leave time for the late answer
  // to take effect before the checks.
  const open = async (meanwhile: () => void) => {
    let answer = () => {};
    game.faults.plan('M_ID_GET_WORLD_BOSS_GROUP_INFO', { after: new Promise<void>(done => (answer = done)) });
    commonUi.createTradeWarHomeLay();
    meanwhile();
    answer();
    await ask(pb.M_ID_PING);
    pass(1);
  };
  // A popup opened while waiting stays on top, and the home screen slips in beneath it.
  await open(() => commonUi.createHeartAddLay());
  await stands('tradeWarHomeLay');
  await eventually(() => expect(commonUi.getLastLayer()?.name).toBe('heartAddLay'));
  // Changing the tab while waiting counts as leaving: the home screen must not be there
  // afterwards.
  await open(() => reg.ui.main?.updateLayByState(mainButType.MISSION));
  expect(commonUi.nodeOf('tradeWarHomeLay')).toBeNull();
  reg.ui.main?.updateLayByState(mainButType.CONSORTIUM);
  await stands('consortium');
  await open(() => tap('shangzhanBut'));
  expect(commonUi.nodeOf('tradeWarHomeLay')).toBeNull();
});
