/*
 * Types the calls on open union screens. Most just redraw, while the union fight's entry screen
 * receives the records themselves.
 */
import type { smUnionFightSyncCapitalPool, smUnionFightTalentInfo } from '../../net/records';
import type { Closable, Redraws, ShowsRedPoint } from './traits';

export interface UnionScreens {
  unionModifyLay: Redraws;
  unionInnerNoticeLay: Redraws;
  unionLay: Closable & Redraws & ShowsRedPoint & { showUnionNextNotice(): void };
  unionActivityLay: Redraws;
  /**
   * Only `Closable`: callers can remove it through `node.destroy()`, but have no call to redraw
   * it.
   */
  unionCreateLay: Closable;
  unionRealCreateLay: Closable;
  unionSearchLay: Closable;
  unionTreasureHouseLay: Redraws;
  unionBuildingLay: Redraws;
  unionMemberLay: Redraws;
  unionInfoLay: Redraws;
  unionButManager: Redraws;
  unionJoinLay: Redraws;
  unionBossLay: Redraws;
  unionBossHarm: Redraws;
  unionBossOpenLay: Redraws;
  unionPartyLay: Redraws;
  unionShopLay: Redraws;
  unionFightChooseTalentLay: Redraws;
  /**
   * Without `Redraws`, pool and talent info each need their own call, with the record passed in.
   */
  unionFightEntryLay: {
    syncUnionFightCapitalPool(pool: smUnionFightSyncCapitalPool): void;
    syncUnionFightTalentInfo(info: smUnionFightTalentInfo): void;
  };
}
