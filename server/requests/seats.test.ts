/*
 * Plays out the taking, keeping and losing of seats, partly by requests over a player's line and
 * partly by calling `attack` and `leave` directly for the other side. `boss` prepares what the
 * tests share: a player with six chosen talents and two seats that have been cleared. Time passes
 * in two ways, by setting a seat's start back when only income matters, or by moving the game
 * clock when turns, limits or growth have to change too. Random numbers are held at 0.5 from
 * `boss` until the test ends.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import { LARGEST } from '../../src/player/values';
import { eventually } from '../../tests/eventually';
import { openLine, secondPlayer } from '../../tests/secondPlayer';
import { partFromLost } from '../lost';
import { establish } from '../people/established';
import { diligenceOf } from '../people/Population';
import type { Player } from '../player';
import { refusals } from '../refusals';
import { attack, leave, reportsFor, SEATS } from '../seats';
import { type Served, serve } from '../serve';
import { newTicket } from '../web/gate';
import { formulas } from '../world';

/**
 * The two seats that ask the least strength, the lowest first, since a team below `attriLimit` is
 * refused as too weak.
 */
const [PLACE, OTHER] = Object.keys(SEATS)
  .map(Number)
  .sort((a, b) => SEATS[a]!.static.attriLimit - SEATS[b]!.static.attriLimit) as [number, number];

let served: Served;

beforeEach(async () => {
  served = await serve();
});

afterEach(async () => {
  // Chance is restored before the next test starts its server, which would otherwise be set up
  // with the constant 0.5.
  vi.restoreAllMocks();
  await served.close();
});

/** Somebody whom the town's people leave alone, before two free seats. */
async function boss() {
  const { game } = served;
  const line = await secondPlayer(served, '掌柜');
  const { ask, player } = line;
  establish(player, '掌柜', 14, game.now());
  // The first look lets the town's people move in. Without it the first `take` would do so itself,
  // after the two seats had been cleared.
  await ask('M_ID_RICH_STATION_PLAYER_NUM');
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  for (const id of [PLACE, OTHER]) leave(game, id);
  const talentIds = player.talents.slice(0, 6).map(({ talentId }) => talentId);
  // The holder the player believes he is facing is sent along, with 0 for an empty seat. If
  // somebody else sits there, the server answers with the seat's record and no fight takes place.
  const take = (richareaId: number, enemyUserId = 0) =>
    ask('M_ID_ROB_RICH_AREA', { richareaId, talentIds, enemyUserId });
  const sit = (seatId: number, talentId: number[]) => ask('M_ID_SELF_RICH_AREA_SITTING', { seatId, talentId });
  return { ...line, talentIds, take, sit };
}

test('what a seat has earned is paid once, whether it is collected or given up', async () => {
  const { ask, player, take, sit, leave: goHome } = await boss();
  await take(PLACE);
  await sit(1, [player.talents[6]!.talentId]);
  const seat = served.game.commons.seats[PLACE]!;
  // The order matters: collecting leaves both places occupied, while the other two ways each empty
  // one, the seat on the map last.
  const ways = {
    collected: () => ask('M_ID_RICH_AREA_GET_REWARD'),
    'the own square left': () => ask('M_ID_SELF_RULLOUT_RICH_AREA', { seatId: 1 }),
    'the seat left': () => ask('M_ID_RULLOUT_RICH_AREA', { id: PLACE }),
  };
  for (const [way, getPaid] of Object.entries(ways)) {
    // Setting both starts back makes an hour of income due without letting anything else in the
    // town happen.
    seat.since -= HOUR;
    player.square[0]!.getRewardTime -= HOUR;
    const before = Number(player.finance);
    const totalMoney = (await getPaid()).totalMoney ?? 0;
    expect([way, totalMoney > 0, Number(player.finance) - before]).toEqual([way, true, totalMoney]);
    // The other seat may still have to be paid.
    await ask('M_ID_RICH_AREA_GET_REWARD');
    // Both places are paid up to now, so one more collection must leave the finance as it is.
    const after = player.finance;
    await ask('M_ID_RICH_AREA_GET_REWARD');
    expect([way, player.finance]).toEqual([way, after]);
  }
  expect(player.square[0]!.talentId).toEqual([]);
  goHome();
});

test('the seat of somebody who was lost with a damaged world is free', async () => {
  const { player, take, talentIds, leave: goHome } = await boss();
  // The entry is written straight into the state. `take` then claims that the seat is empty, so an
  // entry left behind would bring back a record without a `winId`.
  served.game.commons.seats[PLACE] = { userId: 1, talentIds, since: 0, strength: 1 };
  partFromLost(served.game, served.game.now());
  expect(await take(PLACE)).toMatchObject({ winId: player.playerId });
  goHome();
});

test('after a damage whoever comes in reads which of his talents sit where', async () => {
  const { game, port } = served;
  const { player, take, talentIds } = await boss();
  await take(PLACE);
  const comeIn = async (richareaId: number) => {
    const { heard, leave: goHome } = await openLine(`localhost:${port}/${newTicket(player)}`, player.playerId);
    const told = () => heard('M_ID_SYNC_TALENT_LIST').flatMap(({ list }) => list ?? []);
    await eventually(() => {
      for (const talentId of talentIds)
        expect(told()).toContainEqual(expect.objectContaining({ talentId, richareaId }));
    });
    goHome();
  };
  // Known only as he was before he took the seat.
  for (const talent of player.talents) talent.richareaId = 0;
  // The seat still lists the six while the talents themselves say 0, so the right number can only
  // be restored from the seat.
  await comeIn(PLACE);
  // Now the damage is the other way round: the talents still name the seat, but no seat knows of
  // them.
  game.commons.seats = {};
  await comeIn(0);
});

test('nobody sits on two seats, or gives up what is not his', async () => {
  const { ask, take, sit, talentIds, leave: goHome } = await boss();
  await take(PLACE);
  // The same six are asked for again, so they are found busy before their strength is looked at.
  expect(await take(OTHER)).toMatchObject({ ret: refusals.busy });
  expect(await sit(1, talentIds)).toMatchObject({ ret: refusals.busy });
  const thief = await secondPlayer(served, '贼');
  expect(await thief.ask('M_ID_RULLOUT_RICH_AREA', { id: PLACE })).toMatchObject({ ret: refusals.seatLost });
  expect(await ask('M_ID_RULLOUT_RICH_AREA', { id: PLACE })).toMatchObject({ ret: 0 });
  expect(await sit(1, talentIds)).toMatchObject({ ret: 0 });
  // One of those already sitting is sent to the same place. The answer is that the place is taken,
  // not that he is busy, because the place is checked before the team.
  expect(await sit(1, [talentIds[0]!])).toMatchObject({ ret: refusals.seatsTaken });
  thief.leave();
  goHome();
});

test('each fight takes a turn of those who fight, and diamonds where they have none left', async () => {
  const { ask, player, take, talentIds, leave: goHome } = await boss();
  const { game } = served;
  const weak = game.population.all.at(-1)!;
  // One round puts a weak holder on the seat, beats him and gives the seat up again, so that the
  // next round starts alike. The result is what the fight cost in diamonds.
  const fight = async () => {
    attack(game, weak, [weak.talents[0]!.talentId], PLACE);
    const before = player.diamond;
    expect(await take(PLACE, weak.playerId)).toMatchObject({ winId: player.playerId });
    await ask('M_ID_RULLOUT_RICH_AREA', { id: PLACE });
    return before - player.diamond;
  };
  const { richInitBuyCostDiamand: first, richAddBuyCostDiamand: more } = reg.db;
  // Three fights are free. With six talents the fourth costs 6 × `first` and the fifth 6 ×
  // (`first` + `more`), as the price rises with each turn bought that day. The next day has to
  // begin with free ones again.
  const prices = [0, 0, 0, first * talentIds.length, (first + more) * talentIds.length];
  for (const day of ['today', 'tomorrow']) {
    for (const price of prices) expect([day, await fight()]).toEqual([day, price]);
    game.advance(DAY);
  }
  goHome();
});

test('whoever loses his seat while he is away is paid for his time, and reads of it', async () => {
  const { player, take, leave: goHome } = await boss();
  const { game } = served;
  await take(PLACE);
  goHome();
  // The server must have noticed that he is gone, or the attack would meet a player who is still
  // online.
  await eventually(() => expect(game.online(player.playerId)).toBeFalsy());
  game.commons.seats[PLACE]!.since -= HOUR;
  const before = Number(player.finance);
  const strongest = game.population.all[0]!;
  const best = strongest.talents.slice(0, 6).map(({ talentId }) => talentId);
  expect(attack(game, strongest, best, PLACE).isWon).toBe(true);
  expect(Number(player.finance)).toBeGreaterThan(before);
  expect(player.talents.filter(({ richareaId }) => richareaId)).toEqual([]);
  // He may have risen by then.
  strongest.identityId++;
  // Read after the rise, so the report has to show the robber's present title and not that of the
  // day of the fight.
  const robber = { enmyUserId: strongest.playerId, titleId: strongest.identityId, isWin: true };
  expect(reportsFor(game, player).list).toMatchObject([robber]);
});

test('nobody drives away everybody at once', async () => {
  const { player, take, ask, leave: goHome } = await boss();
  const { game } = served;
  const weak = game.population.all.at(-1)!;
  const rob = async () => {
    attack(game, weak, [weak.talents[0]!.talentId], PLACE);
    const { ret } = await take(PLACE, weak.playerId);
    await ask('M_ID_RULLOUT_RICH_AREA', { id: PLACE });
    // Where `take` was refused, the weak holder is still sitting there and has to be removed
    // before the next round.
    leave(game, PLACE);
    return ret;
  };
  // Turns get dearer with each purchase, so the purse is filled to keep a lack of diamonds from
  // being the reason of a refusal.
  player.diamond = LARGEST;
  const results: number[] = [];
  for (let times = 0; times < 20; times++) results.push(await rob());
  expect(new Set(results)).toEqual(new Set([0, refusals.tooFast]));
  game.advance(MINUTE);
  expect(await rob()).toBe(0);
  goHome();
});

test('nobody keeps the same player from every seat', async () => {
  const { player, take, leave: goHome } = await boss();
  const { game } = served;
  const weak = await secondPlayer(served, '小伙计');
  establish(weak.player, '小伙计', 7, game.now());
  player.diamond = LARGEST;
  /** How many of so many seats he loses to the same one. */
  const lostOf = async (holder: Player, count: number) => {
    // Takes the seats with the highest numbers, as many as the holder is to have, and puts a
    // different talent of his on each.
    const places = Object.keys(SEATS).map(Number).slice(-count);
    for (const [index, id] of places.entries()) {
      leave(game, id);
      attack(game, holder, [holder.talents[index]!.talentId], id);
    }
    let lost = 0;
    for (const id of places) {
      const { ret } = await take(id, holder.playerId);
      if (ret) expect(ret).toBe(refusals.robbedEnough);
      else lost++;
      leave(game, id);
      // A minute between the attempts keeps them from being refused as too fast, which would hide
      // the limit tested here.
      game.advance(MINUTE);
    }
    game.advance(DAY);
    return lost;
  };
  // Of one seat he loses 1, of four 2 and of fourteen 5. The day that passes at the end of each
  // count lets the next begin afresh.
  expect([await lostOf(weak.player, 1), await lostOf(weak.player, 4), await lostOf(weak.player, 14)]).toEqual([
    1, 2, 5,
  ]);
  expect(await lostOf(game.population.all.at(-1)!, 2)).toBe(2);
  weak.leave();
  goHome();
});

test('whoever tries in vain again and again hides nobody who has taken a seat', async () => {
  const { player, take, leave: goHome } = await boss();
  const { game } = served;
  const [strongest, weakest] = [game.population.all[0]!, game.population.all.at(-1)!];
  const best = strongest.talents.slice(0, 6).map(({ talentId }) => talentId);
  await take(PLACE);
  attack(game, strongest, best, PLACE);
  await take(OTHER);
  // Called directly, the attacks need no turns, no diamonds and no waiting, so forty of them can
  // follow each other.
  for (let times = 0; times < 40; times++) attack(game, weakest, [weakest.talents[0]!.talentId], OTHER);
  // The latest comes first, and the forty failures fill a single entry, which leaves the loss of
  // the first seat in sight.
  expect(reportsFor(game, player).list).toMatchObject([
    { enmyUserId: weakest.playerId, isWin: false },
    { enmyUserId: strongest.playerId, isWin: true },
  ]);
  goHome();
});

test('whoever looks for a seat to rob reads what its holders can do by now, as they grow on it', async () => {
  const { ask, player, take, talentIds, leave: goHome } = await boss();
  const { game } = served;
  await take(PLACE);
  // Only those with some diligence are considered, as the neighbour has to grow by himself during
  // the week.
  const diligent = game.population.all.filter(person => diligenceOf(person) > 0);
  const neighbour = game.find(diligent[100]!.playerId)!;
  const best = neighbour.talents.slice(0, 6).map(({ talentId }) => talentId);
  attack(game, neighbour, best, OTHER);
  const told = async (id: number) => {
    const { list } = await ask('M_ID_GET_RICH_STATION_DATA', { startId: id, endId: id });
    return list?.[0]?.totalAttribute;
  };
  const before = [await told(PLACE), await told(OTHER)];
  await ask('M_ID_TALENT_LEVEL_UP', { talentId: talentIds[0]!, times: 1 });
  // After the week come fifteen short steps, enough for 15 × 20 = 300 people to have had their
  // turn.
  game.advance(7 * DAY);
  // Twenty of the town's three hundred have their turn at once.
  for (let turn = 0; turn < 15; turn++) game.advance(20);
  const now = [await told(PLACE), await told(OTHER)];
  // The expected values are reckoned from the talents as they are now, so a strength kept from the
  // day the seat was taken would not match.
  expect(now).toEqual([
    formulas(player).getDATalentAllAttriValue(talentIds),
    formulas(neighbour).getDATalentAllAttriValue(best),
  ]);
  // Without this the equality above could also hold because nobody had grown.
  expect(now[0]).toBeGreaterThan(before[0]!);
  expect(now[1]).toBeGreaterThan(before[1]!);
  goHome();
});
