import type { talkTemp } from '../src/net/records';
import { MOST_OF_ONE } from '../src/player/chat';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import type { Reply } from './protocol';
import type { Store } from './store/Store';
import { badgeOf } from './titles';

declare module './player' {
  interface Player {
    /** Friends whose lines he has not read. */
    unread: number[];
    /** Made-up friends who are thinking about what he wrote, and when they are done. */
    thinking: { playerId: number; time: number }[];
  }
}

/** What the town, or the members of a union, read: lines and notices. */
export type Line = Reply<'M_ID_SYNC_WORLD_TALK'>;
/** What one friend writes to another. */
export type Talk = talkTemp;

/** How a line names its writer. */
export const speaker = (player: Player) => ({
  sendId: player.playerId,
  sendName: player.playerName,
  ...badgeOf(player),
  ranks: String(player.identityId),
  vipLevel: player.vipLevel,
});

/** What goes into the gaps of a notice's sentence. "|" keeps them apart, so a name must bring none. */
export const gaps = (...values: (string | number)[]): string =>
  values.map(value => String(value).replaceAll('|', '｜')).join('|');

/** Lets go of the oldest lines of a kind: what many say must not make anybody forget what he was told. */
export function keepLatest(lines: Line[], most: number, isOfKind: (line: Line) => boolean): void {
  for (const old of lines.filter(isOfKind).slice(0, -most)) lines.splice(lines.indexOf(old), 1);
}

export const keepOthers = (lines: Line[], { sendId, type }: Line): void =>
  keepLatest(lines, MOST_OF_ONE, line => line.sendId === sendId && line.type === type);

/** As many as a client keeps. */
const MOST_LINES = 10;

/** The latest lines of two players are a record of their own: that of all would be written anew with each line. */
const KIND = 'talk/';
const between = (one: number, other: number) => KIND + [one, other].sort((a, b) => a - b).join('_');

export const talkOf = ({ store }: GameServer, one: number, other: number): Talk[] =>
  (store.look(between(one, other)) as Talk[] | undefined) ?? [];

/** Whoever is lost leaves his number to somebody else, who must not read what was said before. */
export const forgetTalks = (store: Store, isLost: (playerId: number) => boolean): void =>
  store.forget(store.keys(KIND).filter(key => key.slice(KIND.length).split('_').map(Number).some(isLost)));

/** Those of a union's members likewise. */
const AMONG = 'unionTalk/';
const MOST_AMONG = 50;

export const linesAmong = ({ store }: GameServer, unionId: number): Line[] =>
  (store.get(AMONG + unionId) as Line[] | undefined) ?? [];

export function keepAmong(game: GameServer, unionId: number, line: Line): void {
  const lines = [...linesAmong(game, unionId), line];
  keepOthers(lines, line);
  game.store.set(AMONG + unionId, lines.slice(-MOST_AMONG));
}

/** With their union: the next one may be given its number within the same second. */
export const forgetAmong = ({ store }: GameServer, unionId: number): void => store.forget([AMONG + unionId]);

/** Where they stood together once. Two players were parted by ":". */
const FORMER = { 'commons/talks': KIND, 'commons/unionLines': AMONG };

export function partTalks(store: Store): void {
  for (const [former, kind] of Object.entries(FORMER)) {
    const talks = store.get(former);
    if (!talks) continue;
    for (const [who, lines] of Object.entries(talks)) store.set(kind + who.replace(':', '_'), lines);
    store.save();
    store.forget([former]);
  }
}

/** Keeps a private line, and takes it to whom it is for. */
export function deliverTalk(game: GameServer, receiver: Player, talk: Talk): void {
  const { sendId, receiveId } = talk;
  game.store.set(between(sendId, receiveId), [...talkOf(game, sendId, receiveId), talk].slice(-MOST_LINES));
  if (!receiver.unread.includes(sendId)) receiver.unread.push(sendId);
  game.online(receiveId)?.push('M_ID_SYN_TALK', { talk });
}

export const lineTo = (sender: Player, receiveId: number, content: string, now: number): Talk => ({
  sendId: sender.playerId,
  sendName: sender.playerName,
  content,
  sendTime: now,
  headUrl: sender.headUrl,
  receiveId,
  ranks: String(sender.identityId),
  vipLevel: sender.vipLevel,
  type: 0,
  tableId: null,
});
