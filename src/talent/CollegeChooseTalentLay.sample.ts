import { HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { CollegeChooseTalentLay } from './CollegeChooseTalentLay';

export default (node: Node): void => {
  const [tired] = reg.userMgr.getTalentListByProfession(3);
  tired!.nextSignUpTs = reg.time.getServerTime() + HOUR;
  node.get(CollegeChooseTalentLay)?.setData(3);
};
