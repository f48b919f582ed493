/*
 * Puts the map into a sample state with unread reports, and sets the red point a tick later if
 * richLay exists by then.
 */
import { reg } from '../../core/registry';
import { openArea } from './sample';

export default (): void => {
  const { held } = openArea();
  const { userMgr } = reg;
  userMgr.richReportNoRead = true;
  userMgr.initRichStationPlayerNum({ rids: held.map(({ id }) => id) });
  setTimeout(() => reg.ui.richLay?.updateMyStationButIsRed(true));
};
