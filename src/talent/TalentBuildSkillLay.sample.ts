import { talentBuildExpandType } from '../core/enums/town';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { TalentBuildSkillLay } from './TalentBuildSkillLay';

const FRUIT = 201000;

export default (node: Node): void => {
  const building = reg.userMgr.buildList[FRUIT]!;
  building.talentIds = [...reg.userMgr.getBuildTalenAddSkillById(FRUIT).talent.slice(0, 1)];
  node.get(TalentBuildSkillLay)?.setData(FRUIT, null, talentBuildExpandType.CONSTITUTE);
};

export const improve = (node: Node): void => node.get(TalentBuildSkillLay)?.setData(FRUIT);
