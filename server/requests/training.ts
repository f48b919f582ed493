/*
 * Handles a player's training sites: talents take seats and gain experience once they are through,
 * and seats and levels can be bought. The handlers get the site from siteOf and change that record
 * in place, so what they return already shows the result. seatState tells from the game's clock
 * whether a seat is free or finished, and a seat is given back by setting talentId and learnTime
 * to 0. Checks and payment come before the writes that they guard.
 */
import { prize } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import type { TalentLearnSiteTemp } from '../../src/net/records';
import { findRow } from '../../src/player/tables';
import { nextSeatPrice, seatState } from '../../src/player/training';
import { newSeat } from '../companies';
import type { Answers, Feature } from '../feature';
import type { Player } from '../player';
import { pay } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { ownTalent } from './talents';

const MOST_SEATS = 4;

/**
 * Gives nothing past the last level, which is how an upgrade learns that there is no next one.
 */
const levelOf = (lv: number) => findRow(reg.db.InvestLevelDB, { level: lv });

/** Talents learn in the armchairs of the companies that the player has finished. */
const answers: Answers = {
  // Looks at the whole order before it writes anything, so one bad pair refuses all and leaves no
  // seat half filled.
  M_ID_TALENT_MULTI_LEARN({ game, player }, { investmentId, learnInfo }) {
    const site = siteOf(player, investmentId);
    const now = game.now();
    const taken = learnInfo.map(({ talentId, holeNumber }) => {
      const seat = site.holes.find(hole => hole.holeNumber === holeNumber);
      demand(seat && seatState(seat, now) === 'free', refusals.seatsTaken);
      const isLearning = player.sites.some(({ holes }) => holes.some(hole => hole.talentId === talentId));
      demand(!isLearning, refusals.busy);
      return { seat, ...ownTalent(player, talentId) };
    });
    // The checks above read the seats before any is written, so an order that names a seat or a
    // talent twice would pass them both times. An empty order stops at taken.length.
    const areDistinct = (values: unknown[]) => new Set(values).size === values.length;
    demand(
      taken.length && areDistinct(taken.map(({ seat }) => seat)) && areDistinct(taken.map(({ talentId }) => talentId)),
      refusals.seatsTaken,
    );
    for (const { seat, talentId } of taken) Object.assign(seat, { talentId, learnTime: now });
    return { site };
  },

  /** Everybody at the site who is through. */
  M_ID_TALENT_LEARN_REWARD(session, { investmentId }) {
    const { game, player } = session;
    const site = siteOf(player, investmentId);
    const over = site.holes.filter(seat => seatState(seat, game.now()) === 'finished');
    demand(over.length, refusals.notDone);
    // Looked up while the seats still hold their talentId, which the reset below sets to 0.
    const list = over.map(({ talentId }) => ownTalent(player, talentId));
    for (const talent of list) talent.exp = (talent.exp ?? 0) + levelOf(site.lv)!.addExperience;
    for (const seat of over) Object.assign(seat, { talentId: 0, learnTime: 0, learnTimes: seat.learnTimes + 1 });
    session.push('M_ID_SYNC_TALENT_LIST', { list });
    return { talentids: list.map(({ talentId }) => talentId), site };
  },

  M_ID_TALENT_LEARN_SITE(session, { investmentId }) {
    const site = siteOf(session.player, investmentId);
    demand(levelOf(site.lv + 1), refusals.topLevel);
    pay(session, `${reg.db.InvestCompanyDB[investmentId]!.cardsArr}=${levelOf(site.lv)!.upgrade}`);
    site.lv++;
    return { site };
  },

  M_ID_TALENT_OPEN_HOLE(session, { investmentId }) {
    const { player } = session;
    const site = siteOf(player, investmentId);
    const price = nextSeatPrice(player.sites);
    demand(price && site.totalHole < MOST_SEATS, refusals.boughtUp);
    pay(session, prize({ diamonds: price }));
    // The new seat gets the count before the raise: with two seats it is made with 2, and
    // totalHole becomes 3.
    site.holes.push(newSeat(site.totalHole++));
    return { site };
  },
};

export function siteOf(player: Player, investmentId: number): TalentLearnSiteTemp {
  const site = player.sites.find(other => other.investmentId === investmentId);
  demand(site, refusals.notOpen);
  return site;
}

const tell = (session: Session) => session.push('M_ID_SYNC_TALENT_LEARN', { siteList: session.player.sites });

export const training: Feature = {
  answers,
  tellDay: tell,
  /** The armchairs are good for so many courses a day. */
  dawn(player) {
    for (const seat of player.sites.flatMap(({ holes }) => holes)) seat.learnTimes = 0;
  },
};
