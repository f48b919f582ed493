import { reg } from '../core/registry';
import { fleet } from './fleet.sample';

export default (): void => {
  fleet();
  for (const { talentId } of reg.userMgr.getTalentListByProfession().slice(8)) delete reg.userMgr.talentList[talentId];
};

export const empty = (): void => {
  reg.userMgr.vehicleList = {};
};
