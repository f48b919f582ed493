import type { FinanceFightDetailTemp } from '../net/records';

/** One of a team, with all that he can take. */
export interface Fighter {
  id: number;
  hp: number;
}

export interface Outcome {
  duels: FinanceFightDetailTemp[];
  /** How many rivals have fallen, and how many of one's own; each team falls in its order. */
  felled: number;
  lost: number;
}

/**
 * Two teams meet one against one. Whoever has more left stays and keeps the difference; equals fall both. There is no
 * luck in it, so whoever computes the same fight sees the same end.
 */
export function fightOut(own: readonly Fighter[], rivals: readonly Fighter[]): Outcome {
  const duels: FinanceFightDetailTemp[] = [];
  let [felled, lost] = [0, 0];
  let lead = 0;
  for (;;) {
    const [self, enemy] = [own[lost], rivals[felled]];
    if (!self || !enemy) return { duels, felled, lost };
    lead = (lead > 0 ? lead : self.hp) - (lead < 0 ? -lead : enemy.hp);
    duels.push({
      selfTalentId: self.id,
      selfMaxHp: self.hp,
      selfEndHp: lead,
      enemyTalentId: enemy.id,
      enemyMaxHp: enemy.hp,
      enemyEndHp: 0 - lead,
    });
    if (lead >= 0) felled++;
    if (lead <= 0) lost++;
  }
}
