import { reg } from '../core/registry';

export default (): void => {
  Object.assign(reg.userMgr, { offlineTime: 3725, offlineAward: '128600000' });
};
