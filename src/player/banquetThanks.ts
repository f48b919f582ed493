import { unionPartyType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import type { UnionLevel } from '../data/rows';

interface Tier {
  /** From so many guests on. */
  from: number;
  contribution: number;
}

/** Whoever came to a half-empty banquet. */
const FEW = 10;

/** What each guest of a union's banquet gets in the end: more from half a house on, and most when everybody came. */
export function banquetTiers(level?: UnionLevel | null): [Tier, Tier, Tier] {
  const { MaxPeopleNum: most = 0, Lv = 0 } = level ?? {};
  const [perLevel = 0, percent = 0] = (reg.db.FAMILY_BANQUET_INTEGRAL ?? '').split(';').map(Number);
  const base = Number(reg.db.BanquetJoinDB[unionPartyType.DBINDEX]?.joinPrize.split('=')[1] ?? 0);
  const good = level ? base + perLevel * Lv : 0;
  return [
    { from: 0, contribution: FEW },
    { from: Math.floor(most / 2), contribution: good },
    { from: most, contribution: Math.floor((good * percent) / 100) },
  ];
}
