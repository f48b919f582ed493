/*
 * Hands out a prize for each day signed, and boxes at steps of BOX_EVERY days. A prize is open
 * while signRewardDay differs from signCompletedDay; taking it makes them equal until the next
 * dawn.
 */
import { reg } from '../../src/core/registry';
import { findRow } from '../../src/player/tables';
import { BOX_EVERY } from '../../src/player/tasks';
import type { Answers, Feature } from '../feature';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { tellOwn } from '../state';

const answers: Answers = {
  M_ID_GET_SIGN_REWARD(session) {
    const { player } = session;
    demand(player.signRewardDay !== player.signCompletedDay, refusals.alreadyTaken);
    player.signCompletedDay = player.signRewardDay;
    const prizes = reg.db.SIGN_IN_PRIZE.split(',');
    // Days count from 1 and the prizes start over: with 7 of them, day 8 gives index 0.
    earn(session, prizes[(player.signCompletedDay - 1) % prizes.length]!);
    tell(session);
    return {};
  },

  M_ID_GET_GIFT_DAY(session) {
    const { player } = session;
    const cumulativeDays = player.signGetGiftDay + BOX_EVERY;
    const box = findRow(reg.db.SignInBoxsDB, { cumulativeDays });
    demand(box && player.signCompletedDay >= cumulativeDays, refusals.notDone);
    // One step per request: whoever is owed two boxes asks twice.
    player.signGetGiftDay = cumulativeDays;
    earn(session, box.prize);
    tell(session);
    return {};
  },
};

const tell = (session: Session) => tellOwn(session, 'M_ID_SYNC_SIGN_IN');

export const signIn: Feature = {
  answers,
  dawn(player) {
    // Counted from the last day taken, so whoever stays away skips no prize.
    player.signRewardDay = player.signCompletedDay + 1;
  },
  tellDay: tell,
};
