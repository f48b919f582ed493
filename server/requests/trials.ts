/*
 * Lets a player fight trials of several bosses and collect rewards for them. An attack spends a
 * challenge, is fought out at once, and moves the marks for score, highest boss felled and newest
 * trial open. The two reward handlers follow those marks with counters of their own, one step per
 * request, so no reward is skipped or given twice. Fresh data goes out through tell, which the
 * handlers leave to session.afterwards.
 */
import { systemOpenId } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import type { smBussinessBoss } from '../../src/net/records';
import { mostChallenges, regainChallenges, trialFight } from '../../src/player/trials';
import type { Answers, Feature } from '../feature';
import { announce, townNews } from '../news';
import type { Filled } from '../player';
import { count, demandOpened } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { tellOwn } from '../state';
import { formulas } from '../world';

type Trials = Filled<smBussinessBoss>;

declare module '../player' {
  interface Player extends Trials {}
}

const answers: Answers = {
  M_ID_CONSORTIUM_BOSS_ATK(session, { id }) {
    const { game, player } = session;
    demandOpened(player, systemOpenId.SYSTEM_CONSORTIUM_BOSS);
    const trial = reg.db.BusinessBossDB[id];
    demand(trial && id <= player.bussinessBossUnlockId, refusals.notOpen);
    const mostToday = Number(reg.db.BUSSINESS_BOSS_DAY_CHALLENGE_TIME);
    demand(player.bussinessBossTodayChallengeTimes < mostToday, refusals.usedUpToday);
    // Brings the stock up to date before it is judged; otherwise an attack could be refused
    // although challenges have come back since.
    regainChallenges(player, game.now());
    demand(player.bussinessBossRemainChallengeTimes > 0, refusals.noFightsLeft);
    // With a full stock nothing was being regained, so the wait for the next challenge starts with
    // this one. Below the full stock the running wait must go on.
    if (player.bussinessBossRemainChallengeTimes === mostChallenges()) player.bussinessBossLastRecoverTime = game.now();
    player.bussinessBossRemainChallengeTimes--;
    player.bussinessBossTodayChallengeTimes++;

    const { felled, bosses } = trialFight(formulas(player), trial);
    player.bussinessBossScore += felled * trial.currencyBase;
    // With none felled the index is -1, which finds no boss and counts as 0; the maximum keeps a
    // weaker fight from lowering the mark.
    player.bussinessBossFirstKillId = Math.max(player.bussinessBossFirstKillId, bosses[felled - 1]?.index ?? 0);
    // Only the newest trial opens another: with 3 open, beating all of 3 opens 4, while beating 2
    // again changes nothing.
    if (felled === bosses.length && id === player.bussinessBossUnlockId) {
      player.bussinessBossUnlockId++;
      announce(game, player, townNews.TRIAL, trial.name);
    }
    count(session, 'trialFights');
    session.afterwards(() => tell(session));
    return {};
  },

  /** One boss after another. */
  M_ID_CONSORTIUM_BOSS_REWARD(session) {
    const { player } = session;
    const next = player.bussinessBossRewardId + 1;
    demand(next <= player.bussinessBossFirstKillId, refusals.notDone);
    const bosses = Object.values(reg.db.BusinessBossDB).flatMap(trial => Object.values(trial.static ?? {}));
    player.bussinessBossRewardId = next;
    earn(session, bosses.find(({ index }) => index === next)!.reward);
    session.afterwards(() => tell(session));
    return {};
  },

  M_ID_CONSORTIUM_BOSS_PASS_REWARD(session) {
    const { player } = session;
    const next = player.bussinessBossPassRewardId + 1;
    // The newest open trial isn't beaten yet, hence the strict comparison: with 4 open, the
    // rewards of trials up to 3 can be had.
    demand(next < player.bussinessBossUnlockId, refusals.notDone);
    player.bussinessBossPassRewardId = next;
    earn(session, reg.db.BusinessBossDB[next]!.passPrize);
    session.afterwards(() => tell(session));
    return {};
  },
};

function tell(session: Session): void {
  regainChallenges(session.player, session.game.now());
  tellOwn(session, 'M_ID_CONSORTIUM_BOSS_DATA');
}

const begin = (now: number): Trials => ({
  bussinessBossUnlockId: Number(reg.db.BUSSINESS_BOSS_DEFAULE_OPEN_ID),
  bussinessBossRemainChallengeTimes: mostChallenges(),
  bussinessBossTodayChallengeTimes: 0,
  bussinessBossScore: 0,
  bussinessBossLastRecoverTime: now,
  bussinessBossRewardId: 0,
  bussinessBossFirstKillId: 0,
  bussinessBossPassRewardId: 0,
});

export const trials: Feature = {
  answers,
  begin,
  tellDay: tell,
  dawn(player) {
    // Leaves the stock of challenges alone, which refills by the clock.
    player.bussinessBossTodayChallengeTimes = 0;
  },
};
