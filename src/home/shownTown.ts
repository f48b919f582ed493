import { reg } from '../core/registry';
import type { buildingTemp, smPlayerData, TalentTemp, VehicleTemp } from '../net/records';

/** Whose town the home screen shows: the player's own, or that of another player whom he visits. */
export class ShownTown {
  isShowSelf = true;
  /** The visited player lives on another server. */
  isCross = false;
  /** The visited player. */
  playerData: smPlayerData | null = null;
  otherPlayerBuildList: Record<number, buildingTemp> = {};
  otherPlayerTalentList: Record<number, TalentTemp> | null = null;
  otherPlayerVehicleList: Record<number, VehicleTemp> | null = null;
  otherPlayerVehicles: VehicleTemp[] | null = null;

  get buildings(): Record<number, buildingTemp> {
    return this.isShowSelf ? reg.userMgr.buildList : this.otherPlayerBuildList;
  }
}

export const shownTown = new ShownTown();

/** Whether the player may act here. In somebody else's town he is told that he may not. */
export function mayAct(): boolean {
  if (!shownTown.isShowSelf) reg.commonUi.createShowTipInfo('其它玩家你不能操作');
  return shownTown.isShowSelf;
}
