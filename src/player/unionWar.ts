import { DAY, HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';

const TUESDAY = DAY;

/** When each `unionFightStage` of the week begins, counted from its Monday, and when the last one ends. */
const STARTS = [0, 12, 12.5, 13, 13.5].map(hour => TUESDAY + hour * HOUR);
const END = 13 * DAY;

/** Where the war of the unions is, and until when; nothing on Mondays. */
export function warStage(now: number): { stage: number; end: number } | null {
  const monday = reg.time.getCurWeekFirstDataZeroTime(now);
  const stage = 1 + STARTS.findLastIndex(start => now >= monday + start);
  return stage ? { stage, end: monday + (STARTS[stage] ?? END) } : null;
}
