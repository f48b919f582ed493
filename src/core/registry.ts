/**
 * The services of the game by their short names. Each service adds itself beside its class:
 *
 *     declare module '../core/registry' {
 *       interface Registry { arith: typeof Arith }
 *     }
 *
 * The bootstrap fills the object. Read a member when you need it, never while a module loads, and never keep
 * `userMgr`: it is a new object after each login.
 */
export interface Registry {
  ui: Partial<Screens>;
  /** Loads a text asset ("json/CommonDataDB"). Always answers later than the call. */
  loadText(path: string, done: (error: Error | null, text: string | null) => void): void;
}

/**
 * Open screens by key. One of which others need more than `player/screens/` says adds its class in the same way as a
 * service does.
 */
export interface Screens {}

export const reg = { ui: {} } as Registry;
