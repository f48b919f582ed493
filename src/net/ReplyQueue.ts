/** Each takes the record of its own reply; `sendPbMsg` holds the two together. */
export type Handler = { handle(reply: object): void }['handle'];

interface Place {
  /** Missing where nobody but the push handler wants the reply. */
  handler: Handler | undefined;
  /** The server has answered what was sent later. */
  isOvertaken: boolean;
}

/**
 * Who waits for which reply. Requests of one kind are answered in order, so each has its place, also one without a
 * handler.
 */
export class ReplyQueue {
  private waiting: Record<number, Place[]> = {};

  add(replyId: number, handler?: Handler): void {
    this.waiting[replyId] ??= [];
    this.waiting[replyId].push({ handler, isOvertaken: false });
  }

  /** Frees the place of the reply that has just come. One that was overtaken gives way to the next. */
  take(replyId: number): Handler | undefined {
    const queue = this.waiting[replyId] ?? [];
    while (queue.length > 1 && queue[0]!.isOvertaken) queue.shift();
    return queue.shift()?.handler;
  }

  /** All that waits now. Call the result once something sent later is answered. */
  fence(): () => void {
    const places = Object.values(this.waiting).flat();
    return () => {
      for (const place of places) place.isOvertaken = true;
    };
  }

  clear(): void {
    this.waiting = {};
  }
}
