import type { Body, Messages, Records } from './records';

type ById = { [K in keyof Messages as Messages[K]['id']]: Messages[K] };

/** The full id of a catalogued message, as `reg.pb.M_ID_...` names it. */
export type MessageId = keyof ById;

/** What a request carries: the fields of its record, or nothing for a message without one. */
export type BodyOf<I extends MessageId> = ById[I]['request'] extends null
  ? Record<never, never> | null
  : Body<ById[I]['request']>;

export type ReplyOf<I extends MessageId> = ById[I]['reply'];
type ReplyHandler<I extends MessageId> = (reply: ReplyOf<I>) => void;

/** The arguments of a request after its id. The body may be left out where every field may. */
export type RequestArgs<I extends MessageId> =
  Record<never, never> extends BodyOf<I>
    ? [body?: BodyOf<I> | null, reply?: ReplyHandler<I> | null, waitId?: MessageId | null]
    : [body: BodyOf<I>, reply?: ReplyHandler<I> | null, waitId?: MessageId | null];

/** Takes replies and pushes that no request waits for, by the name of their record. */
export type PushHandlers = { [K in keyof Records]?: (record: Records[K]) => void };
