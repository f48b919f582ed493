import { reg } from '../../src/core/registry';
import { bookGold, tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import { count } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import { part } from '../state';
import { formulas } from '../world';

const answers: Answers = {
  /** Whoever can't pay for the whole market gets as much of it as his gold is worth. */
  M_ID_MISSION_BATTLE(session) {
    const { game, player } = session;
    const { arith } = reg;
    bookGold(player, game.now());
    const user = formulas(player);
    const stage = user.missionStatic;
    const ability = user.getAllTalentAllAttriValue();
    demand(stage && !user.isMissionPassed(stage), refusals.notNow);
    demand(ability > 0, refusals.talentFirst);
    const wave = player.missionPassId - stage.pointid;
    const cost = arith.getNumberRemoveDian(user.getCurMissionCostValue());
    const isWon = arith.isBigSame(player.gold, cost);
    const removeMoney = isWon ? cost : arith.getNumberRemoveDian(player.gold);
    if (isWon) {
      const rewards = stage.reward.split(',');
      player.missionPassId++;
      player.missionRemoveBlood = '0';
      earn(session, rewards[wave]!);
      count(session, 'fights');
      if (wave === rewards.length - 1 && stage.unlockbuilding !== '0') earn(session, stage.unlockbuilding);
    } else {
      const taken = arith.div(arith.mul(removeMoney, ability), stage.attack.split(';')[wave]);
      player.missionRemoveBlood = arith.getNumberRemoveDian(arith.add(player.missionRemoveBlood, taken));
    }
    player.gold = arith.sub(player.gold, removeMoney);
    // Behind the answer: the client lets its gold run down from what it has until then.
    session.afterwards(() => tellGoldSpeed(session));
    const { missionPassId, missionRemoveBlood } = player;
    return { missionPassId, missionRemoveBlood, removeMoney };
  },
};

export const stages: Feature = {
  answers,
  greet(session) {
    const { player } = session;
    session.push('M_ID_MISSION_INFO', part(player, 'M_ID_MISSION_INFO'));
  },
};
