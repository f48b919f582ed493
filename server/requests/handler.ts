import type { MessageName, Reply, Request } from '../protocol';
import type { Session } from '../Session';

/** What a reply says beyond its result code. Required fields that are left out go as zero or empty. */
type Answer<M extends MessageName> = Partial<Omit<Reply<M>, 'ret'>>;

/** One short function a request. Whoever may not do what he asks for is refused by a thrown `Refusal`. */
export type Handlers = {
  [M in MessageName]?: (session: Session, request: NonNullable<Request<M>>) => Answer<M> | undefined;
};
