import { cardStateType, cardType } from '../core/enums/goods';
import { systemOpenId as S } from '../core/enums/home';
import { reg } from '../core/registry';
import { canGrow } from './training';
import type { UserMgr } from './UserMgr';
import { type Num, num } from './values';

/** Hearts below which the guide suggests to collect blessings. */
const FEW_HEARTS = 10;

/** What the player could do at once, by the rows of the growth guide. */
const CHECKS: Record<number, (player: UserMgr) => boolean> = {
  1: player => Object.keys(player.buildList).some(id => canAfford(player, player.getBuildNextCost(Number(id)))),
  2: player => Object.keys(player.buildList).some(id => player.getBuildIsCanUpdateLv(Number(id))),
  3: player => player.getBuildIsCanUnLock(),
  4: player => canAfford(player, player.getCurMissionCostValue()),
  5: player => player.getAllTalentIsCanUpdateOrTuPo(),
  6: player => player.getAllTalentSkillsIsCanUpdate(),
  7: player => player.getIsFreeVehicleAndIsFreeTalent(),
  8: player => player.getAllVehicleIsCanUpdate(),
  9: player => player.getAllVehicleIsCanModify(),
  10: ({ investList }) => {
    const company = investList[1];
    if (!company) return false;
    return company.investmentTimes > 0 || reg.arith.isBigSame(company.currentGold, company.totalGold);
  },
  11: player => player.cooperations.length > 0,
  12: player => Object.values(player.talentLearns).some(site => canGrow(player, site)),
  13: player => player.getMansionIsCanUpdate(),
  14: player =>
    [cardType.WEEK_CARD, cardType.LIFELONG_CARD].some(card => player.getCardStateType(card) === cardStateType.NOBUY),
  15: player => Math.trunc(num(player.heartNum)) < FEW_HEARTS,
};

/** A system that needs no opening. */
const ALWAYS = -1;

/** Where it is done. While that is closed, the way there only tells what opens it. */
const SYSTEMS: Record<number, number> = {
  4: S.SYSTEM_MISSION,
  5: S.SYSTEM_TALENT,
  6: S.SYSTEM_TALENT,
  7: S.SYSTEM_VEHICLE,
  8: S.SYSTEM_VEHICLE,
  9: S.SYSTEM_VEHICLE,
  10: S.SYSTEM_INVEST,
  11: S.SYSTEM_COOPERATION,
  12: S.SYSTEM_INVEST,
};

const canAfford = (player: UserMgr, price: Num) => num(price) > 0 && reg.arith.isBigSame(player.gold, price);

/** The growth guide. */
export class Growth {
  static readonly resets: (keyof Growth)[] = [];

  getSecretBooksIsCanUpdate(this: UserMgr, rowId: number): boolean {
    const isOpen = this.getSystemIsOpenById(SYSTEMS[rowId] ?? ALWAYS);
    return isOpen && (CHECKS[rowId]?.(this) ?? false);
  }
}
