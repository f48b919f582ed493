/*
 * Plays the seats of the rich area through the real screens against a server in the same process,
 * and compares what both sides hold. Each test opens the map first, clears the seats it needs,
 * acts by taps or by calling the server's attack and leave, and then waits until the client has
 * caught up. Waiting matters because answers and pushes arrive later than the calls that cause
 * them. Screen time moves by pass, the server's clock by game.advance.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Player } from '../../../server/player';
import { attack, leave } from '../../../server/seats';
import { eventually } from '../../../tests/eventually';
import { reg } from '../../core/registry';
import { appear, closeScreen, loaded, openScreen, pass, see, soon, stands, tap, texts } from '../../ui/testing';

afterEach(closeScreen);

const RICH_AREA = 1014;
/** A house for beginners, and its first seat. */
const [HOUSE, MINUTE] = [1120, 60];

async function openMap() {
  // Without a title nobody is offered his gift of the day, which would lie over the map.
  const played = await openScreen(() => reg.fun.goToLayById(RICH_AREA), { player: { identityId: 0 } });
  // The map can stand before the numbers of players have arrived, so the tests start only once
  // these are there.
  await soon(() => expect(reg.userMgr.richStationPlayerNums).toBeTruthy(), 0.3);
  // Seats are looked up by station and position, here "1120_1", and the result is the number under
  // which the server keeps the seat.
  const first = reg.userMgr.RichRichareaIds[`${HOUSE}_1`]!;
  return { ...played, first };
}

/** Sends those who come first in the choice of a team. */
async function sendTeam(count = 6): Promise<void> {
  await stands('consortiumEditBALay');
  // Places count from 1, so by default the first six of the choice are tapped before the team is
  // sent.
  for (let place = 1; place <= count; place++) tap(`modelNode${place}`);
  tap('出  战');
}

test('nobody is told that he has no seat before that is known', async () => {
  const { game } = await openMap();
  let answer = () => {};
  // The promise runs its function at once, so answer already holds the resolver when the screen
  // asks; until it is called the reply stays back.
  game.faults.plan('M_ID_GET_RICH_PLAYER_DATA', { after: new Promise<void>(known => (answer = known)) });
  reg.commonUi.createRichMyStationLay();
  await stands('richMyStationLay');
  const mark = () => {
    pass(1);
    return see('noListBgSpr').opacity;
  };
  // After a second of screen time the mark is still invisible, since an unanswered request is not
  // an empty list.
  expect(mark()).toBe(0);
  answer();
  await eventually(() => expect(mark()).toBe(255));
});

test('a free seat is taken, earns the same on both sides, is collected and given up', async () => {
  const { game, player, first } = await openMap();
  // Somebody may hold the seat already, and then this would be a fight instead of a free entry.
  if (game.commons.seats[first]) leave(game, first);
  const { finance } = player;
  // Copied before the entry, to show further down that a free seat costs none of the talents a
  // fight.
  const fights = player.talents.map(({ richareaFightTimes }) => richareaFightTimes);
  reg.commonUi.createBattleArrayLay({ type: 2, stationId: HOUSE, pos: 1 });
  await sendTeam();
  await eventually(() => expect(game.commons.seats[first]?.userId).toBe(player.playerId));
  await stands('commonBattleResultLay');
  expect(texts().join()).toContain('入驻');
  // Nobody was beaten for it.
  expect(() => see('rewardLay')).toThrow();
  expect(player.finance).toBe(finance);
  expect(player.talents.map(({ richareaFightTimes }) => richareaFightTimes)).toEqual(fights);
  tap('titleSpr');
  pass(0.5);
  // Whole minutes count, and the clocks of both sides may be a second apart.
  game.commons.seats[first]!.since -= 90.5 * MINUTE;
  await appear('paizhuBut');
  tap('paizhuBut');
  await stands('richMyStationLay');
  // The list is redrawn by hand on each try, so the test need not wait for the screen's own loop.
  await soon(() => {
    reg.ui.richMyStationLay!.loopUpdate();
    see('撤回');
  }, 0.2);
  // The income is the one text made up of a plus sign and digits, such as "+1200"; the sign is
  // accepted by Number.
  const shown = Number(texts().find(text => /^\+\d+$/.test(text)));
  expect(shown).toBeGreaterThan(0);
  const before = Number(player.finance);
  await appear('一键领取');
  tap('一键领取');
  await eventually(() => expect(Number(player.finance)).toBeGreaterThan(before));
  // A second may pass until the tap arrives.
  expect((Number(player.finance) - before) / shown).toBeCloseTo(1);
  await eventually(() => expect(reg.userMgr.finance).toBe(player.finance));
  await appear('撤回');
  tap('撤回');
  await appear('rightBut');
  tap('rightBut');
  await eventually(() => expect(game.commons.seats[first]).toBeUndefined());
  // An empty list, not a missing one: the client has been told that he holds nothing.
  await soon(() => expect(reg.userMgr.richMyStationRanks).toEqual([]), 0.2);
  expect(player.talents.every(({ richareaId }) => !richareaId)).toBe(true);
});

test('a seat is robbed, and taken back by somebody stronger, of whom the report tells', async () => {
  const { game, player, first } = await openMap();
  const [weakest] = game.population.all.slice(-1);
  const weak = game.find(weakest!.playerId)!;
  if (game.commons.seats[first]) leave(game, first);
  // One talent is enough for a free seat, and it keeps the defence low for the player's six.
  attack(game, weak, [weak.talents[0]!.talentId], first);
  // The client has to know of the loss before the lineup opens for taking the seat back.
  await eventually(() => expect(reg.userMgr.richTakenSeats.has(first)).toBe(true));
  reg.commonUi.createBattleArrayLay({ type: 2, stationId: HOUSE, pos: 1, richData: { userId: weak.playerId } });
  const before = Number(player.finance);
  await stands('consortiumEditBALay');
  const lineup = reg.ui.consortiumEditBALay!;
  const redrawn: boolean[] = [];
  // Each redraw notes whether the lineup was still open at that moment. A true in the list means
  // that it showed the new holder before the fight was seen.
  vi.spyOn(lineup, 'updateUiInfo').mockImplementation(() => void redrawn.push(lineup.valid));
  await sendTeam();
  await eventually(() => expect(game.commons.seats[first]?.userId).toBe(player.playerId));
  await eventually(() => expect(Number(player.finance)).toBeGreaterThan(before));
  await stands('commonBattleLay');
  expect(redrawn, 'the lineup tells who wins').not.toContain(true);
  // Each try plays 300 frames of 0.1, which is 30 seconds of the fight, until the result is there.
  await eventually(() => {
    for (let frame = 0; frame < 300; frame++) pass(0.1);
    expect(reg.commonUi.nodeOf('commonBattleResultLay')).toBeTruthy();
  });
  tap('titleSpr');
  await soon(() => expect(reg.userMgr.richMyStationRanks?.length).toBe(1), 0.2);
  const strong = game.find(game.population.all[0]!.playerId)!;
  const best = strong.talents.slice(0, 6).map(({ talentId }) => talentId);
  expect(attack(game, strong, best, first).isWon).toBe(true);
  await eventually(() => expect(reg.userMgr.richMyStationRanks).toEqual([]));
  await eventually(() => expect(reg.userMgr.richReportNoRead).toBe(true));
  expect(texts().join()).toContain('刚刚');
  // Only the server's clock leaps here; the screen gets its minute below, so that it writes the
  // age of the report afresh.
  game.advance(5 * MINUTE);
  await eventually(() => {
    pass(MINUTE);
    expect(texts().join()).toContain('5分钟前');
  });
  await appear('reportBut');
  tap('reportBut');
  await stands('commonBattleInfo2');
  await soon(() => expect(texts().join()).toContain('抢夺了'), 0.2);
  // Opening the reports must also clear the count on the server.
  await eventually(() => expect(player.unreadReports).toBe(0));
  tap('fuchouBut');
  await stands('richOtherStationLay');
  await soon(() => see('contestBut'), 0.2);
});

test('whoever gives up a seat gives up the one he reached for, where another was robbed just now', async () => {
  const { game, player, first } = await openMap();
  const rob = (by: Player, seat: number, from = 0) =>
    attack(
      game,
      by,
      by.talents.slice(from, from + 6).map(({ talentId }) => talentId),
      seat,
    );
  // Both seats must be free, or the two entries below would be fights that the player might lose.
  for (const seat of [first, first + 1]) if (game.commons.seats[seat]) leave(game, seat);
  rob(player, first);
  // A talent sits on one seat at a time, so the second team starts at index 6 and takes the
  // talents 7 to 12.
  rob(player, first + 1, 6);
  reg.commonUi.createRichMyStationLay();
  await stands('richMyStationLay');
  await soon(() => see('modelNode2'));
  rob(game.find(game.population.all[0]!.playerId)!, first);
  await eventually(() => expect(reg.userMgr.richMyStationRanks).toHaveLength(1));
  // With the first seat gone, the other has moved up to modelNode1, under a finger that may have
  // aimed at the lost one. This early tap must therefore open no dialog, while the same tap half a
  // second later does.
  tap('modelNode1 > withdrawBut');
  await loaded('Dialog');
  expect(Boolean(reg.commonUi.nodeOf('dialog'))).toBe(false);
  pass(0.5);
  tap('modelNode1 > withdrawBut');
  await appear('rightBut');
});

test('who has come too late hears of it, and a seat on the own square is free', async () => {
  const { game, player, tips, first } = await openMap();
  if (game.commons.seats[first]) leave(game, first);
  // The seat is empty, yet the request names a holder, so what the player saw no longer agrees
  // with the server.
  reg.commonUi.createBattleArrayLay({ type: 2, stationId: HOUSE, pos: 1, richData: { userId: 10_400_009 } });
  await sendTeam();
  await eventually(() => expect(tips).toContain('据点数据已经刷新了，请重新操作！'));
  // Elsewhere whoever is tired goes for diamonds.
  const { diamond } = player;
  for (const talent of player.talents) talent.richareaFightTimes = 0;
  // The talents were changed on the server's side alone; the push makes the client see them as
  // tired too.
  game.online(player.playerId)!.push('M_ID_SYNC_TALENT_LIST', { list: player.talents });
  await eventually(() => {
    expect(Object.values(reg.userMgr.talentList).filter(talent => talent.richareaFightTimes)).toEqual([]);
  });
  reg.commonUi.createBattleArrayLay({ type: 2, stationId: -1, pos: 3 });
  await sendTeam(2);
  // Positions count from 1 and the array from 0, so position 3 is square[2].
  await eventually(() => expect(player.square[2]!.talentId).toHaveLength(2));
  await eventually(() => expect(reg.userMgr.getSelfRealRichList()).toHaveLength(1));
  expect(player.diamond).toBe(diamond);
});
