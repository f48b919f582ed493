/** Each takes the record of its own reply; `sendPbMsg` holds the two together. */
export type Handler = { handle(reply: object): void }['handle'];

/** After this many milliseconds an answer is taken for lost, if a later request waits for one as well. */
const LAPSE = 15_000;

/** The functions that wait for replies. Several requests of one kind may be under way; they are answered in order. */
export class ReplyHandlers {
  private waiting: Record<number, { handler: Handler; since: number }[]> = {};

  add(replyId: number, handler: Handler): void {
    this.waiting[replyId] ??= [];
    this.waiting[replyId].push({ handler, since: performance.now() });
  }

  take(replyId: number): Handler | undefined {
    const queue = this.waiting[replyId] ?? [];
    while (queue.length > 1 && performance.now() - queue[0]!.since > LAPSE) queue.shift();
    return queue.shift()?.handler;
  }

  clear(): void {
    this.waiting = {};
  }
}
