import { wishType } from '../../src/core/enums/social';
import type { playerSimpleTemp } from '../../src/net/records';
import { MOST_APPLYS, MOST_FRIENDS } from '../../src/player/friends';
import type { Answers, Feature } from '../feature';
import { befriend, friendOf, isAwake, part, tellBoth, tellFriends } from '../friends';
import type { GameServer } from '../GameServer';
import { anyOf, happens, shuffled } from '../people/whims';
import type { Player } from '../player';
import { count } from '../progress';
import { change } from '../purse';
import { demand, Refusal, refusals } from '../refusals';
import type { Session } from '../Session';
import { sendOtherData } from '../state';
import { badgeOf } from '../titles';
import { tellUnion, unionOf } from '../unions';
import { calmDown, passBy, wish, wishesFor } from '../wishes';

declare module '../player' {
  interface Player {
    /** Who wants to be his friend, the latest first. */
    applies: number[];
    /** Whom he has refused today, once for each time. */
    declined: number[];
    /** Who was recommended to him last. */
    recommended: number[];
  }
}

/** How many friends may be given a like in a day. */
const LIKES = 5;
const RECOMMENDED = 8;
/** The longest page of a search. */
const PAGE = 20;
/** Of the turns of the made-up people, so many bring a request; and nobody is asked by more at once. */
const [SHY, ENOUGH] = [400, 5];
/** How likely a friend comes by in one of his turns: nobody does so each hour on the minute. */
const COMES = 1 / 4;

/** What friends see of somebody who is online. Whoever was away for a moment only comes back with another session. */
interface Look {
  session: Session;
  face: string;
}

/** By the ids of the players. */
const looks = new WeakMap<GameServer, Map<number, Look>>();

const isSame = (one?: Look, other?: Look) => one?.session === other?.session && one?.face === other?.face;

const faceOf = ({ playerName, headUrl, city, identityId, unionName }: Player) =>
  [playerName, headUrl, city, identityId, unionName].join('\n');

const answers: Answers = {
  M_ID_ADD_FRIEND({ game, player }, { playerId }) {
    askFor(game, player, playerId);
    return {};
  },

  M_ID_ADD_ALL_RECOMMEND({ game, player }) {
    const free = player.recommended.filter(id => isUnasked(game, player, game.find(id)));
    const playerIds: number[] = [];
    for (const id of free) {
      // Those of the town are his friends at once.
      if (player.friends.length >= MOST_FRIENDS) throw new Refusal(refusals.friendsFull, { playerIds });
      askFor(game, player, id);
      playerIds.push(id);
    }
    if (free.length < player.recommended.length) throw new Refusal(refusals.someAreFriends, { playerIds });
    return { playerIds };
  },

  M_ID_APPLY_DEAL({ game, player }, { playerId, isAgree }) {
    const asker = game.find(playerId);
    demand(asker && player.applies.includes(playerId), refusals.notAsked);
    if (isAgree) unite(game, player, asker);
    else {
      player.applies = player.applies.filter(id => id !== playerId);
      player.declined.push(playerId);
    }
    return {};
  },

  M_ID_DEL_FRIEND({ game, player }, { playerId }) {
    const person = game.find(playerId);
    demand(person && player.friends.includes(playerId), refusals.notFriends);
    part(player, person);
    tellBoth(game, player, person, false);
    return {};
  },

  M_ID_GET_ONLINE: ({ game, player }) => ({ playerIds: player.friends.filter(id => isAwake(game, id)) }),
  M_ID_GET_APPLY_ONLINE: ({ game, player }) => ({ playerIds: player.applies.filter(id => isAwake(game, id)) }),

  M_ID_GET_RECOMMENT_LIST: session => ({ players: recommend(session) }),
  M_ID_RECOMMENT_CHANGE: session => ({ players: recommend(session) }),

  M_ID_SEARCH_PLAYER({ game, player }, { searchStr, row, page }) {
    // Whoever was told a name doesn't know where it has capitals.
    const sought = searchStr.toLowerCase();
    const isMeant = ({ playerName, playerId }: Player) =>
      playerName !== '' && (playerName.toLowerCase().includes(sought) || String(playerId) === searchStr);
    const found = searchStr ? [...game.players.all, ...game.population.all].filter(isMeant) : [];
    // Whoever is called just that: in an old town hundreds may have his name in theirs.
    const isCalledSo = ({ playerName }: Player) => Number(playerName.toLowerCase() === sought);
    found.sort((a, b) => isCalledSo(b) - isCalledSo(a));
    const size = Math.min(PAGE, Math.max(1, row));
    const first = Math.max(0, page) * size;
    return { players: found.slice(first, first + size).map(person => introduce(game, person, player)) };
  },

  M_ID_DIANZAN(session, { playerId }) {
    const { player } = session;
    demand(player.friends.includes(playerId), refusals.notFriends);
    demand(player.likeTimes > 0, refusals.usedUpToday, sendOtherData);
    wish(session, playerId, wishType.LIKE);
    change(session, { likeTimes: player.likeTimes - 1 });
    count(session, 'likes');
    return {};
  },
};

const canAsk = (game: GameServer, player: Player, person?: Player): person is Player =>
  person !== undefined && person !== player && !player.friends.includes(person.playerId) && hasRoom(game, person);

const isUnasked = (game: GameServer, player: Player, person?: Player): boolean =>
  canAsk(game, player, person) && !hasAsked(player, person) && !person.declined.includes(player.playerId);

/** Whoever is refused may ask again, since fingers slip; with the second time his answer stands until tomorrow. */
const hasAsked = ({ playerId }: Player, { applies, declined }: Player): boolean =>
  applies.includes(playerId) || declined.filter(id => id === playerId).length > 1;

/** The made-up people have it for everybody: those who don't play any more would leave newcomers without a friend. */
const hasRoom = (game: GameServer, { friends, playerId }: Player): boolean =>
  friends.length < MOST_FRIENDS || game.population.isOne(playerId);

/** The made-up people are glad about everybody; others decide for themselves. */
function askFor(game: GameServer, player: Player, playerId: number): void {
  const person = game.find(playerId);
  demand(person && person !== player, refusals.noSuchPlayer);
  demand(!player.friends.includes(playerId), refusals.alreadyFriends);
  demand(player.friends.length < MOST_FRIENDS, refusals.friendsFull);
  if (game.population.isOne(playerId) || player.applies.includes(playerId)) unite(game, player, person);
  else {
    demand(!hasAsked(player, person), refusals.alreadyAsked);
    knock(game, player, person);
  }
}

function knock(game: GameServer, asker: Player, person: Player): void {
  person.applies = [asker.playerId, ...person.applies].slice(0, MOST_APPLYS);
  game.online(person.playerId)?.push('M_ID_SYNC_APPLY', { player: friendOf(game, asker, person) });
}

/** Whoever has no room yet keeps the request. */
function unite(game: GameServer, player: Player, other: Player): void {
  if (!player.friends.includes(other.playerId)) {
    demand(player.friends.length < MOST_FRIENDS, refusals.friendsFull);
    demand(hasRoom(game, other), refusals.theirFriendsFull);
    befriend(player, other);
  }
  player.applies = player.applies.filter(id => id !== other.playerId);
  other.applies = other.applies.filter(id => id !== player.playerId);
  tellBoth(game, player, other);
}

/** Whoever is here now, others each time when hundreds are, and as many of the town, who don't let him wait for an answer. */
function recommend({ game, player }: Session): playerSimpleTemp[] {
  // Where many are online and take their time, he would see nobody but whom he has asked already.
  const unasked = (people: Player[]) => shuffled(people).filter(person => isUnasked(game, player, person));
  const here = unasked(game.present.map(session => session.player));
  const chosen = [...here.slice(0, RECOMMENDED / 2), ...unasked(game.population.all)].slice(0, RECOMMENDED);
  player.recommended = chosen.map(({ playerId }) => playerId);
  return chosen.map(person => introduce(game, person, player));
}

const introduce = (game: GameServer, person: Player, viewer: Player): playerSimpleTemp => ({
  playerId: person.playerId,
  playerName: person.playerName,
  ...badgeOf(person),
  isOnline: isAwake(game, person.playerId),
  isZaned: null,
  pos: null,
  isApplyed: hasAsked(viewer, person) || viewer.friends.includes(person.playerId),
  npcType: null,
});

/** Now and then one of the town wants to know somebody who is there. */
function makeFriends(game: GameServer, person: Player): void {
  if (!happens(1 / SHY)) return;
  const strangers = game.players.all.filter(
    player => game.online(player.playerId) && canAsk(game, person, player) && player.applies.length < ENOUGH,
  );
  const stranger = anyOf(strangers);
  const player = stranger && game.players.get(stranger.playerId);
  if (player && isUnasked(game, person, player)) knock(game, person, player);
}

export const friends: Feature = {
  answers,
  begin: now => ({ applies: [], declined: [], recommended: [], wishes: [], heartTime: now }),
  /** Whoever is said to have been away for hours is not at the door. */
  act(game, person) {
    if (!isAwake(game, person.playerId)) return;
    if (happens(COMES)) passBy(game, person);
    makeFriends(game, person);
  },
  dawn(player) {
    player.likeTimes = Math.max(player.likeTimes, LIKES);
    player.declined = [];
  },
  tick: calmDown,
  /** Whoever comes, goes, or has a new name, face, home or rank is news for his friends; what is new about him, for his union. */
  pulse(game) {
    const now = new Map(
      game.present.map(session => [session.player.playerId, { session, face: faceOf(session.player) }]),
    );
    const before = looks.get(game) ?? new Map<number, Look>();
    looks.set(game, now);
    for (const id of new Set([...before.keys(), ...now.keys()])) {
      const player = !isSame(before.get(id), now.get(id)) && game.find(id);
      if (player) tellFriends(game, player);
      const union = player && before.has(id) && now.has(id) && unionOf(game, player);
      if (union) tellUnion(game, union);
    }
  },
  greet(session) {
    const { game, player } = session;
    calmDown(session);
    const all = (ids: number[]) => ids.flatMap(id => game.look(id) ?? []).map(person => friendOf(game, person, player));
    session.push('M_ID_GET_FRIEND_LIST', { friends: all(player.friends) });
    session.push('M_ID_GET_APPLY_LIST', { players: all(player.applies) });
    session.push('M_ID_WISH_RUMOR_LIST', { list: wishesFor(game, player) });
  },
};
