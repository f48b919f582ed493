/*
 * Tests the ranking boards and what belongs to them: the banner for gold speed, worship, boards
 * across towns, the prizes of a race and the hall of champions. Screens run against a game server
 * in the same process. A test either changes that server's player or puts a board into the client
 * with `hold`, and then checks texts, buttons and the purse. `pass` lets the screen run on, while
 * `game.advance` moves the game's clock. What the server has to answer is awaited with `soon`,
 * `appear` or `eventually`.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { winnersOf } from '../../server/boards';
import type { Run } from '../../server/calendar';
import { features } from '../../server/feature';
import { earn } from '../../server/purse';
import { handlers } from '../../server/requests';
import type { Session } from '../../server/Session';
import { eventually } from '../../tests/eventually';
import { DAY } from '../core/CommonTime';
import { rankCrossType, rankType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Button, Label, ScrollView } from '../engine';
import { bindUnder } from '../ui/bind';
import { isButShowRed } from '../ui/common/redPoints';
import type { Race } from '../ui/openers/ranks';
import { createFamousLay, createRankTypeSelectLay } from '../ui/openers/ranks';
import { appear, closeScreen, lose, openScreen, pass, read, see, soon, tap, texts } from '../ui/testing';
import { hold, players, race } from './sampleBoards';

// A minute for each test, well above Vitest's default of five seconds.
vi.setConfig({ testTimeout: 60_000 });
afterEach(closeScreen);

const RACE = 401;
/**
 * A node that is not shown, or has no `Button`, fails the test here instead of counting as
 * disabled.
 */
const isEnabled = (name: string) => see(name).get(Button)!.interactable;

test('two rises of the gold speed are one count, even while its banner is on its way', async () => {
  await openScreen(() => reg.commonUi.createRankByState());
  const { GOLD_SPEED_UP } = reg.enum.rankGoldSpeedType;
  reg.commonUi.createRankGoldSpeedUpShow(GOLD_SPEED_UP, '100', '250');
  // Sent before anything waits for the banner, so the one already on its way has to take this rise
  // in as well.
  reg.commonUi.createRankGoldSpeedUpShow(GOLD_SPEED_UP, '250', '300');
  const banner = await eventually(() => see('rankGoldUpLay'));
  const count = (name: string) => bindUnder(banner, name, Label).text;
  pass(3.5);
  expect([count('suduLab'), count('addLab')]).toEqual(['300', '+150']);
});

test('the banner of whoever keeps hiring counts to its end', async () => {
  await openScreen(() => reg.commonUi.createRankByState());
  // Each rise starts where the one before it ended: 0 to 10, then 10 to 20, up to 200.
  const rise = (speed: number) =>
    reg.commonUi.createRankGoldSpeedUpShow(reg.enum.rankGoldSpeedType.GOLD_SPEED_UP, String(speed - 10), String(speed));
  rise(10);
  const banner = await eventually(() => see('rankGoldUpLay'));
  // Nineteen more rises, 0.3 apart, stretch over 5.7. The banner must neither close in between nor
  // stop short of the last value.
  for (let speed = 20; speed <= 200; speed += 10) {
    pass(0.3);
    rise(speed);
  }
  pass(1);
  expect([banner.valid, bindUnder(banner, 'suduLab', Label).text]).toEqual([true, '200']);
});

test('a board shows who leads, and a bow before somebody pays once a day', async () => {
  const { game, player, tips } = await openScreen(() => reg.commonUi.createRankByState(), { plots: 8 });
  // `toSorted` copies, so the game keeps its own order of people. The speeds go through `Number`,
  // as strings would compare by their digits.
  const [first] = game.people.toSorted((a, b) => Number(b.goldSpeed) - Number(a.goldSpeed));
  await read(first!.playerName);
  const scroll = bindUnder(see('rankingLay'), 'scroll', ScrollView);
  tap('人才榜');
  // The offset is set anew on each try, until the board is long enough to keep it.
  await soon(() => {
    scroll.scrollToOffset({ x: 0, y: 300 });
    expect(scroll.getScrollOffset().y).toBe(300);
  });
  await appear('赚钱榜');
  tap('赚钱榜');
  pass(0.1);
  // Another board starts at its top, not where the last one was left.
  expect(scroll.getScrollOffset().y).toBe(0);

  const place = bindUnder(see('rankingLay'), 'myPaiming', Label);
  const before = Number.parseInt(String(place.text), 10);
  // Copies the leader's buildings with more staff and a higher level, and below doubles his speed,
  // so that the player has to come first.
  player.buildings = first!.buildings.map(building => ({ ...building, staffCount: 5000, level: 20 }));
  player.goldSpeed = String(2 * Number(first!.goldSpeed));
  game.advance(5);
  // Empties the boards kept by the client, so the new place has to come from the server.
  reg.userMgr.rankList = {};
  tap('人才榜');
  tap('赚钱榜');
  // `before > 1` proves that the player was not first already, else the '1' would show nothing.
  await soon(() => expect([before > 1, place.text]).toEqual([true, '1']));

  const gold = Number(player.gold);
  expect(isButShowRed(see('mobaiBut'))).toBe(true);
  tap('mobaiBut');
  // Worship is kept as one bit for each board. After the first bow only the bit of this board is
  // set.
  await eventually(() => expect(player.worshipTimes).toBe(2 ** rankType.GOLD_SPEED));
  // A bow pays 600 seconds of gold speed. The sum must lie above 2 ** 31, or 2147483648, so that
  // an amount cut to 32 bits would fail the next check.
  const tenMinutes = 600 * Number(player.goldSpeed);
  expect(tenMinutes).toBeGreaterThan(2 ** 31);
  // At least, not exactly: gold may also have been earned while the test waited.
  expect(Number(player.gold)).toBeGreaterThanOrEqual(gold + tenMinutes);
  await eventually(() => see('moBaiLay'));
  expect(texts()).toContain(`X${reg.arith.getCostStrUnitNumber(600 * Number(reg.userMgr.goldSpeed))}`);
  expect(tips).toEqual([]);
  expect([isEnabled('mobaiBut'), isButShowRed(see('mobaiBut'))]).toEqual([false, false]);
  game.advance(DAY);
  await eventually(() => expect(isEnabled('mobaiBut')).toBe(true));
});

test('whoever is alone on a board has nobody to bow before', async () => {
  const { player, tips } = await openScreen(() => reg.commonUi.createRankByState());
  // The only row gets the player's own id, so there is nobody else on the board.
  hold('rankList', rankType.GOLD_SPEED, [{ ...players(1)[0]!, playerId: player.playerId }]);
  tap('mobaiBut');
  expect(tips).toEqual(['暂无榜单，不能膜拜哦！']);
});

test('the boards of all towns have their players and their unions', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRankByState(rankType.UNION, rankCrossType.CROSS));
  const union = game.people.find(({ unionName }) => unionName)!.unionName;
  await soon(() => expect(texts().some(text => text.startsWith(`${union}商会`))).toBe(true));
  expect(texts()).toContain('无商会');
});

test('somebody of another town is visited there, and asked for no friendship', async () => {
  const abroad = { ...players(1)[0]!, playerId: 77, playerName: '北岸的船工', serverId: 9 };
  await openScreen(() => {
    hold('crossRankList', rankType.GOLD_SPEED, [abroad]);
    reg.commonUi.createRankByState(rankType.GOLD_SPEED, rankCrossType.CROSS);
  });
  // The spy stands in for the visit itself; only the player and server it is asked for are
  // checked.
  const visit = vi.spyOn(reg.fun, 'lookCrossOtherPlayerInfo').mockReturnValue();
  // A board of all towns writes the town in brackets after the name, so the row is found by how
  // its text begins.
  tap(texts().find(text => text.startsWith('北岸的船工('))!);
  await appear('butManager');
  expect(see('butManager').find('butLay/but2')?.active).toBe(false);
  tap('but3');
  expect(visit).toHaveBeenCalledWith(77, 9);
});

test('what is left to worship shows before a board is chosen', async () => {
  const { GOLD_SPEED, CONSORTIUM_TURN_TIMES, TALENT_ATTRI } = rankType;
  const isMarked = async (...worshipped: number[]) => {
    await openScreen(() => {
      for (const board of [GOLD_SPEED, CONSORTIUM_TURN_TIMES, TALENT_ATTRI]) hold('rankList', board, players(100));
      // Sets the bit of each board worshipped so far; with none given it stays 0.
      reg.userMgr.worshipTimes = worshipped.reduce((bits, board) => bits | (2 ** board), 0);
      createRankTypeSelectLay();
    });
    return see('benfuSpr').child('redSpr')!.active;
  };
  expect(await isMarked()).toBe(true);
  expect(await isMarked(GOLD_SPEED)).toBe(true);
  // `CONSORTIUM_TURN_TIMES` has not been worshipped here either, yet the mark is gone: that board
  // does not count for it.
  expect(await isMarked(GOLD_SPEED, TALENT_ATTRI)).toBe(false);
});

test('whoever loses a board to a weak line can choose it again', async () => {
  await openScreen(createRankTypeSelectLay);
  // The board cannot be loaded until `find` is called.
  const find = lose('PHB_paihangbangLay');
  tap('benfuSpr');
  await appear('网络不稳定，请重试');
  find();
  tap('benfuSpr');
  await appear('rankingLay');
  // The choice closes once the board is there. After the failed try it had to stay, or the second
  // tap would have found nothing.
  expect(reg.ui.rankTypeSelectLay).toBeUndefined();
});

/** A race in gold speed that ended a moment ago. */
function holdRace(): Race {
  // The last number of each tier is the last place it pays: 1, then 300, then -1 for all who took
  // part. The test below reads them as '第1名', '第2~300名' and '参与奖'.
  const held = race(RACE, 1, [
    [17, 0, 1],
    [17, 0, 300],
    [17, 0, -1],
  ]);
  const tiers = Object.values(reg.db.ActivityConditionDB);
  // Only these three fields are filled, which is why the cast goes through `unknown`.
  const run = { activityId: RACE, activity: held.static, tiers } as unknown as Run;
  // Answers the claim for the race: the prize follows from the player's place and the same tiers,
  // and is paid into his purse.
  handlers['M_ID_ACTIVITY_GET_REWARD'] = (session: Session) => {
    earn(session, winnersOf(session.game, run)(session.player).prize);
    return {};
  };
  return held;
}

test('a race pays for the place, once its board has come', async () => {
  // Gives board 401 the gold speed as its value; for other types it returns undefined. It has to
  // be in place before the screen asks for the board.
  features.push({ board: type => (type === RACE ? player => player.goldSpeed : undefined) });
  let held: Race | undefined;
  const { player } = await openScreen(
    () => {
      held = holdRace();
      reg.userMgr.registerTime = held.static.endTime - DAY;
      reg.commonUi.careteRankRewardShow(held);
      // The screen opens without its board, so the button has to wait for it.
      expect(reg.userMgr.rankList[RACE]).toBeUndefined();
    },
    { plots: 8, player: { diamond: 0 } },
  );
  await soon(() => expect(isEnabled('getBut')).toBe(true));
  expect(texts()).toEqual(expect.arrayContaining(['第1名', '第2~300名', '参与奖']));
  // Had it ended while its prizes were looked at, the board could be one of the last second before.
  reg.userMgr.rankList[RACE]!.coolTime = held!.static.endTime - 1;
  // The board is now dated one second before the end, too early to be final. The button must close
  // until a newer board has come.
  reg.ui.rankRewardShow!.updateUiInfo();
  expect(isEnabled('getBut')).toBe(false);
  await soon(() => expect(isEnabled('getBut')).toBe(true));
  tap('getBut');
  // He began with 0, so all 1200 are the prize.
  await eventually(() => expect(player.diamond).toBe(1200));
  await eventually(() => expect(held?.list?.[0]?.isGetReward).toBe(true));
});

test('a champion is worshipped once a day, and his hall remembers those before him', async () => {
  const { game, player } = await openScreen(createFamousLay, { player: { diamond: 0 } });
  tap('trophyBtn2');
  // The hall lists the present champion first and the one before him second.
  const [champion, former] = game.commons.halls[2]!;
  const likes = champion!.likeValue;
  expect(texts()).toContain(champion!.playerName);
  tap('worshipBtn');
  await eventually(() => expect([player.diamond, game.commons.halls[2]![0]!.likeValue]).toEqual([20, likes + 1]));
  await eventually(() => see('moBaiLay'));
  see('moBaiLay').destroy();
  pass(0.2);
  // `see` throws for a node that is not shown: after the bow the button is gone.
  expect(() => see('worshipBtn')).toThrow();
  tap('historyBtn');
  await read(former!.playerName);
  tap('guanbiBut');
});

test('a champion reads beside the board of the hall how popular he is', async () => {
  await openScreen(() => reg.commonUi.createRankByState(rankType.FAME_HALL), { player: { popularity: 5000 } });
  const own = (name: string) => bindUnder(see('rankingLay'), name, Label).text;
  // His place is the first, and his value is the 5000 of his own popularity.
  await soon(() => expect([own('myPaiming'), own('myLun')]).toEqual(['1', '5000']));
});
