/*
 * Lets a player pay homage once a day to the first champion of a hall, and gives him diamonds for
 * it. The demands come before he is marked and paid, so a refused request costs him nothing. After
 * that the champion's popularity rises and is copied into the halls. The flag hasWorship links the
 * parts: set by the request, told to the client, cleared at dawn.
 */
import { prize } from '../../assets/tables/ids';
import { systemOpenId } from '../../src/core/enums/home';
import { fameType, rankType } from '../../src/core/enums/social';
import type { Answers, Feature } from '../feature';
import { championsFor, showLatest, tellHalls } from '../halls';
import { count, demandOpened } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { titlePlace } from '../titles';

const DIAMONDS = 20;

const answers: Answers = {
  /** Once a day: to a champion, or at an empty hall to nobody. */
  M_ID_WORSHIP_FAME(session, { fameType: kind, playerId }) {
    const { game, player } = session;
    demandOpened(player, systemOpenId.SYSTEM_FAME_HALL);
    demand(!player.hasWorship, refusals.usedUpToday, tellWorship);
    const champions = championsFor(session, kind);
    const champion = game.find(playerId);
    // Only the first of the hall can be named: with champions 7 and 9 the id 9 is refused. An id
    // of 0 passes only while the hall is empty.
    demand(playerId ? champions[0]?.playerId === playerId && champion : !champions.length, refusals.notNow);
    player.hasWorship = true;
    earn(session, prize({ diamonds: DIAMONDS }));
    tellWorship(session);
    count(session, 'homages');
    if (!champion) return { gold: DIAMONDS };
    const likeValue = ++champion.popularity;
    // Hall entries hold their own copy of the number, and he may stand in several halls.
    for (const entry of Object.values(game.commons.halls).flat()) {
      if (entry.playerId === playerId) entry.likeValue = likeValue;
    }
    const { playerName: nickname, identityId: titleId, headUrl } = champion;
    return { gold: DIAMONDS, likeValue, nickname, titleId, titleName: titlePlace(champion), headUrl };
  },
};

function tellWorship(session: Session): void {
  const value = String(Number(session.player.hasWorship));
  session.push('M_ID_ATTRIUTE_ARR', { attrs: [{ key: fameType.FAME_TYPE_60, value }] });
}

export const fame: Feature = {
  answers,
  begin: () => ({ popularity: 0, hasWorship: false }),
  found: () => ({ halls: {} }),
  greet: tellHalls,
  pulse: showLatest,
  dawn(player) {
    player.hasWorship = false;
  },
  tellDay: tellWorship,
  board: type => (type === rankType.FAME_HALL ? player => player.popularity : undefined),
};
