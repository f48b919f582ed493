import { guard } from '../core/guard';
import { reg } from '../core/registry';
import { announceNext } from '../ui/common/announcements';
import { ResMgr } from '../ui/ResMgr';
import type { MainUiControl } from './MainUiControl';
import { shownTown } from './shownTown';
import { income } from './town/GoldTaps';

/** An open screen that has this is told once a second. */
interface Ticking {
  loopUpdate(): void;
}

/** What goes on second by second, in the town and on the screens above it. */
export class SecondHand {
  private seconds = 0;

  constructor(private readonly topics: MainUiControl['topics']) {}

  /** A step that fails must not stop the clock for the others. */
  tick(): void {
    // The player's state is still on its way, or gone with the connection: open screens would say that all is over.
    if (!reg.userMgr.goldSpeed || reg.userMgr.playerId < 0) return;
    const isOdd = this.seconds++ % 2 === 0;
    const { topics } = this;
    const steps = [
      earn,
      () => reg.ui.main?.map.showCostColour(),
      () => isOdd || topics.buildEventList.loopIconShake(),
      () => topics.buildEventList.askForEvents(),
      () => topics.mansionLay.showAddMansionGold(),
      () => topics.selfPlayerInfoLay.showPlayerName(),
      () => topics.selfPlayerInfoLay.showGoldSpeed(),
      () => topics.selfPlayerInfoLay.showDiamondNum(),
      () => topics.selfPlayerInfoLay.askForPlayerRank(),
      () => reg.userMgr.sendUnsent(),
      () => topics.selfPlayerInfoLay.showAddGoldPer(),
      () => topics.wishLay.showWishRumorUiInfo(),
      () => topics.nvshenBut.nvShenLoopUpdate(),
      () => topics.guanliBut.updateHaitaoCd(),
      () => topics.leftBottomLay.updateTradeWarCd(),
      () => isOdd && reg.ui.main?.map.buildFloatGold(),
      () => reg.userMgr.loopUpdate(),
      announceNext,
      () => ResMgr.loopUpdate(),
      () => reg.fun.loopUpdate(),
      () => shownTown.isShowSelf || shownTown.isCross || topics.otherUILay.showLikeButState(),
    ];
    for (const step of steps) guard(step);
    refreshScreens();
  }
}

/** The server sends the player's gold when something changes it. Until then it grows here, two seconds at a time. */
function earn(): void {
  const { arith, time, userMgr } = reg;
  const now = time.getServerTime();
  const seconds = now - userMgr.goldSyncTime;
  if (!userMgr.goldSyncTime || seconds <= 1) return;
  userMgr.gold = arith.add(userMgr.gold, arith.mul(income(), seconds));
  userMgr.goldSyncTime = now;
}

function refreshScreens(): void {
  for (const screen of Object.values(reg.ui) as Partial<Ticking>[]) guard(() => screen?.loopUpdate?.());
}
