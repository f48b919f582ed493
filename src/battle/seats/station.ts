import { battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import type { ChargedSeat } from '../../player/richArea';
import { ResMgr } from '../../ui/ResMgr';

/** The choice of a team for a seat, be it free or somebody's. */
export function contest(stationId: number, pos: number, richData?: ChargedSeat): void {
  // The seats beneath the lineup tell who has won as soon as it closes, unless the fight covers them at once.
  ResMgr.loadPre('prefabs/ZD_zhandouLay', () => {});
  reg.commonUi.createBattleArrayLay({ type: battleType.RICH, stationId, pos, richData });
}

/** "10.2%" */
export const rateText = (stationId = 0, pos = 0) => `${reg.userMgr.getRichStationFinanceAdd(stationId, pos) ?? 0}%`;
