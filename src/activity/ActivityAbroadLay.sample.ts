import { DAY, HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';

function hold(id: number, value: string, left: number): void {
  const now = reg.time.getServerTime();
  reg.userMgr.curAbroadTask = { id, value, targetEndTs: now + left, systemEndTs: now + 5.4 * DAY };
}

export default (): void => hold(3, '45', 6 * HOUR);

/** Still on the way, and too late for the extra. */
export const late = (): void => hold(5, '7', -HOUR);
