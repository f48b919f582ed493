import { MINUTE } from '../core/CommonTime';
import { rankType } from '../core/enums/social';
import { reg } from '../core/registry';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** Who sends his vehicles through the town. */

/** So long the vehicles are on their way, and red packets can be caught. */
export const PARADE_TIME = 5 * MINUTE;
/** So many of the richest may. */
const RICHEST = 30;

/** With enough of the best vehicles, at that place on the board of the gold speeds. */
export const mayParade = (player: UserMgr, rank: number): boolean =>
  player.getVehicleNumByMaxStar() >= num(reg.db.VEHICLE_LITTLE_GO_OUT_NUM) && rank >= 1 && rank <= RICHEST;

/** The player's place, as far as his client knows it. */
export const ownRank = ({ rankList }: UserMgr): number => rankList[rankType.GOLD_SPEED]?.rank ?? -1;

export const hasParadedToday = ({ looseMoneyTime }: { looseMoneyTime: number }, now?: number): boolean =>
  looseMoneyTime > reg.time.getCurZeroTime(now);
