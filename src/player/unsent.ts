import { guard } from '../core/guard';
import { reg } from '../core/registry';
import type { Touch } from './invest';
import type { UserMgr } from './UserMgr';

/** Tells the server of some entries; false when they could not be sent. */
type Send<T> = (entries: T[]) => boolean;

/** What one feature has to tell, the oldest first. */
export class Waiting<T> {
  readonly entries: T[] = [];

  constructor(
    private readonly most: number,
    public send: Send<T>,
  ) {}

  add(entry: T): void {
    this.entries.push(entry);
  }

  /**
   * One portion. What was sent never goes out again, whether it is answered or not; what could not be sent stays. On a
   * silent line it waits, unless it `isNeeded` for what is asked next.
   */
  flush(isNeeded = false): void {
    if ((reg.net.isSilent && !isNeeded) || !this.entries.length) return;
    const portion = this.entries.slice(0, this.most);
    if (this.send(portion)) this.entries.splice(0, portion.length);
  }

  forget(): void {
    this.entries.length = 0;
  }
}

/**
 * What the player has done and the server has not been told of. It outlives screens and connections, and goes out in
 * portions that the server takes, one a second:
 *
 *     const lines = reg.userMgr.unsent('chat', 1, ([line]) => reg.net.sendPbMsg(pb.M_ID_SEND_WORLD_TALK, line));
 *     lines.add({ content, type });
 */
export class Unsent {
  /** Nothing: it is there to outlast a reconnect. */
  static readonly resets: (keyof Unsent)[] = [];

  readonly waiting: Record<string, Waiting<never>> = {};

  /** The same for everybody who names that key; the latest `send` counts. At most so many entries travel at once. */
  unsent<T>(this: UserMgr, key: string | number, most: number, send: Send<T>): Waiting<T> {
    this.waiting[key] ??= new Waiting<never>(most, send);
    const waiting = this.waiting[key] as unknown as Waiting<T>;
    waiting.send = send;
    return waiting;
  }

  /** Purchases among it, by building or slot. */
  get curTouchDataList(): Record<number, Touch[]> {
    const purchases = Object.entries(this.waiting).filter(([key]) => Number(key));
    return Object.fromEntries(purchases.map(([key, { entries }]) => [key, entries]));
  }

  /** The home screen calls it once a second. */
  sendUnsent(this: UserMgr): void {
    for (const waiting of Object.values(this.waiting)) guard(() => waiting.flush());
  }
}
