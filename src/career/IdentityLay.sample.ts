import { reg } from '../core/registry';

const LAST = 25;

export default (): void => {
  Object.assign(reg.userMgr, { identityId: 10, goldSpeed: '9360000' });
};

/** Nobody stands above him. */
export const top = (): void => {
  Object.assign(reg.userMgr, { identityId: LAST, identityGetRewardTime: reg.time.getServerTime() });
};
