import { DAY } from '../core/CommonTime';
import { mainButType } from '../core/enums/home';
import { reg } from '../core/registry';
import { makeFriends } from './companies.sample';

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

export const cooperation = (): void => {
  Object.assign(reg.ui, { main: { shownTab: mainButType.BUILDLIST } });
};

/** The chosen one is offered to a friend. */
export const offered = (): void => {
  cooperation();
  makeFriends();
  const [friend] = reg.userMgr.myFriends;
  for (const company of reg.userMgr.cooperations) {
    company.status = 1;
    company.cooperationTime = reg.time.getServerTime();
    company.cooperationId = friend!.playerId;
    company.cooperationNickName = friend!.playerName ?? '';
  }
};

export const noCompany = (): void => {
  cooperation();
  reg.userMgr.cooperations = [];
};
