import type { Session } from '../Session';
import type { Handlers } from './handler';
import { login } from './login';

type Handler = { handle(session: Session, request: object): object | undefined }['handle'];

/** Each file answers the requests of one feature. What nobody answers is refused. */
const all: Handlers = { ...login };

export const handlers: { [message: string]: Handler | undefined } = all;
