import type { Session } from '../Session';
import { arrival } from './arrival';
import { buildings } from './buildings';
import { chat } from './chat';
import { events } from './events';
import { friends } from './friends';
import type { Handlers } from './handler';
import { items } from './items';
import { login } from './login';
import { mansion } from './mansion';
import { profile } from './profile';
import { shop } from './shop';
import { tasks } from './tasks';
import { town } from './town';

type Handler = { handle(session: Session, request: object): object | undefined }['handle'];

/** Each file answers the requests of one feature. What nobody answers is refused. */
const all: Handlers = {
  ...login,
  ...buildings,
  ...mansion,
  ...items,
  ...shop,
  ...tasks,
  ...profile,
  ...chat,
  ...town,
  ...events,
  ...friends,
  ...arrival,
};

export const handlers: { [message: string]: Handler | undefined } = all;
