/** Result codes with a text of their own in `ErrorCodeDB`. */
export const refusals = {
  /** Nobody offers this yet. */
  notOpen: 1,
  /** The server stumbled. */
  failed: 2,
  unknownPlayer: 3,
} as const;

/** Ends a request: the player may not do this, or can't pay for it. */
export class Refusal extends Error {
  constructor(readonly ret: number) {
    super(`refused with ${ret}`);
  }
}
