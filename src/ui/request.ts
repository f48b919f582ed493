import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { BodyOf, MessageId, ReplyOf, RequestArgs } from '../net/messages';

/** Messages whose reply says whether it was granted. */
export type Answered = { [I in MessageId]: ReplyOf<I> extends { ret: number } ? I : never }[MessageId];

/**
 * Asks the server for something while the player waits. `done` is called once it is granted; why it was refused, the
 * player has read by then; `refused` puts back what the screen had changed.
 */
export function request<I extends Answered>(
  id: I,
  body: BodyOf<I>,
  done: (reply: ReplyOf<I>) => void,
  refused?: () => void,
): void {
  const answer = (reply: ReplyOf<I>) => {
    if (isDone(reply as { ret: number })) done(reply);
    else refused?.();
  };
  reg.net.sendPbMsg(id, ...([body, answer, id] as unknown as RequestArgs<I>));
}
