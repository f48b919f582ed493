import { reg } from '../core/registry';
import type { Activity } from '../data/rows';

/** When an activity begins, or how much of it is left. */
export function timeOf({ beginTime, endTime }: Activity): { title: string; time: string } {
  const { time } = reg;
  const now = time.getServerTime();
  const [begin, end] = [time.DateToTime(beginTime) ?? 0, time.DateToTime(endTime) ?? 0];
  if (now < begin) return { title: '开始时间:', time: time.TimeToDateHang(begin, 1) ?? '' };
  return { title: '剩余时间:', time: now < end ? time.getTimeStrByEndTimeDHMS(end - now) : '活动时间已结束' };
}
