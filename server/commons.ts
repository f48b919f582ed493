import { features } from './feature';
import type { Store } from './store/Store';

/**
 * What belongs to nobody alone: unions, seats, rooms, boards. Features add theirs by `declare module`, and begin it in
 * `found`.
 *
 * It is kept like the players are, and nobody has to say what he changed: `game.commons.x` and players are plain objects
 * of what JSON can hold (no `Map`, no `Date`), to be changed in place. What a request reached through `game.commons`,
 * `game.find` or its session is written before its answer goes out, in one transaction; anything else within seconds.
 */
export interface Commons {
  /** When the town was last awake, and in which time zone: it is kept together with all that was done by then. */
  awake: { time: number; zone?: number };
}

/** The world as it begins; what was kept of it holds over that. */
export function openCommons(store: Store, now: number): Commons {
  const found: Commons = Object.assign({ awake: { time: now } }, ...features.map(feature => feature.found?.(now)));
  const commons = {} as Commons;
  for (const [name, value] of Object.entries(found)) {
    const key = `commons/${name}`;
    if (store.get(key) === undefined) store.set(key, value);
    Object.defineProperty(commons, name, {
      enumerable: true,
      get: () => store.get(key),
      set: changed => store.set(key, changed),
    });
  }
  return commons;
}
