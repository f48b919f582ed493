import { eventType } from '../../core/enums/town';
import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';
import type { EventListTemp } from '../../net/records';
import { num } from '../../player/values';

const { SHOP, VISITOR } = eventType;
type Kind = typeof SHOP | typeof VISITOR;

export const isInShop = (eventId: number): boolean => reg.db.RandomEvent[eventId]?.type === SHOP;

/** After so many seconds a request counts as lost. */
const PATIENCE = 15;

/** When the server is asked for one more event. It has its hours, and the town has room for so many. */
export class EventRequests {
  private events: EventListTemp | null = null;
  private readonly pending = { [SHOP]: new Request(), [VISITOR]: new Request() };

  constructor(private readonly show: (events: EventListTemp) => void) {}

  take(events: EventListTemp): void {
    this.events = events;
  }

  askForEvents(): void {
    const { events } = this;
    if (!events) return;
    const { BUILD_EVENT_COUNT_LIMIT, BUILD_UNLOCK_CONDITON, PERSON_EVENT_COUNT_LIMIT } = reg.db;
    const shops = reg.userMgr.buildCountKeyed;
    const [step, each] = visitorSteps();
    if (
      events.nextAddBuildEventTs &&
      events.curDayRemainAddBuildCnt > 0 &&
      shops >= num(BUILD_UNLOCK_CONDITON) &&
      this.count(SHOP) < Math.min(shops, num(BUILD_EVENT_COUNT_LIMIT))
    ) {
      this.ask(SHOP, events.nextAddBuildEventTs);
    }
    if (
      events.curDayRemainAddPersonCnt > 0 &&
      shops >= step &&
      this.count(VISITOR) < Math.min(Math.floor(shops / step) * each, num(PERSON_EVENT_COUNT_LIMIT))
    ) {
      this.ask(VISITOR, events.nextAddPersonEventTs);
    }
  }

  private count(kind: Kind): number {
    return this.events?.eventList.filter(id => isInShop(id) === (kind === SHOP)).length ?? 0;
  }

  private ask(type: Kind, due: number): void {
    const request = this.pending[type];
    const now = reg.time.getServerTime();
    if (now < due || !request.isFree(due, now)) return;
    const message = reg.pb.M_ID_RANDOM_ADD_EVENTS;
    const isSent = reg.net.sendPbMsg(
      message,
      { type },
      reply => {
        request.answeredFor = due;
        request.sentAt = null;
        if (isDone(reply) && reply.event) this.show(reply.event);
      },
      message,
    );
    if (isSent) request.sentAt = now;
  }
}

/** One is under way at a time, and each hour is asked for until there was an answer, whatever it was. */
class Request {
  sentAt: number | null = null;
  answeredFor: number | null = null;

  isFree(due: number, now: number): boolean {
    return due !== this.answeredFor && (this.sentAt === null || now - this.sentAt >= PATIENCE);
  }
}

/** With each so many shops so many visitors come. */
export function visitorSteps(): [shops: number, visitors: number] {
  const [shops = 0, visitors = 0] = reg.db.PERSON_UNLOCK_CONDITON.split(',').map(Number);
  return [shops, visitors];
}
