import { reg } from '../../core/registry';
import { holdForums } from './forums.sample';

export default (): void => {
  holdForums();
};

export const empty = (): void => reg.userMgr.initForum([]);
