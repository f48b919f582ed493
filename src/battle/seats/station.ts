import { battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import type { ChargedSeat } from '../../player/richArea';

/** The choice of a team for a seat, be it free or somebody's. */
export const contest = (stationId: number, pos: number, richData?: ChargedSeat) =>
  reg.commonUi.createBattleArrayLay({ type: battleType.RICH, stationId, pos, richData });

/** "10.2%" */
export const rateText = (stationId = 0, pos = 0) => `${reg.userMgr.getRichStationFinanceAdd(stationId, pos) ?? 0}%`;
