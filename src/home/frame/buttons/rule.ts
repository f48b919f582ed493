import type { UserMgr } from '../../../player/UserMgr';

/** A question about the player that the state of a button depends on. */
export type Rule = (player: UserMgr) => boolean;

export function all(...rules: Rule[]): Rule {
  return player => rules.every(rule => rule(player));
}

export function opened(system: number): Rule {
  return player => player.getSystemIsOpenById(system);
}
