/*
 * Gives the player one seat, and delivers the ranking a tick later, as a reply would come.
 */
import { reg } from '../../core/registry';
import { openArea } from './sample';

export default (): void => {
  const { held, seatOf } = openArea();
  const { userMgr } = reg;
  userMgr.richMyStationRanks = [userMgr.chargeStationDataById(seatOf(5))];
  setTimeout(() => userMgr.initRichAreaRankList({ list: held, isFirstMsg: true }));
};
