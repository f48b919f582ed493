import { reg } from '../core/registry';
import type { Touch } from './invest';
import type { Waiting } from './unsent';

/**
 * Taps on one building or company that the server has not confirmed yet. Each counts at once; those of about a second
 * travel as one batch. The book lies in the player state under that key, so it outlives the screen.
 */
export class TapBook<T extends Touch> {
  private readonly unsent: Waiting<T>;

  /** `send` is false when the batch could not be sent. At most so many taps travel together. */
  constructor(
    private readonly key: number,
    most: number,
    send: (batch: T[]) => boolean,
  ) {
    this.unsent = reg.userMgr.unsent(key, most, batch => {
      const isSent = send(batch);
      if (isSent) this.sent = [...this.sent, batch];
      return isSent;
    });
  }

  /** Batches that wait for their answers, the oldest first. */
  get sent(): T[][] {
    return (reg.userMgr.lastTouchDataList[this.key] ?? []) as T[][];
  }

  set sent(batches: T[][]) {
    reg.userMgr.lastTouchDataList[this.key] = batches;
  }

  /** Answers come in the order of the batches: one that is missing before this has been lost. */
  settle(batch: T[]): void {
    this.sent = this.sent.slice(this.sent.indexOf(batch) + 1);
  }

  get taps(): T[] {
    return [...this.sent.flat(), ...this.unsent.entries];
  }

  add(tap: T): void {
    this.unsent.add(tap);
  }

  flush(isNeeded?: boolean): void {
    this.unsent.flush(isNeeded);
  }
}
