import { battleType } from '../../../core/enums/rivals';
import type { BattleRequest } from '../../../ui/openers/battles';
import { banquet } from './banquet';
import { businessWar } from './businessWar';
import type { Lineup } from './Lineup';
import { seats } from './seats';
import { tradeWar } from './tradeWar';
import { unionBoss } from './unionBoss';

const LINEUPS: Record<number, ((battle: BattleRequest) => Lineup) | undefined> = {
  [battleType.CONSORTIUM]: businessWar,
  [battleType.RICH]: seats,
  [battleType.UNIONBOSS]: unionBoss,
  [battleType.PARTY]: banquet,
  [battleType.TRADE_WAR]: tradeWar,
};

export function lineupFor(battle: BattleRequest): Lineup {
  const lineup = LINEUPS[battle.type]?.(battle);
  if (!lineup) throw new Error(`no lineup is put together for battles of type ${battle.type}`);
  return battle.baList ? { ...lineup, chosen: battle.baList } : lineup;
}
