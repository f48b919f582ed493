import { reg } from '../core/registry';

export default (): void => {
  reg.userMgr.unionQuitTime = null;
};

/** He has been in one before. */
export const again = (): void => {
  reg.userMgr.unionQuitTime = 1;
};
