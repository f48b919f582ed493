import { reg } from '../core/registry';

export default (): void => {
  reg.userMgr.chargeHeadUrlTime = 0;
};

/** The free changes are used up. */
export const paid = (): void => {
  reg.userMgr.chargeHeadUrlTime = reg.db.headNoFreeTime;
};
