import { DAY } from '../../src/core/CommonTime';
import { banquetType, invitationType } from '../../src/core/enums/social';
import { reg } from '../../src/core/registry';
import type { PartyMainTemp, PartyTemp, SeatTemp, TalentTemp } from '../../src/net/records';
import { PERSONAL_BOARD } from '../../src/player/activities';
import { SEATS } from '../../src/player/banquet';
import { num } from '../../src/player/values';
import { festivalAt, isOn, type Run, runsAt } from '../calendar';
import type { Answers, Feature } from '../feature';
import { isAwake } from '../friends';
import type { GameServer } from '../GameServer';
import { countAway, countProgress, progressOf } from '../participation';
import { anyOf, between, happens, lot } from '../people/whims';
import type { Player } from '../player';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { gaps, speaker, talkOf } from '../talks';
import { titlePlace, updated } from '../titles';
import { formulas } from '../world';
import { givePoints } from './festival';
import { ownTalent } from './talents';

/** A table, and who has sat down at it. It is remembered when it is over. */
interface Banquet {
  tableId: number;
  tableType: number;
  masterId: number;
  endTs: number;
  seats: SeatTemp[];
}

declare module '../commons' {
  interface Commons {
    banquets: Banquet[];
  }
}

declare module '../player' {
  interface Player {
    /** How many banquets he gave at which festival, and when he may invite again. */
    hosting: { festival: number; count: number; nextInviteTs: number; nextInviteFriendTs: number };
  }
}

const { PUBLIC, PRIVATE } = banquetType;
/** Seconds: a banquet and the rest of its guests, the pause between invitations, and the way of an invited friend. */
const [LASTS, PAUSE, WAY] = [7200, 300, 6];
const REMEMBERED = 14 * DAY;
const FIRST_TABLE = 1000;
const MOST_SHOWN = 10;
/** What a guest brings to his host: something for coming, and more for each digit of his ability. */
const [VISIT, DIGIT] = [10, 5];
const MOST_ABILITY = 2 ** 32 - 1;
const INVITATION = 201;
/**
 * How likely somebody of the town sits down when it is his turn: at another's table, at a player's, when called. The
 * first are in no hurry, so that players find seats there, too.
 */
const [BY_CHANCE, AT_PLAYERS, CALLED] = [1 / 400, 1 / 60, 1 / 12];

const answers: Answers = {
  M_ID_PARTY_OPEN(session, { tableType }) {
    const { game, player } = session;
    demand(tableType === PUBLIC || tableType === PRIVATE, refusals.notNow);
    const race = raceAt(game.now());
    demand(race, refusals.notOpenNow);
    demand(!ownTable(game, player), refusals.notNow);
    const count = heldAt(player, race);
    const need = reg.db.partyNeedScores[count];
    demand(need !== undefined && scoreOf(game, player, race) >= need, refusals.notDone);
    Object.assign(player.hosting, { festival: race.activityId, count: count + 1 });
    layTable(game, race, player, tableType);
    givePoints(session, Number(reg.db.OPEN_PARTY_FIXED_SCORE));
    tellHost(session);
    return {};
  },

  M_ID_PARTY_SEARCH({ game }, { tableId }) {
    const found = recalled(game).find(banquet => banquet.tableId === tableId);
    return { mainParty: found ? mainOf(game, found) : null };
  },

  /**
   * Those first where he can still sit down. The town's own always fill the hall, so they come after the players'. Of
   * these each guest finds others first: ten tables where nobody sits down would hide all later ones.
   */
  M_ID_PARTY_REFRESH_OTHERLIST({ game, player }) {
    const isClosed = (table: Banquet) => isFull(table) || table.seats.some(({ userId }) => userId === player.playerId);
    const isOfTown = ({ masterId }: Banquet) => game.population.isOne(masterId);
    const lotOf = ({ tableId }: Banquet) => lot(player.playerId, tableId);
    const others = running(game)
      .filter(({ tableType, masterId }) => tableType === PUBLIC && masterId !== player.playerId)
      .sort(
        (a, b) =>
          Number(isClosed(a)) - Number(isClosed(b)) || Number(isOfTown(a)) - Number(isOfTown(b)) || lotOf(a) - lotOf(b),
      );
    return { list: others.slice(0, MOST_SHOWN).map(banquet => mainOf(game, banquet)) };
  },

  M_ID_PARTY_ENTER: ({ game }, { tableId }) => ({ party: partyOf(game, tableOf(game, tableId)) }),

  M_ID_PARTY_JOIN_TALENT(session, { tableId, talentId }) {
    const { game, player } = session;
    const banquet = tableOf(game, tableId);
    const talent = ownTalent(player, talentId);
    demand(num(talent.nextJoinPartyTs) <= game.now(), refusals.busy);
    demand(!isFull(banquet), refusals.seatsTaken);
    demand(sitDown(game, banquet, player, talent), refusals.notNow);
    session.push('M_ID_SYNC_TALENT_LIST', { list: [talent] });
    const race = raceAt(game.now());
    const score = Number(reg.db.JOIN_PARTY_FIXED_SCORE);
    return { score, totalScore: race ? scoreOf(game, player, race) : 0 };
  },

  M_ID_PARTY_RECORD_OPEN: ({ game, player }) => ({
    records: recalled(game)
      .filter(({ masterId }) => masterId === player.playerId)
      .map(banquet => ({ endTs: banquet.endTs, list: guestsAt(game, banquet) }))
      .reverse(),
  }),

  M_ID_PARTY_RECORD_JOIN: ({ game, player }) => ({
    records: recalled(game)
      .flatMap(banquet => {
        const seat = banquet.seats.find(({ userId }) => userId === player.playerId);
        if (!seat) return [];
        const { talentId, score, attr } = seat;
        return { mainParty: mainOf(game, banquet), talentId, score, attr };
      })
      .reverse(),
  }),

  /** Everybody reads of it in the chat of the world; a friend has a line of his own. */
  M_ID_PARTY_INVITE({ game, player }, { type }) {
    const { hosting } = player;
    const now = game.now();
    const own = ownTable(game, player);
    demand(own, refusals.banquetOver);
    if (type === invitationType.EVERYBODY) {
      demand(own.tableType === PUBLIC && hosting.nextInviteTs <= now, refusals.notNow);
      hosting.nextInviteTs = now + PAUSE;
      const content = gaps(player.playerName, own.tableId);
      game.talk({ ...speaker(player), sendId: own.tableId, type: INVITATION, content, sendTime: now });
    } else {
      demand(type === invitationType.FRIENDS, refusals.notNow);
      // Several are asked in one go: only the first begins the pause.
      if (hosting.nextInviteFriendTs <= now) hosting.nextInviteFriendTs = now + PAUSE;
    }
    const { nextInviteTs, nextInviteFriendTs } = hosting;
    return { nextInviteTs, nextInviteFriendTs };
  },
};

/** The race for points of the festival that is on. */
const raceAt = (now: number): Run | undefined =>
  runsAt(now).find(
    run => isOn(run, now) && run.activity.activityType === festivalAt(now) && run.activity.childType === PERSONAL_BOARD,
  );

/** Counted until the next festival begins. */
const heldAt = ({ hosting }: Player, race?: Run): number =>
  race && hosting.festival !== race.activityId ? 0 : hosting.count;

function scoreOf(game: GameServer, player: Player, race: Run): number {
  countProgress(player, [race], game.now());
  return Number(progressOf(game, player, race));
}

const running = (game: GameServer): Banquet[] => game.commons.banquets.filter(({ endTs }) => endTs > game.now());
const isFull = ({ seats }: Banquet) => seats.length >= SEATS;
/** The host and his guests, by their ids. */
const peopleAt = ({ masterId, seats }: Banquet): number[] => [masterId, ...seats.map(({ userId }) => userId)];
const ownTable = (game: GameServer, { playerId }: Player) =>
  running(game).find(({ masterId }) => masterId === playerId);

function tableOf(game: GameServer, tableId: number): Banquet {
  const banquet = running(game).find(other => other.tableId === tableId);
  demand(banquet, refusals.banquetOver);
  return banquet;
}

/** What is over has records of its own: whoever looks into the hall has all tables there written, and a week leaves thousands. */
const OVER = 'banquet/';

/** The latest at the end. */
const recalled = ({ commons, store }: GameServer): Banquet[] =>
  [...store.keys(OVER).map(key => store.look(key) as Banquet), ...commons.banquets].sort(
    (a, b) => a.tableId - b.tableId,
  );

/** Nobody comes after the festival, so it ends with it. */
function layTable(game: GameServer, race: Run, { playerId }: Player, tableType: number, lasts = LASTS): void {
  const { commons } = game;
  const endTs = Math.min(game.now() + lasts, race.endTime);
  const tableId = (commons.banquets.at(-1)?.tableId ?? FIRST_TABLE) + 1;
  putAway(game);
  commons.banquets = [...running(game), { tableId, tableType, masterId: playerId, endTs, seats: [] }];
}

/** What is over stays for a while with those who were there. */
function putAway(game: GameServer): void {
  const { commons, players, store } = game;
  const over = commons.banquets.filter(({ endTs }) => endTs <= game.now());
  for (const table of over) {
    if (peopleAt(table).some(id => players.look(id))) store.set(OVER + table.tableId, table);
  }
  store.forget(store.keys(OVER).filter(key => (store.look(key) as Banquet).endTs + REMEMBERED <= game.now()));
}

/** One seat for each guest. False for who sits already, and for the host. */
function sitDown(game: GameServer, banquet: Banquet, guest: Player, talent: TalentTemp): boolean {
  const { masterId, seats } = banquet;
  const { playerId, playerName } = guest;
  if (isFull(banquet) || peopleAt(banquet).includes(playerId)) return false;
  const { talentId } = talent;
  const user = formulas(guest);
  const ability = Math.floor(Number(user.getTalentAllAttriValue(user.talentList[talentId])));
  const attr = Math.min(MOST_ABILITY, ability);
  const score = VISIT + DIGIT * String(attr).length;
  seats.push({ userId: playerId, name: playerName, talentId, attr, score });
  talent.nextJoinPartyTs = game.now() + LASTS;
  reward(game, playerId, Number(reg.db.JOIN_PARTY_FIXED_SCORE));
  reward(game, masterId, score);
  const session = game.online(masterId);
  if (session) tellHost(session);
  // Anybody may be standing at the table or in the hall.
  game.broadcast('M_ID_PARTY_SYNC_SEATINFO', { party: partyOf(game, banquet) });
  return true;
}

/** Whoever plays gets his points, also while he is away. */
function reward(game: GameServer, playerId: number, points: number): void {
  const session = game.online(playerId);
  const player = game.players.get(playerId);
  if (session) givePoints(session, points);
  else if (player) {
    countAway(game, player, () => {
      player.celebrated += points;
      player.curScore += points;
    });
  }
}

function mainOf(game: GameServer, { tableId, tableType, masterId, endTs, seats }: Banquet): PartyMainTemp {
  const host = game.look(masterId);
  return {
    tableId,
    tableType,
    masterId,
    endTs,
    member: seats.length,
    flag: host?.headUrl ?? '',
    name: host?.playerName ?? '',
    titleId: host?.identityId ?? 0,
    titleName: host ? titlePlace(host) : '',
    union: host?.unionName ?? '',
    city: host?.city ?? '',
  };
}

/** By the names that they bear now. */
const guestsAt = (game: GameServer, { seats }: Banquet): SeatTemp[] =>
  seats.map(seat => updated(game, seat, seat.userId, ({ playerName: name }) => ({ name })));

const partyOf = (game: GameServer, banquet: Banquet): PartyTemp => ({
  mainParty: mainOf(game, banquet),
  list: guestsAt(game, banquet),
});

function tellHost(session: Session): void {
  const { game, player } = session;
  const { curScore, hosting } = player;
  const { nextInviteTs, nextInviteFriendTs } = hosting;
  const own = ownTable(game, player);
  session.push('M_ID_PARTY_MY_PARTYINFO', {
    partyCount: heldAt(player, raceAt(game.now())),
    party: own ? partyOf(game, own) : null,
    nextInviteTs,
    curScore,
    nextInviteFriendTs,
  });
}

/** Somebody of the town sends one of his people. */
function visit(game: GameServer, banquet: Banquet, person: Player): void {
  const rested = person.talents.filter(({ nextJoinPartyTs }) => num(nextJoinPartyTs) <= game.now());
  const guest = anyOf(rested);
  if (guest) sitDown(game, banquet, person, guest);
}

function eagerness(game: GameServer, { masterId }: Banquet): number {
  const host = game.players.get(masterId);
  if (!host) return BY_CHANCE;
  return host.hosting.nextInviteTs > game.now() ? CALLED : AT_PLAYERS;
}

export const banquet: Feature = {
  answers,
  begin: () => ({ hosting: { festival: 0, count: 0, nextInviteTs: 0, nextInviteFriendTs: 0 } }),
  found: () => ({ banquets: [] }),
  tellDay: tellHost,
  act(game, person) {
    const race = raceAt(game.now());
    if (!race) return;
    const open = running(game).filter(({ tableType }) => tableType === PUBLIC);
    // Those that players have filled would keep others from being laid, and many would find no seat.
    const isTheirs = (table: Banquet) =>
      isFull(table) && table.seats.some(({ userId }) => !game.population.isOne(userId));
    const ofTown = open.filter(table => game.population.isOne(table.masterId) && !isTheirs(table));
    if (ofTown.length < MOST_SHOWN) {
      // Those who have their turn one after the other bear the same names.
      const host = anyOf(game.population.all.filter(one => isAwake(game, one.playerId) && !ownTable(game, one)));
      if (host) layTable(game, race, host, PUBLIC, Math.ceil(LASTS * between(0.5, 1)));
    }
    const inviting = open.find(banquet => !isFull(banquet) && happens(eagerness(game, banquet)));
    if (inviting) visit(game, inviting, person);
  },
  /** Friends of the town come when they are asked, also to a host who goes to bed behind his last invitation. */
  pulse(game) {
    for (const table of running(game).filter(table => !isFull(table))) {
      const { masterId, seats, tableId } = table;
      const isOnHisWay = (friend: number) =>
        game.population.isOne(friend) &&
        !seats.some(({ userId }) => userId === friend) &&
        talkOf(game, masterId, friend).some(line => line.tableId === tableId && line.sendTime + WAY <= game.now());
      const { friends = [] } = game.players.look(masterId) ?? {};
      for (const friend of friends.filter(isOnHisWay)) visit(game, table, game.find(friend)!);
    }
  },
};
