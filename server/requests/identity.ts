/*
 * Pays a player the reward of his rank and lifts him to the next one. Both requests hang on
 * `identityGetRewardTime`: taking the reward moves it on, and a promotion demands that it has
 * moved, then sets it back to 0. The made-up people skip the requests and get their rank in their
 * own turns.
 */
import { reg } from '../../src/core/registry';
import { takenAt } from '../day';
import type { Answers, Feature } from '../feature';
import { announcePromotion } from '../news';
import { identityOf } from '../people/Population';
import type { Player } from '../player';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import { formulas } from '../world';
import { showAnew } from './profile';

const isRewardDue = ({ identityGetRewardTime }: Player, now: number) =>
  identityGetRewardTime <= reg.time.getCurZeroTime(now);

const answers: Answers = {
  /** Once a day, and once more after each promotion. */
  M_ID_IDENTITY_GET_REWARD(session) {
    const { player, game } = session;
    demand(isRewardDue(player, game.now()), refusals.alreadyTaken);
    player.identityGetRewardTime = takenAt(game.now());
    earn(session, reg.db.StatusDB[player.identityId]!.reward);
    return { identityGetRewardTime: player.identityGetRewardTime };
  },

  M_ID_UPDATE_IDENTITY(session) {
    const { player, game } = session;
    const { StatusDB } = reg.db;
    const next = StatusDB[player.identityId + 1];
    const speed = formulas(player).getNotAddBeiCardGoldSpeed();
    demand(next && reg.arith.isBigSame(speed, StatusDB[player.identityId]!.goldSpeed), refusals.notDone);
    // The reward of the old rank must be taken first: the next line changes the rank, and a reward
    // still due would then be paid only for the new one.
    demand(!isRewardDue(player, game.now()), refusals.notDone);
    Object.assign(player, { identityId: next.ID, identityGetRewardTime: 0 });
    showAnew(game, player);
    announcePromotion(game, player);
    if (next.unlockTalent) earn(session, `${next.unlockTalent}=1`);
    return { identityId: next.ID };
  },
};

export const identity: Feature = {
  answers,
  /** Made-up people rise by themselves. */
  act(game, person) {
    // A rank that comes out equal or lower changes nothing, so nobody sinks or is announced twice.
    const identityId = identityOf(person);
    if (identityId <= person.identityId) return;
    person.identityId = identityId;
    showAnew(game, person);
    announcePromotion(game, person);
  },
};
