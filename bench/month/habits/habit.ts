import { reg } from '../../../src/core/registry';
import type { Game } from '../Game';

/** What an eager player does of a feature at each sitting: he opens its screen and presses what there is to press. */
export interface Habit {
  name: string;
  /** The system that it takes. */
  system?: number;
  /** He knows the rules: whatever is refused is a fault, of the client that offered it or of the server. */
  play(game: Game): Promise<unknown>;
}

export const goTo = (id: number, about?: unknown) => () => reg.fun.goToLayById(id, about);

/** Does the same as long as it makes sense, but not for ever. */
export async function repeat(most: number, makesSense: () => unknown, act: () => Promise<unknown>): Promise<void> {
  for (let times = 0; times < most && makesSense(); times++) await act();
}
