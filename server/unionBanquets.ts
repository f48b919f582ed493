import { prize } from '../assets/tables/ids';
import { banquetTiers } from '../src/player/banquetThanks';
import type { GameServer } from './GameServer';
import { sendLetter } from './letters';
import { credit, levelOf, type Union } from './unions';

declare module './unions' {
  interface Union {
    /** The last one, and who came. Its guests have been thanked when `isOver`. */
    banquet?: { openTime: number; guests: number[]; isOver: boolean };
  }
}

/** Thanks the guests, once: when its time is up, or when the union ends before. */
export function endBanquet(game: GameServer, union: Union): void {
  const { banquet } = union;
  if (!banquet || banquet.isOver) return;
  banquet.isOver = true;
  const { guests } = banquet;
  const { contribution } = banquetTiers(levelOf(game, union)).findLast(({ from }) => guests.length >= from)!;
  const thanks = prize({ contribution });
  for (const playerId of guests) {
    const guest = game.find(playerId);
    if (guest && game.population.isOne(playerId)) credit(game, guest, thanks);
    else if (guest) {
      const content = `这顿来了${guests.length}位，锅底都刮干净了。`;
      sendLetter(game, guest, { title: '家宴奖励', content, prize: thanks });
    }
  }
}
