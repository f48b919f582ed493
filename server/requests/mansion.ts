import { prize } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import { TAPS_A_SECOND } from '../../src/player/buildings';
import { newOffer, tellOffer, viewOffer } from '../butler';
import { tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import { count } from '../progress';
import { earn, pay } from '../purse';
import { demand, refusals } from '../refusals';

/** Taps are sent every second; a slow line may hold up so many seconds of them, a long absence earns none. */
const LONGEST_DELAY = 10;
const MOST_CARDS = 3;

const answers: Answers = {
  /** The client's own sum counts for nothing. */
  M_ID_RECEV_GOLD(session, { recevNum }) {
    const { player, game } = session;
    const now = game.now();
    // A time to come is left from a clock that was wrong.
    const since = Math.min(Math.max(player.tapTime, now - LONGEST_DELAY), now + 1);
    const possible = Math.round(TAPS_A_SECOND * (now + 1 - since));
    const taps = Math.min(Math.max(0, recevNum), possible);
    player.tapTime = since + taps / TAPS_A_SECOND;
    count(session, 'taps', taps);
    earn(session, prize({ gold: taps * (reg.db.MansionUpdateDB[player.mansionLevel]?.addGoldSpeed ?? 0) }));
    return {};
  },

  M_ID_HOUSE_LEVEL_UP(session) {
    const { player } = session;
    const row = reg.db.MansionUpdateDB[player.mansionLevel];
    demand(row && reg.db.MansionUpdateDB[player.mansionLevel + 1], refusals.mansionTop);
    pay(session, row.consume);
    player.mansionLevel++;
    tellGoldSpeed(session);
    return { mansionLevel: player.mansionLevel };
  },

  M_ID_VIEW_NEW_RANDOMGIFT: viewOffer,

  /** The rumour cards that were made since the last visit. */
  M_ID_GET_RUMOR_CARD(session) {
    const { player, game } = session;
    const made = Math.floor((game.now() - player.lastGetRumorCardTime) / Number(reg.db.RUMOR_CARD_PRODUCTION_TIME));
    const cards = Math.min(made, MOST_CARDS);
    demand(cards > 0, refusals.notNow);
    player.lastGetRumorCardTime = game.now();
    earn(session, prize({ rumourCard: cards }));
    return { count: cards, lastGetRumorCardTime: player.lastGetRumorCardTime };
  },
};

export const mansion: Feature = {
  answers,
  begin: () => ({ offer: { status: 0, showEndTs: 0, shopId: 0 } }),
  dawn: newOffer,
  tellDay: tellOffer,
};
