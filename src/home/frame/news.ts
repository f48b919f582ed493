import { HOUR, MINUTE } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import { isInvitation } from '../../player/notices';

/** Where many give banquets nothing else would run, and their tables would be full by then. */
const lifeOf = (type: number) => (isInvitation(type) ? 2 * MINUTE : HOUR);

/**
 * The notice that runs through the town next. Each runs as often as its sender wished, unless it is no news any more: a
 * page that nobody has looked at since yesterday has kept them all.
 */
export function nextNews(): string | null {
  const queue = reg.data.noticeInfos ?? [];
  const now = reg.time.getServerTime();
  while (queue[0] && (queue[0].times <= 0 || queue[0].sendTime < now - lifeOf(queue[0].type))) queue.shift();
  const [notice] = queue;
  if (!notice) return null;
  notice.times -= 1;
  return notice.content;
}
