import { reg } from '../core/registry';
import type { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { ShowPages } from './ShowPages';

function fill(friendly: number): void {
  const { db, userMgr } = reg;
  const now = reg.time.getServerTime();
  Object.assign(userMgr, { vipLevel: 4, vehiclePower: 3, vehiclePowerCoolTime: now, vehicleLucky: 80 });
  userMgr.vehicleShowInfoList = db.VehicleList.map(({ ID }, index) => ({
    id: ID,
    curFriendlyValue: index ? 10 * index : friendly,
    friendlyVlaueMax: 100,
  }));
}

export default (): void => fill(64);

/** The first car can be taken home. */
export const won = (): void => fill(100);

export const presents = (node: Node): void => {
  fill(64);
  reg.userMgr.vipLevel = 3;
  const pages = bindUnder(node, 'pages', ShowPages);
  pages.scheduleOnce(() => pages.turnTo(pages.last, 0));
};
