/*
 * Sets a sample home town and province on reg.userMgr.
 */
import { reg } from '../core/registry';

export default (): void => {
  Object.assign(reg.userMgr, { city: '黄铜镇', provincial: '河谷省' });
};
