import { mainButType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import type { Changed } from '../../player/screens';
import type { UserMgr } from '../../player/UserMgr';
import type { MainUiControl } from '../MainUiControl';
import { shownTown } from '../shownTown';
import { introduceSystems } from './openings';

type Reaction = (topics: MainUiControl['topics']) => void;

/** In the order in which the server has sent the values. */
const REACTIONS: { [K in keyof UserMgr]?: Reaction } = {
  gold: ({ mansionLay }) => {
    reg.userMgr.goldSyncTime = reg.time.getServerTime();
    mansionLay.confirmGold();
  },
  diamond: ({ selfPlayerInfoLay }) => selfPlayerInfoLay.showDiamondNum(),
  heartNum: ({ selfPlayerInfoLay }) => selfPlayerInfoLay.showHeartNum(),
  vipLevel: ({ selfPlayerInfoLay }) => selfPlayerInfoLay.showVipLevel(),
  systemOpenId: ({ myselfUILay }) => introduceSystems(() => myselfUILay.updateAllButs()),
};

/** Shows what has changed about the player. */
export function reactTo(changed: Changed, topics: MainUiControl['topics']): void {
  const { mansionLay, myselfUILay, otherUILay, selfPlayerInfoLay } = topics;
  if (changed.worshipTimes) myselfUILay.updateRedPoint(mainButType.RANK);
  if (changed.mansionLevel) mansionLay.updateMansionUiInfo();
  if (changed.identityId) myselfUILay.showIdentityTipInfo();
  if (changed.goldSpeedAddEndTime || changed.goldSpeedAddValue) selfPlayerInfoLay.showAddGoldPer();
  if (changed.likeTimes && !shownTown.isShowSelf) otherUILay.showOtherUIInfo();
  for (const field of Object.keys(changed) as (keyof UserMgr)[]) REACTIONS[field]?.(topics);
}
