import { cooperationComposeType, strategyPostType } from '../../src/core/enums/town';
import { reg } from '../../src/core/registry';
import type { investmentLevelTemp } from '../../src/net/records';
import { PAIR, strategyCards } from '../../src/player/companies';
import { findRow } from '../../src/player/tables';
import { worthOf } from '../companies';
import type { Answers, Feature } from '../feature';
import type { Player } from '../player';
import { earn, pay } from '../purse';
import { demand, refusals } from '../refusals';
import { formulas } from '../world';
import { ownTalent } from './talents';
import { siteOf } from './training';

type Strategy = Pick<investmentLevelTemp, 'level' | 'talentIds'>;

declare module '../player' {
  interface Player {
    /** By industry: how far its strategy has come, and which talents help. */
    strategies: Record<number, Strategy>;
  }
}

/** Nobody hears of strategies at his login: no screen leads to them, and their red points would never go out. */
const answers: Answers = {
  M_ID_INVESTEMNT_LEVEL_UP(session, { investmentId }) {
    const strategy = strategyOf(session.player, investmentId);
    const next = findRow(reg.db.StrategyLevelDB, { level: strategy.level + 1 });
    demand(next, refusals.topLevel);
    pay(session, `${reg.db.InvestCompanyDB[investmentId]!.cardsArr}=${next.consume}`);
    strategy.level++;
    return { investmentId, level: strategy.level };
  },

  /** Whoever sends nobody away learns how the strategy stands. */
  M_ID_INVESTEMNT_LEVEL_ADD_TALENT({ player }, { investmentId, talentId, operate }) {
    const strategy = strategyOf(player, investmentId);
    const user = formulas(player);
    const others = strategy.talentIds.filter(id => id !== talentId);
    if (operate === strategyPostType.APPOINT) {
      ownTalent(player, talentId);
      demand(user.getTalentAndSkillById(investmentId).talent.includes(talentId), refusals.notNow);
      others.push(talentId);
    }
    strategy.talentIds = others;
    return { investment: { investmentId, baseGoldSpeed: worthOf(user.getTotalBuildGoldSpeed()), ...strategy } };
  },

  M_ID_COOPERATION_COMPOSE(session, { goodId, type, count }) {
    const isUp = type === cooperationComposeType.COMPOSE;
    const [given] = strategyCards(({ goodsId }) => goodsId === goodId);
    const level = (given?.param1 ?? 0) + (isUp ? 1 : -1);
    const [made] = strategyCards(({ category, param1 }) => category === given?.category && param1 === level);
    demand(made && count > 0 && (!isUp || count % PAIR === 0), refusals.notUsable);
    pay(session, `${goodId}=${count}`);
    earn(session, `${made.goodsId}=${isUp ? count / PAIR : count * PAIR}`);
    return {};
  },
};

/** Each industry in which the player has a company has one; its first level is there from the start. */
function strategyOf(player: Player, investmentId: number): Strategy {
  siteOf(player, investmentId);
  player.strategies[investmentId] ??= { level: 1, talentIds: [] };
  return player.strategies[investmentId];
}

export const strategies: Feature = { answers, begin: () => ({ strategies: {} }) };
