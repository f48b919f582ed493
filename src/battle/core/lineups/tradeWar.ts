import { refresh } from '../../../core/refresh';
import { reg } from '../../../core/registry';
import { mayTrade } from '../../../player/tradeWar';
import { type Lineup, refuse } from './Lineup';

/** One talent for the next fight of the trade war, whose own screen sends him. */
export const tradeWar = (): Lineup => ({
  maxSelect: 1,
  chosen: [],
  ordered: talents => talents.sort(reg.sort.talentTradeWarSort),
  fitness: talent => (mayTrade(talent) ? { text: '剩余次数:1', isFit: true } : { text: '次数用尽', isFit: false }),
  allows: talent => mayTrade(talent) || refuse('此人才已参与过此次贸易战争'),
  send([talentId = 0], close) {
    refresh('tradeWarBattleLay', 'setChosenTalentId', talentId);
    close();
  },
});
