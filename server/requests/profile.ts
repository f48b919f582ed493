import { ids } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import { nameFault } from '../accounts';
import type { Answers, Feature } from '../feature';
import { pay } from '../purse';
import { demand, refusals } from '../refusals';

const answers: Answers = {
  M_ID_CHANGE_NAME(session, { name }) {
    const fault = nameFault(session.game, name);
    demand(!fault, fault === 'Same NickName' ? refusals.nameTaken : refusals.nameLength);
    pay(session, `${ids.renameCard}=1`);
    session.player.playerName = name;
    return { name };
  },

  /** The first changes are free. */
  M_ID_SET_HEAD_URL(session, { headUrl }) {
    const { player } = session;
    const { headNoFreeTime, headCostDiamond, headMaxNum } = reg.db;
    const picture = Number(headUrl);
    demand(Number.isInteger(picture) && picture >= 1 && picture <= headMaxNum, refusals.notNow);
    if (player.chargeHeadUrlTime >= headNoFreeTime) pay(session, `${ids.diamonds}=${headCostDiamond}`);
    player.headUrl = String(picture);
    player.chargeHeadUrlTime++;
    return { headUrl: player.headUrl, chargeHeadUrlTime: player.chargeHeadUrlTime };
  },
};

export const profile: Feature = {
  answers,
};
