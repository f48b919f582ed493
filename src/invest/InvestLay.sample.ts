import { DAY } from '../core/CommonTime';
import { mainButType } from '../core/enums/home';
import { reg } from '../core/registry';
import type { Node } from '../engine';

const company = () => reg.userMgr.investList[1]!;

/** Half filled, with taps to go on. */
export default (): void => {
  reg.userMgr.isHasNewCooperationRequest = true;
};

/** Who holds the card needs not tap. */
export const automatic = (): void => {
  reg.userMgr.lifelongCardEndTime = reg.time.getServerTime() + DAY;
};

export const complete = (): void => {
  company().currentGold = company().totalGold;
};

/** The next tap comes in a while. */
export const tired = (): void => {
  Object.assign(company(), { investmentTimes: 0, coolTime: reg.time.getServerTime() });
};

export const cooperation = (_page: Node): void => {
  Object.assign(reg.ui, { main: { shownTab: mainButType.BUILDLIST } });
};
