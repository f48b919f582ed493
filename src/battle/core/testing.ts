import { battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import type { TalentTemp } from '../../net/records';
import { callersOf, fightersOf } from '../../player/calls';
import { fightOut } from '../../player/duels';
import type { Fight } from '../../ui/openers/battles';

/** A fight of the player's own talents against some of them, for samples and tests. */
export function fightAmongOurselves(ownCount = 5, rivalCount = 6): Fight {
  const { userMgr } = reg;
  const talents = userMgr.getTalentListByProfession();
  const own = talents.slice(0, ownCount);
  const rivals = talents.slice(-rivalCount).map(talent => ({ ...talent }) as TalentTemp & typeof talent);
  const callers = callersOf(userMgr, own, rivals);
  const { duels, felled } = fightOut(fightersOf(userMgr, own, callers, []), fightersOf(userMgr, rivals, [], callers));
  const [car] = Object.values(userMgr.vehicleList);
  return {
    state: battleType.CONSORTIUM,
    fightMsgs: [{ list: duels }],
    talentIds: own.map(({ talentId }) => talentId),
    enemyTalents: rivals,
    enemyVehicleList: car ? [{ ...car, talentId: rivals[0]!.talentId }] : [],
    enemyPlayerName: '江百川',
    killTalentCount: felled,
    addScore: 2 * felled,
    reward: `${reg.goods.PRIZE_CONSORTIUM_CURRENCY}=${20 * felled}`,
  };
}
