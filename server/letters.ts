import { mailGetType, mailReadType } from '../src/core/enums/social';
import type { mailTemp } from '../src/net/records';
import { keptOf } from '../src/player/mail';
import type { GameServer } from './GameServer';
import type { Filled, Player } from './player';

declare module './player' {
  interface Player {
    letters: Filled<mailTemp>[];
    /** The number of the last one. */
    lastLetter: number;
    /** How much news people in town have written to him so far. */
    newsHeard: number;
  }
}

interface Letter {
  title: string;
  /** May hold tags: what players have written is escaped before. */
  content: string;
  /** What is enclosed. */
  prize?: string;
  /** Nobody for the town itself. */
  from?: Player;
  /** Stays on top of the others. */
  isPinned?: boolean;
  /** Server time from which on it can be read; now if it says nothing. */
  time?: number;
}

/**
 * Puts a letter into a player's mailbox, whether he is online or not; the made-up people have none. It is how rewards
 * reach whoever is away:
 *
 *     sendLetter(game, player, { title: '商战周榜奖励', content: '您是第3名！', prize: prize({ diamonds: 100 }) });
 */
export function sendLetter(game: GameServer, player: Player, letter: Letter): void {
  if (game.population.isOne(player.playerId)) return;
  const record = write(player, letter, game.now());
  // Together with the note that what it brings has been sent, or a crash would lose the one without the other.
  game.players.keep(player);
  game.online(player.playerId)?.push('M_ID_GET_MES_AND_MAIL', { mails: [record] });
}

/** The same for whoever is about to be told of all his letters. */
export function write(player: Player, letter: Letter, now: number): Filled<mailTemp> {
  const { content, from, isPinned = false, prize = '', time = now, title } = letter;
  const record: Filled<mailTemp> = {
    mesId: ++player.lastLetter,
    title,
    content,
    time,
    prizeStr: prize,
    sendPlayerId: from?.playerId ?? 0,
    sendPlayerName: from?.playerName ?? '',
    readState: mailReadType.NO_READ,
    getState: prize ? mailGetType.NO_GET : mailGetType.GETED,
    stickState: Number(isPinned),
    typeId: 0,
    pos: '',
    readTime: 0,
    operateId: 0,
  };
  player.letters = keptOf([...player.letters, record]);
  return record;
}
