import { prize } from '../assets/tables/ids';
import { unionPositionType, unionPosts, unionReason } from '../src/core/enums/rivals';
import { html2Escape } from '../src/core/markup';
import { unionTitle } from '../src/core/names';
import type { UnionJoinTemp } from '../src/net/records';
import { unionLevel } from '../src/player/union';
import { arriveTired, forgetBlows, tellDungeon } from './dungeon';
import { tellFriends } from './friends';
import type { GameServer } from './GameServer';
import { showInHalls } from './halls';
import { sendLetter, write } from './letters';
import type { Player } from './player';
import { change, earn } from './purse';
import { demand, refusals } from './refusals';
import type { Session } from './Session';
import { forgetAmong, linesAmong } from './talks';
import { titlePlace } from './titles';
import { noteReached } from './unionDrives';
import { firstPresent, membersOf, news, presentOf, report, tellUnion, type Union, unionOf } from './unions';
import { desert, tellUnionWar } from './unionWars';

/* How people come into a union, and how they go. */

declare module './player' {
  interface Player {
    /** How he has found his union, as long as it is not certain that he saw it happen; or empty. */
    welcome: string;
    /** When he came into his union. */
    joinTime: number;
    /** The union that threw him out, if he lost his last one so. */
    expelledFrom?: number;
  }
}

const { MASTER, DEPUTY_MASTER, CUSTOM } = unionPositionType;

export const hasRoom = (game: GameServer, union: Union, members = membersOf(game, union), places = 1) =>
  members.length + places <= unionLevel(union.experience).MaxPeopleNum;

/** Whoever decides for the union, and is told who wants to join it. */
export const isLeader = ({ member }: Player): boolean => member.position <= DEPUTY_MASTER;

const requestOf = (person: Player, exist: boolean): UnionJoinTemp => ({
  userId: person.playerId,
  nickName: person.playerName,
  headUrl: person.headUrl,
  goldSpeed: person.goldSpeed,
  titleId: person.identityId,
  titleName: titlePlace(person),
  exist,
});

function tellRequest(game: GameServer, union: Union, person: Player, exist: boolean): void {
  const leaders = presentOf(game, union).filter(({ player }) => isLeader(player));
  game.broadcast('M_ID_SYNC_JOIN', { list: [requestOf(person, exist)] }, leaders);
}

/** All of them, to whoever may answer them now; an empty list to whoever may not any more. */
export function tellRequests(game: GameServer, person: Player): void {
  const union = isLeader(person) ? unionOf(game, person) : undefined;
  const asking = union?.requests.flatMap(({ playerId }) => game.look(playerId) ?? []) ?? [];
  game.online(person.playerId)?.push('M_ID_UNION_JOIN_LIST', { list: asking.map(other => requestOf(other, true)) });
}

export function apply(game: GameServer, person: Player, union: Union): void {
  if (union.requests.some(({ playerId }) => playerId === person.playerId)) return;
  union.requests.push({ playerId: person.playerId, time: game.now() });
  tellRequest(game, union, person, true);
}

function withdraw(game: GameServer, person: Player, union: Union): void {
  union.requests = union.requests.filter(({ playerId }) => playerId !== person.playerId);
  tellRequest(game, union, person, false);
}

/** Members hear of all newcomers at once: each time they are told the whole union, and fifty may have asked. */
export function answer(game: GameServer, union: Union, playerIds: number[], isAgree: boolean): void {
  const newcomers: number[] = [];
  let isFull = false;
  for (const playerId of playerIds) {
    isFull = isAgree && !hasRoom(game, union);
    if (isFull) break;
    const person = game.find(playerId);
    if (!person) union.requests = union.requests.filter(request => request.playerId !== playerId);
    else if (!isAgree) {
      withdraw(game, person, union);
      turnAway(game, person, union, '这次没有同意您的申请');
    } else {
      admit(game, person, union);
      newcomers.push(playerId);
    }
  }
  if (newcomers.length) tellUnion(game, union, newcomers);
  for (const session of newcomers.flatMap(id => game.online(id) ?? [])) {
    rememberUntilHeard(session, nameOf(union) + WELCOME);
  }
  demand(!isFull, refusals.unionFull);
}

/** He was told to wait for the master. */
function turnAway(game: GameServer, person: Player, union: Union, why: string): void {
  const content = `${nameOf(union)}${why}。商会榜单上还有很多空椅子。`;
  sendLetter(game, person, { title: '申请未通过', content });
}

/** Nobody can answer any more. */
export function turnAllAway(game: GameServer, union: Union, why = '已经解散'): void {
  for (const { playerId } of union.requests) {
    const person = game.find(playerId);
    if (person) turnAway(game, person, union, `${why}，您的申请不用再等了`);
  }
  union.requests = [];
}

/** Once nobody belongs to it any more. */
export function endUnion(game: GameServer, union: Union): void {
  delete game.commons.unions[union.unionId];
  forgetAmong(game, union.unionId);
  forgetBlows(game, union.unionId);
  turnAllAway(game, union);
}

/** What has become of his membership, for whoever comes back to it. Those who are here see it happen. */
function leaveWord(game: GameServer, person: Player, title: string, content: string, diamonds = 0): void {
  if (game.online(person.playerId)) return;
  sendLetter(game, person, { title, content, prize: diamonds ? prize({ diamonds }) : '' });
}

const nameOf = ({ unionName }: Union) => `“${html2Escape(unionTitle(unionName))}”`;

/** He bears the name of another union now, or of none. Of whoever is here himself his friends hear within a second. */
export function setUnionName(game: GameServer, person: Player, unionName: string): void {
  person.unionName = unionName;
  showInHalls(game, person);
  if (!game.online(person.playerId)) tellFriends(game, person);
}

/** He belongs to the union now, and waits for no other. The first time in his life he gets a present. */
export function admit(game: GameServer, person: Player, union: Union, position = CUSTOM): void {
  const session = game.online(person.playerId);
  const diamonds = firstPresent(person);
  for (const other of Object.values(game.commons.unions)) {
    if (other.requests.some(({ playerId }) => playerId === person.playerId)) withdraw(game, person, other);
  }
  setUnionName(game, person, union.unionName);
  Object.assign(person.member, { unionId: union.unionId, position });
  person.joinTime = game.now();
  union.banished = union.banished?.filter(id => id !== person.playerId);
  arriveTired(game, person);
  if (session) {
    earn(session, prize({ diamonds }));
    tellUnionWar(session);
    tellDungeon(session);
    // What its members have said lately, as he would read it after his next login.
    session.push('M_ID_INIT_WORLD_TALK_LIST', { list: linesAmong(game, union.unionId) });
  } else if (game.population.isOne(person.playerId)) person.diamond += diamonds;
  else leaveWord(game, person, WELCOME_TITLE, nameOf(union) + WELCOME, diamonds);
  report(game, union, news.JOINED, person.playerName);
}

export function release(game: GameServer, person: Player): void {
  noteReached(game, person);
  setUnionName(game, person, '');
  person.expelledFrom = 0;
  Object.assign(person.member, { unionId: 0, position: CUSTOM, quitTime: game.now() });
}

/** By the reasons for which somebody may lose his union without a deed of his own. */
const FAREWELLS: Record<number, string> = {
  [unionReason.EXPELLED]: '把您请了出去。商会榜单上还有很多空椅子。',
  [unionReason.DISSOLVED]: '已经解散，个人贡献还剩一半。商会榜单上还有很多空椅子。',
};

const WELCOME = '同意了您的申请，椅子已经擦好。';
const WELCOME_TITLE = '加入商会';

export function sayGoodbye(game: GameServer, person: Player, union: Union, type: number): void {
  const session = game.online(person.playerId);
  const farewell = FAREWELLS[type];
  if (session) {
    tellRequests(game, person);
    session.push('M_ID_UNION_ALL', { type });
    change(session, { contribution: session.player.contribution });
    tellUnionWar(session);
  }
  // Whoever is here is told for two seconds, and the game runs by itself while he does something else.
  const isOwnDeed = person.playerId === union.ownerId;
  if (farewell && !isOwnDeed) sendLetter(game, person, { title: '离开商会', content: nameOf(union) + farewell });
}

/** Phones hold a page that nobody looks at, and often end it: its line seems to live, and the news are lost with it. */
function rememberUntilHeard(session: Session, welcome: string): void {
  const { game, player } = session;
  player.welcome = welcome;
  session.whenHeard(() => {
    player.welcome = '';
    game.players.keep(player);
  });
}

/** After a broken line: he has a union, and nobody told him. Whoever comes in is told of all his letters next. */
export function repeatUnheard({ game, player }: Session): void {
  if (player.welcome) write(player, { title: WELCOME_TITLE, content: player.welcome }, game.now());
  player.welcome = '';
}

export function quit(game: GameServer, person: Player, union: Union): void {
  person.contribution = Math.floor(person.contribution / 2);
  release(game, person);
  desert(game, union, person.playerId);
  report(game, union, news.LEFT, person.playerName);
  tellUnion(game, union);
}

export function expel(game: GameServer, union: Union, member: Player): void {
  release(game, member);
  member.expelledFrom = union.unionId;
  // Let in again he would take the lead from whoever let him in.
  if (union.awaited === member.playerId) union.awaited = 0;
  desert(game, union, member.playerId);
  sayGoodbye(game, member, union, unionReason.EXPELLED);
  report(game, union, news.EXPELLED, member.playerName);
  tellUnion(game, union);
}

/** Nobody leads a union who never comes. */
export function succeed(game: GameServer, union: Union, heir: Player): void {
  const former = game.find(union.ownerId);
  handOver(game, union, heir);
  if (former) tellReplaced(game, union, former, heir, MASTER);
}

/** After a week somebody else has his post. */
export function tellReplaced(game: GameServer, union: Union, former: Player, heir: Player, post: number): void {
  const name = unionPosts[post]!;
  const content = `您超过7天没有登录，${nameOf(union)}的${name}换成了${html2Escape(heir.playerName)}。`;
  leaveWord(game, former, `${name}换人`, content);
}

export function handOver(game: GameServer, union: Union, heir: Player): void {
  const former = game.find(union.ownerId);
  if (former) former.member.position = CUSTOM;
  heir.member.position = MASTER;
  union.ownerId = heir.playerId;
  // Whoever looks for the master would reach the former one.
  union.weiXin = '';
  for (const person of former ? [former, heir] : [heir]) tellRequests(game, person);
  const content = `${nameOf(union)}现在由您当会长，椅子已经搬到了最前面。`;
  sendLetter(game, heir, { title: '会长换人', content });
  report(game, union, news.HANDED_OVER, heir.playerName);
}
