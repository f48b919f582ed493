/*
 * Puts the features into the shared list and then merges their answers into one table, from the
 * name of a message to the function that answers it. The list has to be filled before the table is
 * built, since the table is a copy made once: a feature added to the list later would not be found
 * in it. Where two features answer the same message, the one further down the list wins, without a
 * warning.
 */
import { type Answers, features } from '../feature';
import type { Session } from '../Session';
import { activities } from './activities';
import { banquet } from './banquet';
import { buildings } from './buildings';
import { businessWar } from './businessWar';
import { cards } from './cards';
import { carShow } from './carShow';
import { chat } from './chat';
import { college } from './college';
import { cooperation } from './cooperation';
import { events } from './events';
import { fame } from './fame';
import { festival } from './festival';
import { forum } from './forum';
import { friends } from './friends';
import { identity } from './identity';
import { invest } from './invest';
import { items } from './items';
import { journey } from './journey';
import { login } from './login';
import { lotteries } from './lotteries';
import { mail } from './mail';
import { mansion } from './mansion';
import { offers } from './offers';
import { openingEvent } from './openingEvent';
import { parade } from './parade';
import { profile } from './profile';
import { races } from './races';
import { ranks } from './ranks';
import { seats } from './seats';
import { shop } from './shop';
import { signIn } from './signIn';
import { stages } from './stages';
import { strategies } from './strategies';
import { talents } from './talents';
import { tasks } from './tasks';
import { town } from './town';
import { tradeWar } from './tradeWar';
import { training } from './training';
import { treasureBox } from './treasureBox';
import { trials } from './trials';
import { union } from './union';
import { unionBanquet } from './unionBanquet';
import { unionBosses } from './unionBosses';
import { unionHouse } from './unionHouse';
import { unionWar } from './unionWar';
import { vehicles } from './vehicles';

/**
 * In the order in which a client hears of them at his login. After a change of the sources this file may run once more,
 * and takes the place of what it listed before.
 */
features.splice(
  0,
  features.length,
  login,
  buildings,
  mansion,
  stages,
  talents,
  college,
  vehicles,
  carShow,
  parade,
  items,
  identity,
  invest,
  training,
  strategies,
  cooperation,
  tasks,
  signIn,
  shop,
  lotteries,
  cards,
  offers,
  activities,
  races,
  journey,
  treasureBox,
  openingEvent,
  festival,
  banquet,
  businessWar,
  trials,
  seats,
  tradeWar,
  forum,
  union,
  unionHouse,
  unionBosses,
  unionBanquet,
  unionWar,
  fame,
  ranks,
  town,
  events,
  friends,
  chat,
  mail,
  profile,
);

/**
 * Looked up from a method rather than written as a function type, because TypeScript compares the
 * parameters of methods less strictly. A handler that wants a particular request still fits here,
 * though `object` promises none of its fields; as a plain function type it would be rejected under
 * `strictFunctionTypes`. So whoever calls a handler must match message and request himself.
 */
type Handler = { handle(session: Session, request: object): object | undefined }['handle'];

/** What nobody answers is refused. */
export const handlers: { [message: string]: Handler | undefined } = Object.assign(
  {} as Answers,
  ...features.map(feature => feature.answers),
);
