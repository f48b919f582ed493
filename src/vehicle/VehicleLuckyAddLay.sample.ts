import { reg } from '../core/registry';

export default (): void => {
  Object.assign(reg.userMgr, { vehicleLucky: 80, buyLuckyCntByCoin: 1 });
};
