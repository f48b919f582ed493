import { reg } from '../core/registry';

export default (): void => {
  reg.userMgr.totalRewardBoxCount = 2;
};
