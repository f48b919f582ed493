import { reg } from '../../core/registry';

export default (): void => {
  Object.assign(reg.userMgr, {
    bussinessBossUnlockId: 9,
    bussinessBossRewardId: 30,
    bussinessBossFirstKillId: 32,
    bussinessBossPassRewardId: 7,
  });
};
