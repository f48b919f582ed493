import { HOUR } from '../../core/CommonTime';
import { reg } from '../../core/registry';

/**
 * The notice that runs through the town next. Each runs as often as its sender wished, unless it is no news any more: a
 * page that nobody has looked at since yesterday has kept them all.
 */
export function nextNews(): string | null {
  const queue = reg.data.noticeInfos ?? [];
  const latest = reg.time.getServerTime() - HOUR;
  while (queue[0] && (queue[0].times <= 0 || queue[0].sendTime < latest)) queue.shift();
  const [notice] = queue;
  if (!notice) return null;
  notice.times -= 1;
  return notice.content;
}
