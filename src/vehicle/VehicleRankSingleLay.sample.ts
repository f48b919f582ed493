import { rankType } from '../core/enums/social';
import { reg } from '../core/registry';

export default (): void => {
  reg.userMgr.rankList[rankType.VEHICLE_LOOSE_MONEY] = { list: [], rank: -1, coolTime: 0, value: '0' };
};
