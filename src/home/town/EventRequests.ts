import { eventType } from '../../core/enums/town';
import { reg } from '../../core/registry';
import type { EventListTemp } from '../../net/records';
import { num } from '../../player/values';

const { SHOP, VISITOR } = eventType;
type Kind = typeof SHOP | typeof VISITOR;

export const isInShop = (eventId: number): boolean => reg.db.RandomEvent[eventId]?.type === SHOP;

/** Seconds until a request that led to nothing is repeated: it was lost, or the two clocks differ. */
const PAUSE = 15;

/** When the server is asked for one more event. It has its hours, and the town has room for so many. */
export class EventRequests {
  private events: EventListTemp | null = null;
  private readonly askedAt = { [SHOP]: -PAUSE, [VISITOR]: -PAUSE };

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
      this.sendAddRandomEvent(SHOP, events.nextAddBuildEventTs);
    }
    if (
      events.curDayRemainAddPersonCnt > 0 &&
      shops >= step &&
      this.count(VISITOR) < Math.min(Math.floor(shops / step) * each, num(PERSON_EVENT_COUNT_LIMIT))
    ) {
      this.sendAddRandomEvent(VISITOR, events.nextAddPersonEventTs);
    }
  }

  private count(kind: Kind): number {
    return this.events?.eventList.filter(id => isInShop(id) === (kind === SHOP)).length ?? 0;
  }

  /** The player didn't ask, so nothing covers his screen. The push handler takes the answer. */
  private sendAddRandomEvent(type: Kind, due: number): void {
    const now = reg.time.getServerTime();
    if (now < due || now < this.askedAt[type] + PAUSE) return;
    if (reg.net.sendPbMsg(reg.pb.M_ID_RANDOM_ADD_EVENTS, { type })) this.askedAt[type] = now;
  }
}

/** With each so many shops so many visitors come. */
export function visitorSteps(): [shops: number, visitors: number] {
  const [shops = 0, visitors = 0] = reg.db.PERSON_UNLOCK_CONDITON.split(',').map(Number);
  return [shops, visitors];
}
