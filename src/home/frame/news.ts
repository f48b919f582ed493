import { reg } from '../../core/registry';

/** The notice that runs through the town next. Each runs as often as its sender wished. */
export function nextNews(): string | null {
  const queue = reg.data.noticeInfos ?? [];
  while (queue[0] && queue[0].times <= 0) queue.shift();
  const [notice] = queue;
  if (!notice) return null;
  notice.times -= 1;
  return notice.content;
}
