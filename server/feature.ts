import type { TimedActivity } from './calendar';
import type { Commons } from './commons';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import type { MessageName, Reply, Request } from './protocol';
import type { Session } from './Session';

/** What a reply says beyond its result code. Required fields that are left out go as zero or empty. */
type Answer<M extends MessageName> = Partial<Omit<Reply<M>, 'ret'>>;

/** One short function a request. Whoever may not do what he asks for is refused by a thrown `Refusal`. */
export type Answers = {
  [M in MessageName]?: (session: Session, request: NonNullable<Request<M>>) => Answer<M> | undefined;
};

/**
 * A feature as the server plays it: one file in requests/, listed in its index. It adds its fields to `Player` and
 * `Commons` by `declare module`, and leaves out what it doesn't need.
 */
export interface Feature {
  answers?: Answers;
  /** Its fields of a new player. Who was saved before they existed gets them too. */
  begin?(now: number): Partial<Player>;
  /** What belongs to nobody alone, when the world begins. */
  found?(now: number): Partial<Commons>;
  /** What a client must know before its home screen opens. */
  greet?(session: Session): void;
  /** A new day begins for a player. */
  dawn?(player: Player, now: number): void;
  /** What he must hear of it when he is awake. He hears it at each login, too, behind `greet`. */
  tellDay?(session: Session): void;
  /** Once a second for everybody who is online. `since` is the server time of the last call. */
  tick?(session: Session, since: number): void;
  /** Once a second for the world, whoever is online. After a time without the server: at its midnights, and in its last hour. */
  pulse?(game: GameServer, since: number): void;
  /** What one of the made-up people does of his own accord, now and then. */
  act?(game: GameServer, person: Player): void;
  /** What the board of that number compares: a race's by its activity id. Undefined for boards of others. */
  board?(type: number, game: GameServer): ((player: Player) => string | number) | undefined;
  /** What it holds in town for a time; see calendar.ts. */
  timed?: TimedActivity[];
}

/** All of them, in the order in which a client hears of them; requests/index.ts fills it. */
export const features: Feature[] = [];
