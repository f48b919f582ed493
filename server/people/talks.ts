import type { talkTemp } from '../../src/net/records';
import type { GameServer } from '../GameServer';
import type { Player } from '../player';

declare module '../commons' {
  interface Commons {
    /** The latest private lines, by the two who talk. */
    talks: Record<string, Talk[]>;
  }
}

declare module '../player' {
  interface Player {
    /** Friends whose lines he has not read. */
    unread: number[];
    /** Made-up friends who are thinking about what he wrote, and when they are done. */
    thinking: { playerId: number; time: number }[];
  }
}

export type Talk = talkTemp;

/** As many as a client keeps. */
const MOST_LINES = 10;

const between = (one: number, other: number) => [one, other].sort((a, b) => a - b).join(':');

export const talkOf = ({ commons }: GameServer, one: number, other: number): Talk[] =>
  commons.talks[between(one, other)] ?? [];

/** Keeps a private line, and takes it to whom it is for. */
export function deliverTalk(game: GameServer, receiver: Player, talk: Talk): void {
  const { sendId, receiveId } = talk;
  game.commons.talks[between(sendId, receiveId)] = [...talkOf(game, sendId, receiveId), talk].slice(-MOST_LINES);
  if (!receiver.unread.includes(sendId)) receiver.unread.push(sendId);
  game.online(receiveId)?.push('M_ID_SYN_TALK', { talk });
}

/** His friends see him as he is by now, also beside what he wrote before. */
export function showInTalks(
  { commons }: GameServer,
  { playerId, playerName: sendName, headUrl, friends }: Player,
): void {
  for (const line of friends.flatMap(id => commons.talks[between(playerId, id)] ?? [])) {
    if (line.sendId === playerId) Object.assign(line, { sendName, headUrl });
  }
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
