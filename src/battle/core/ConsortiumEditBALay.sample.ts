import { battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import type { BattleRequest } from '../../ui/openers/battles';
import { ConsortiumEditBALay } from './ConsortiumEditBALay';

const RIVAL = 10_400_003;

function show(node: Node, battle: BattleRequest, count = 4): void {
  const { talentList } = reg.userMgr;
  const talents = Object.values(talentList).slice(0, 9);
  Object.assign(talents[2]!, { consortiumFightTimes: 0, consortiumChallengeTimes: 0, richareaFightTimes: 0 });
  Object.assign(talents[8]!, { consortiumFightTimes: 0, richareaId: 7, attackUnionBoosTime: 3 });
  const baList = talents.slice(0, count).map(({ talentId }) => talentId);
  node.get(ConsortiumEditBALay)?.setData({ ...battle, baList });
}

export default (node: Node): void => {
  reg.userMgr.consortiumFightUserId = 0;
  show(node, { type: battleType.CONSORTIUM });
};

/** Against somebody whom the player has named: it takes a card, and diamonds for those who are tired. */
export const challenge = (node: Node): void => {
  reg.userMgr.consortiumFightUserId = RIVAL;
  show(node, { type: battleType.CONSORTIUM });
};

export const seat = (node: Node): void => show(node, { type: battleType.RICH, stationId: 1, pos: 1 });

/** Against the boss of a union, whose level opens further places. */
export const union = (node: Node): void => show(node, { type: battleType.UNIONBOSS, boosId: 1 }, 1);
