import { reg } from '../core/registry';
import { answerWithCompanies, makeFriends } from './companies.sample';

/** To look at them. */
export default (): void => {
  makeFriends();
  answerWithCompanies();
};

/** To offer them a company. */
export const choose = (): void => {
  makeFriends();
  answerWithCompanies();
  Object.assign(reg.ui, { cooperationPublish: {} });
};

export const alone = (): void => {
  reg.userMgr.myFriends = [];
};
