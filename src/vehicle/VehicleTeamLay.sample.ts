import { reg } from '../core/registry';
import { fleet } from './fleet.sample';

/** Other players' vehicles, as the server tells of them. */
export const parade = (count: number): void => {
  const list = fleet().slice(0, count);
  const owner = { playerId: 2, playerName: '苏半夏', headUrl: '12', titleId: 8, titleName: '杭州' };
  reg.userMgr.vehicleGoOutList = [{ vehicleListId: 1, ...owner, list }];
};

export default (): void => parade(12);
export const last = (): void => parade(1);
