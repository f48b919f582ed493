import { mainButType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import type { Changed } from '../../player/screens';
import type { MainUiControl } from '../MainUiControl';
import { shownTown } from '../shownTown';
import { askForSystems } from './buttons/requests';
import { introduceSystems } from './openings';

/** Shows what has changed about the player. */
export function reactTo(changed: Changed, topics: MainUiControl['topics']): void {
  const { leftBottomLay, mansionLay, myselfUILay, otherUILay, selfPlayerInfoLay } = topics;
  if (changed.worshipTimes) myselfUILay.updateRedPoint(mainButType.RANK);
  if (changed.diamond) selfPlayerInfoLay.showDiamondNum();
  if (changed.heartNum) selfPlayerInfoLay.showHeartNum();
  if (changed.vipLevel) selfPlayerInfoLay.showVipLevel();
  if (changed.mansionLevel) mansionLay.updateMansionUiInfo();
  if (changed.identityId) myselfUILay.showIdentityTipInfo();
  if (changed.goldSpeedAddEndTime || changed.goldSpeedAddValue) selfPlayerInfoLay.showAddGoldPer();
  if (changed.likeTimes && !shownTown.isShowSelf) otherUILay.showOtherUIInfo();
  if (changed.systemOpenId) {
    askForSystems(system => reg.userMgr.isSystemNewlyOpen(system));
    introduceSystems(() => myselfUILay.updateAllButs());
    leftBottomLay.fetchPanels();
  }
  if (changed.gold) {
    reg.userMgr.goldSyncTime = reg.time.getServerTime();
    mansionLay.confirmGold();
  }
}
