/*
 * Answers what players ask about the seats on the shared map and the places on their own square:
 * who holds them, who takes or leaves them and what they have earned. Map seats are kept by number
 * in `game.commons.seats`, the square with its player, and income is reckoned from a start time
 * kept with each. Whoever pays has to move that start on or empty the place, or the same time
 * would be paid twice. Income up to the beginning of the seat race is summed separately and handed
 * to `passOver` after the whole has been paid.
 */
import { prize } from '../../assets/tables/ids';
import { systemOpenId } from '../../src/core/enums/home';
import { battleType } from '../../src/core/enums/rivals';
import { reg } from '../../src/core/registry';
import type { RichAreaRankTemp, TalentTemp } from '../../src/net/records';
import { OWN_SQUARE } from '../../src/player/seats';
import type { UserMgr } from '../../src/player/UserMgr';
import { LARGEST } from '../../src/player/values';
import type { Answers, Feature } from '../feature';
import { LINEUP } from '../fights';
import type { GameServer } from '../GameServer';
import { Pace } from '../Pace';
import { moveIn, visitSeats } from '../people/seatHolders';
import type { Player } from '../player';
import { count, demandOpened } from '../progress';
import { earn, passOver, pay } from '../purse';
import { demand, refusals } from '../refusals';
import { seatFights } from '../roster';
import type { Session } from '../Session';
import {
  attack,
  callBack,
  hasTakenEnough,
  incomeOf,
  leave,
  postedOf,
  recordOf,
  reportsFor,
  SEATS,
  type SquareSeat,
  seatRaceBegin,
  seatsOf,
  weighTeams,
} from '../seats';
import { formulas } from '../world';

const SQUARE = 10;
/** Records in one part of a long list. */
const PART = 300;

/** Of taking seats: every open map is drawn anew for each, and a script would drive away everybody within seconds. */
const pace = new Pace(3, 10);

const answers: Answers = {
  M_ID_RICH_STATION_PLAYER_NUM({ game }) {
    moveIn(game);
    return { rids: Object.keys(game.commons.seats).map(Number) };
  },

  // Both ends belong to the range, so the same number twice asks for a single seat.
  M_ID_GET_RICH_STATION_DATA: ({ game }, { startId, endId }) => ({
    list: recordsOf(game, id => id >= startId && id <= endId),
  }),

  M_ID_GET_RICH_PLAYER_DATA: ({ game }, { playerId }) => ({
    list: seatsOf(game, playerId).map(([id]) => recordOf(game, id)),
  }),

  M_ID_RICH_AREA_RANK_LIST(session) {
    const list = recordsOf(session.game, () => true);
    // The further parts wait until the reply is out, so that the one marked as first arrives
    // first. Of 700 records the reply holds 300, and two pushes bring 300 and 100. Up to 300 there
    // is nothing to push.
    session.afterwards(() => {
      for (let from = PART; from < list.length; from += PART)
        session.push('M_ID_RICH_AREA_RANK_LIST', { list: list.slice(from, from + PART), isFirstMsg: false });
    });
    return { list: list.slice(0, PART), isFirstMsg: true };
  },

  M_ID_ROB_RICH_AREA(session, { richareaId, talentIds, enemyUserId }) {
    const { game, player } = session;
    const seat = SEATS[richareaId];
    demand(seat, refusals.failed);
    // Nobody has the whole area to himself who takes a seat before anybody has looked.
    moveIn(game);
    // 0 stands for an empty seat, both here and in what the client sends.
    const holder = game.commons.seats[richareaId]?.userId ?? 0;
    // The seat has changed hands since the player looked. He gets its present record before
    // anything is charged or used up.
    if (holder !== enemyUserId) return { richAreaRank: recordOf(game, richareaId) };
    demand(holder !== player.playerId, refusals.notNow);
    const team = teamFor(session, talentIds);
    const user = formulas(player);
    demand(user.getDATalentAllAttriValue(talentIds) >= seat.static.attriLimit, refusals.tooWeak);
    demand(!holder || !hasTakenEnough(game, player, holder), refusals.robbedEnough);
    // Comes after the other refusals, so that a team too weak does not count as an attempt, and
    // before the payment, so that an attempt made too fast costs nothing.
    pace.keep(session);
    const price = user.getBAToBattleCost(talentIds, battleType.RICH);
    if (price) pay(session, prize({ diamonds: price }));
    // Those without a turn get the one just paid for, and the purchase is counted because the next
    // price depends on it. In a fight the turn goes from 0 to 1 and back to 0, while on an empty
    // seat it stays at 1.
    for (const talent of team.filter(({ richareaFightTimes }) => !richareaFightTimes)) {
      talent.richareaFightTimes = 1;
      talent.richareaBuyTimes = Number(talent.richareaBuyTimes) + 1;
    }
    const { isWon, fought } = attack(game, player, talentIds, richareaId);
    // Sitting down where nobody sits is no fight, and uses none up.
    if (fought) for (const talent of team) talent.richareaFightTimes = Number(talent.richareaFightTimes) - 1;
    // `team` holds the player's own talent objects, so the push shows their turns and seats as
    // they are after the attack.
    session.afterwards(() => session.push('M_ID_SYNC_TALENT_LIST', { list: team }));
    count(session, 'seatFights');
    const winId = isWon ? player.playerId : holder;
    if (!fought) return { winId };
    // Winner and loser are both rewarded, and the formula is told which of the two he is.
    earn(session, prize({ finance: user.getRichFightReward(talentIds, isWon) }));
    const { fightMsgs, enemyTalentList, vehicleList } = fought;
    // Uses the holder noted before the attack, since a won seat already belongs to the attacker.
    const { playerName, unionName } = game.find(holder)!;
    return { winId, fightMsgs, enemyTalentList, vehicleList, playerName, unionName };
  },

  M_ID_RULLOUT_RICH_AREA({ game, player }, { id }) {
    demand(game.commons.seats[id]?.userId === player.playerId, refusals.seatLost);
    return { totalMoney: told(leave(game, id)) };
  },

  M_ID_SELF_RICH_AREA_DATA: ({ player }) => ({ list: player.square }),

  M_ID_SELF_RICH_AREA_SITTING(session, { seatId, talentId }) {
    const seat = squareSeat(session.player, seatId);
    demand(!seat.talentId.length, refusals.seatsTaken);
    // Called for its refusals alone; the ids are what the place keeps.
    teamFor(session, talentId);
    // The start is set to now, so that the time the place stood empty earns nothing.
    Object.assign(seat, { talentId, getRewardTime: session.game.now() });
    return { richAreaData: seat };
  },

  M_ID_SELF_RULLOUT_RICH_AREA(session, { seatId }) {
    const { game, player } = session;
    const seat = squareSeat(player, seatId);
    demand(seat.talentId.length, refusals.notNow);
    const user = formulas(player);
    // Both sums are taken before the place is emptied, as they need its talents and its old start.
    const income = squareIncome(user, seat, game.now());
    const early = squareIncome(user, seat, seatRaceBegin(game.now()));
    Object.assign(seat, { talentId: [], getRewardTime: game.now() });
    earnFinance(session, income, early);
    return { totalMoney: told(income), richAreaData: seat };
  },

  /** All seats at once. */
  M_ID_RICH_AREA_GET_REWARD(session) {
    const { game, player } = session;
    const { arith } = reg;
    const getRewardTime = game.now();
    // Reckoned up once: a great company has sixty seats, and everybody else would wait.
    const user = formulas(player);
    const own = seatsOf(game, player.playerId);
    // The same sum is needed for two moments, now and the beginning of the seat race, over the
    // seats on the map and the square together.
    const incomeUntil = (time: number) =>
      arith.sum([
        ...own.map(([id]) => incomeOf(game, id, user, time)),
        ...player.square.map(seat => squareIncome(user, seat, time)),
      ]);
    const total = incomeUntil(getRewardTime);
    const early = incomeUntil(seatRaceBegin(getRewardTime));
    // The starts move only after both sums are done. A seat held since ten and collected at twelve
    // pays two hours, and half an hour later it pays just that half hour.
    for (const [, seat] of own) seat.since = getRewardTime;
    for (const seat of player.square) seat.getRewardTime = getRewardTime;
    earnFinance(session, total, early);
    return { totalMoney: told(total), getRewardTime };
  },

  M_ID_RICH_AREA_FIGHT_RECORD_LIST: ({ game, player }) => reportsFor(game, player),

  M_ID_READ_RICH_REPORT({ player }) {
    player.unreadReports = 0;
    return {};
  },
};

/** All of it is paid, however little the reply can name. */
const told = (income: string) => Math.min(Number(income), LARGEST);

/**
 * Amounts stay strings on their way to the purse, and the number serves only to tell whether there
 * is something to pay.
 */
function earnFinance(session: Session, income: string, early: string): void {
  if (Number(income) === 0) return;
  earn(session, prize({ finance: income }));
  passOver(session.player, early);
}

function recordsOf(game: GameServer, isWanted: (id: number) => boolean): RichAreaRankTemp[] {
  // Indexed once for the whole list, so that the people need not be searched through again for
  // each seat.
  const people = new Map(game.people.map(person => [person.playerId, person]));
  const wanted = Object.keys(game.commons.seats).map(Number).filter(isWanted);
  return wanted.map(id => recordOf(game, id, people));
}

/** Whoever sits somewhere already can't go. */
function teamFor({ game, player }: Session, talentIds: number[]): TalentTemp[] {
  demandOpened(player, systemOpenId.SYSTEM_RICH);
  const posted = postedOf(game, player);
  const team = player.talents.filter(({ talentId }) => talentIds.includes(talentId));
  // Comparing the lengths refuses strangers and doubles alike: the ids 5 and 5 find one talent,
  // and 1 is not 2.
  demand(team.length > 0 && team.length === talentIds.length && team.length <= LINEUP, refusals.notHired);
  demand(!talentIds.some(id => posted.has(id)), refusals.busy);
  return team;
}

function squareSeat(player: Player, seatId: number): SquareSeat {
  const seat = player.square.find(seat => seat.seatId === seatId);
  demand(seat, refusals.failed);
  return seat;
}

/**
 * A place without a rate earns at 0, and the time counted runs from the last payment up to
 * `until`.
 */
function squareIncome(user: UserMgr, { seatId, talentId, getRewardTime }: SquareSeat, until: number): string {
  const rate = user.getRichStationFinanceAdd(OWN_SQUARE, seatId) ?? 0;
  return user.getSeatIncome(talentId, rate, until - getRewardTime);
}

export const seats: Feature = {
  answers,
  greet: ({ game, player }) => callBack(game, player),
  // A new day brings fresh turns and forgets the bought ones, so the price of a further turn
  // starts from the bottom again.
  dawn(player, now) {
    for (const talent of player.talents) {
      talent.richareaFightTimes = seatFights(player, now);
      talent.richareaBuyTimes = 0;
    }
  },
  tick: ({ game, player }) => weighTeams(game, player),
  act: visitSeats,
  found: () => ({ seats: {} }),
  // A new player gets ten empty places numbered from 1 to 10, which are the numbers `squareSeat`
  // looks for.
  begin: now => ({
    square: Array.from({ length: SQUARE }, (_, i) => ({ seatId: i + 1, talentId: [], getRewardTime: now })),
    seatReports: [],
    unreadReports: 0,
    hasSmallCoins: true,
    lostSeat: 0,
  }),
};
