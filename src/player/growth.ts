/*
 * Answers whether the player could act at once on one row of the growth guide.
 * `getSecretBooksIsCanUpdate` looks the row id up in a table of predicates and runs the one it
 * finds on the player. Rows wrapped in `within` first ask whether their system is open. Nothing is
 * stored here, so each call starts from the player's present state.
 */
import { cardType } from '../core/enums/goods';
import { systemOpenId as S } from '../core/enums/home';
import { reg } from '../core/registry';
import { hasCard } from './cards';
import { canGrow } from './training';
import type { UserMgr } from './UserMgr';
import { type Num, num } from './values';

/** Hearts below which the guide suggests collecting blessings. */
const FEW_HEARTS = 10;

type Check = (player: UserMgr) => boolean;

/** While the system is closed in which it is done, the way there only tells what opens it. */
const within =
  (system: number, check: Check): Check =>
  player =>
    player.getSystemIsOpenById(system) && check(player);

/** What the player could do at once, by the rows of the growth guide. */
const CHECKS: Record<number, Check> = {
  1: player => Object.keys(player.buildList).some(id => canAfford(player, player.getBuildNextCost(Number(id)))),
  2: player => Object.keys(player.buildList).some(id => player.getBuildIsCanUpdateLv(Number(id))),
  3: player => player.getBuildIsCanUnLock(),
  4: within(S.SYSTEM_MISSION, player => canAfford(player, player.getCurMissionCostValue())),
  5: within(S.SYSTEM_TALENT, player => player.getAllTalentIsCanUpdateOrTuPo()),
  6: within(S.SYSTEM_TALENT, player => player.getAllTalentSkillsIsCanUpdate()),
  7: within(S.SYSTEM_VEHICLE, player => player.getIsFreeVehicleAndIsFreeTalent()),
  8: within(S.SYSTEM_VEHICLE, player => player.getAllVehicleIsCanUpdate()),
  9: within(S.SYSTEM_VEHICLE, player => player.getAllVehicleIsCanModify()),
  10: within(S.SYSTEM_INVEST, ({ investList }) => {
    // Slot 1 alone decides: `investmentTimes` above 0 is enough, and at 0 the check still passes
    // once `currentGold` has reached `totalGold`.
    const company = investList[1];
    if (!company) return false;
    return company.investmentTimes > 0 || reg.arith.isBigSame(company.currentGold, company.totalGold);
  }),
  11: within(S.SYSTEM_COOPERATION, player => player.cooperations.length > 0),
  12: within(S.SYSTEM_INVEST, player => Object.values(player.talentLearns).some(site => canGrow(player, site))),
  13: player => player.getMansionIsCanUpdate(),
  14: player => [cardType.WEEK_CARD, cardType.LIFELONG_CARD].some(card => !hasCard(player, card)),
  // Fractions are cut off first, so 9.9 hearts pass as 9, while 10 do not.
  15: player => Math.trunc(num(player.heartNum)) < FEW_HEARTS,
};

/**
 * A price of 0 gives false, although any gold would cover it.
 */
const canAfford = (player: UserMgr, price: Num) => num(price) > 0 && reg.arith.isBigSame(player.gold, price);

/** The growth guide. */
export class Growth {
  static readonly resets: (keyof Growth)[] = [];

  getSecretBooksIsCanUpdate(this: UserMgr, rowId: number): boolean {
    // A row id without an entry in the table gives false instead of throwing.
    return CHECKS[rowId]?.(this) ?? false;
  }
}
