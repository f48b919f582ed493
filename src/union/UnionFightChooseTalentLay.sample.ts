import { reg } from '../core/registry';
import type { Node } from '../engine';
import { someTeam } from './sampleWar';
import { UnionFightChooseTalentLay } from './UnionFightChooseTalentLay';

export default (node: Node): void => {
  const talents = Object.values(reg.userMgr.talentList);
  talents[1]!.unionFightTimes = 1;
  const entry = { ...someTeam().talents[0]!, talentId: talents[0]!.talentId };
  node.get(UnionFightChooseTalentLay)?.setData(entry);
};
