/*
 * Keeps the town as the server reports it and works out what may be built or raised, what that
 * costs and how much gold per second it yields. Messages write `buildList` and `buildManagerList`;
 * the talents' workplaces and the newly unlocked managers are then derived from `buildList`, so it
 * has to be stored first. Prices and speeds are not stored here but computed on demand from the
 * tables in `reg.db`. The methods run with the whole `UserMgr` as `this`, which is how they reach
 * talents, missions and money.
 */
import { itemIdType } from '../core/enums/goods';
import { guard } from '../core/guard';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { buildingNanagerTemp, buildingTemp, smBuildingList, smBuildingManagerList } from '../net/records';
import { firstPrize, holdsPrice, levelRow } from './tables';
import type { UserMgr } from './UserMgr';
import { type Num, num, sum } from './values';

/** The first plot of the map; the others follow in steps of 100. */
export const FIRST_BUILDING = 200100;
export const PLOT_STEP = 100;

/** Taps on the mansion that are paid: no finger is faster. */
export const TAPS_A_SECOND = 20;

/** The town: the mansion, buildings, their staff and managers, and the gold they earn. */
export class Buildings {
  static readonly resets: (keyof Buildings)[] = [
    'buildList',
    'buildManagerList',
    'buildIsMultiZhao',
    'buildCountKeyed',
  ];

  /**
   * By `buildingId`. Entries are shallow copies, so arrays such as `talentIds` are still shared
   * with the message.
   */
  buildList: Record<number, buildingTemp> = {};
  buildKeyCount = 0;
  buildCountKeyed = 0;
  /**
   * Stays 0 until the building list arrives; up to then `getBuildIsCanUpdateLv` refuses every
   * building.
   */
  buildMaxLevel = 0;
  /** Level from which a building counts for the managers. */
  buildOpenManagerLevel = 10;
  buildStaffMaxNum = 0;
  /** 1 for a new player. */
  firstNGId = 0;
  /** 1 for a new player. */
  firstStory = 0;
  /** Ten hires a tap. */
  buildIsMultiZhao = false;
  buildManagerList: Record<number, buildingNanagerTemp> = {};
  /** Experience of one manager step. */
  StaffManagerStarPer = 1000;
  StaffManagerStarNum = 0;

  initBuildListByMsg(this: UserMgr, { buildList }: smBuildingList): void {
    this.buildKeyCount = this.buildCountKeyed = buildList.length;
    guard(() => globalThis.sdk?.reportLoginBuilding());
    // The level rows of the first building are counted for all: the cap assumes that each building
    // has as many.
    this.buildMaxLevel = reg.db.getDbListBySearch(reg.db.BuildUpdateDB, { buildingId: FIRST_BUILDING }).length;
    this.buildStaffMaxNum = Object.keys(reg.db.BuilderDB).length;
    this.buildList = Object.fromEntries(buildList.map(building => [building.buildingId, { ...building }]));
    // Having no building at all is what marks a new player.
    const isNewPlayer = buildList.length === 0;
    this.firstNGId = this.firstStory = Number(isNewPlayer);
    if (!isNewPlayer) refresh('main', 'updateBuildUi');
    // Both derivations read `buildList` and must follow its assignment.
    this.updateTalentEmpoyToBuildInfo();
    this.updateBuildManagerData();
    refresh('buildConstituteLay', 'updateData');
  }

  syncUpdateBuildListMsg(this: UserMgr, { buildList }: smBuildingList): void {
    for (const building of buildList) {
      // Quiet, so that managers and talents are derived once after the loop and not for each
      // building. Buildings that the message leaves out keep their entries.
      this.updateBuildByMsg({ building }, true);
      refresh('main', 'updateSingleBuild', building);
      refresh('buildingLay', 'setBuildData', building);
    }
    this.updateBuildManagerData();
    this.updateTalentEmpoyToBuildInfo();
    refresh('buildEmpoyTalentLay', 'updateData');
  }

  /** `isQuiet` leaves the screens to the caller. */
  updateBuildByMsg(this: UserMgr, { building }: { building?: buildingTemp | null }, isQuiet = false): void {
    if (!building) return;
    // Has to be asked before the entry is written below; afterwards every building would look
    // known and the count would stand still.
    if (!this.buildList[building.buildingId]) {
      this.buildKeyCount += 1;
      this.buildCountKeyed = this.buildKeyCount;
      guard(() => globalThis.sdk?.reportBuildingCount());
    }
    this.buildList[building.buildingId] = { ...building };
    if (isQuiet) return;
    refresh('main', 'updateSingleBuild', building);
    // Below that level a building cannot unlock a manager, so the count is skipped.
    if (building.level >= this.buildOpenManagerLevel) this.updateBuildManagerData();
    this.updateTalentEmpoyToBuildInfo();
    refresh('buildEmpoyTalentLay', 'updateData');
    refresh('buildingLay', 'setBuildData', building);
  }

  /** Tells each talent where it works. */
  updateTalentEmpoyToBuildInfo(this: UserMgr): void {
    // Everyone is cleared first; otherwise a talent taken out of a building would keep its old
    // workplace.
    for (const talent of Object.values(this.talentList)) talent.buildingId = 0;
    for (const { buildingId, talentIds } of Object.values(this.buildList)) {
      for (const id of talentIds) {
        const talent = this.talentList[id];
        if (talent) talent.buildingId = buildingId;
      }
    }
  }

  initBuildManagerByMsg(this: UserMgr, { buildMangerList }: smBuildingManagerList): void {
    this.StaffManagerStarNum = Object.keys(reg.db.BuildManagUpdateDB).length;
    // Only an empty list clears the managers. Any other is laid over those already held, so
    // entries it doesn't name remain.
    if (!buildMangerList.length) this.buildManagerList = {};
    for (const manager of buildMangerList) this.buildManagerList[manager.id] = { ...manager };
    // Comes after the server's managers are stored, because it fills gaps and must not start one
    // at 0 that has experience.
    this.updateBuildManagerData();
    refresh('staffSM', 'updateUiInfo');
  }

  updateBuildManagerByMsg(this: UserMgr, { buildManager }: { buildManager?: buildingNanagerTemp | null }): void {
    if (buildManager) this.buildManagerList[buildManager.id] = { ...buildManager };
    refresh('staffSM', 'updateUiInfo');
  }

  /** Managers come by themselves once enough buildings are of level 10. */
  updateBuildManagerData(this: UserMgr): void {
    const grown = this.getMaxBuildLvNum();
    // A shortcut that holds as long as the table never unlocks more managers than there are grown
    // buildings.
    if (grown <= Object.keys(this.buildManagerList).length) return;
    for (const { id, unlockNum } of Object.values(reg.db.BuildManagDB)) {
      // `??=` keeps the experience of a manager who is already there.
      if (unlockNum <= grown) this.buildManagerList[id] ??= { id, exp: 0 };
    }
  }

  /** The plot that may be built on next, in the own town or another one. */
  getLastCanBuildId(this: UserMgr, buildings = this.buildList): number {
    // Counts on from the highest plot and fills no gaps: with 200100 and 200300 built it gives
    // 200400. An empty town gives 200000 + 100, the first plot.
    return Math.max(FIRST_BUILDING - PLOT_STEP, ...Object.keys(buildings).map(Number)) + PLOT_STEP;
  }

  /** Gold for one more member of staff at that count. */
  getBuildStaffCost(this: UserMgr, buildingId: number, staff: number): Num {
    const { arith, db } = reg;
    const cap = db.buildZhaoMuMaxCount;
    // The table is read for the hire to come, hence `staff + 1`; past the cap its last row goes on
    // serving.
    const share = db.BuilderDB[Math.min(staff + 1, cap)]?.Conusme;
    // 0 here means that there is no price, as the building isn't owned or the row is missing, not
    // that hiring is free.
    if (!this.buildList[buildingId] || !share) return 0;
    const price = arith.divByNum(arith.mul(db.BuildBaseDB[buildingId]?.addStaffCost, share), 6);
    // From the cap on the last price grows with a square. If the cap were 100 and
    // `buildZhaoMuSplicData` 0, the hire after 149 would cost (150 / 100 - 0) ** 2 = 2.25 times
    // that price.
    return staff < cap ? price : arith.mul(price, ((staff + 1) / cap - Number(db.buildZhaoMuSplicData)) ** 2);
  }

  getBuildNextCost(this: UserMgr, buildingId: number): Num {
    return this.getBuildStaffCost(buildingId, this.buildList[buildingId]?.staffCount ?? 0);
  }

  getBuildIsCanUnLock(this: UserMgr): boolean {
    const row = reg.db.BuildBaseDB[this.getLastCanBuildId()];
    if (!row || row.companyCount > num(this.missionPassId)) return false;
    if (!reg.arith.isBigSame(this.goldSpeed, row.goldSpeed)) return false;
    const price = firstPrize(row.consume);
    // A plot without a price is free once mission and gold speed suffice. For a level,
    // `getBuildIsCanUpdateLv` takes a missing price as a no.
    if (!price) return true;
    const { PRIZE_DIAMOND_ID, PRIZE_GOLD_ID } = reg.goods;
    const isMoney = price.typeId === PRIZE_DIAMOND_ID || price.typeId === PRIZE_GOLD_ID;
    // A price in anything but diamonds or gold is compared with a holding of 0, whatever the
    // player owns.
    return reg.arith.isBigSame(isMoney ? this.getItemNumByType(price.typeId) : 0, price.count);
  }

  getBuildIsCanUpdateLv(this: UserMgr, buildingId: number): boolean {
    const building = this.buildList[buildingId];
    const row = building && levelRow(buildingId, building.level);
    // The row of the present level carries the staff and the price needed to leave it.
    if (!row || building.level >= this.buildMaxLevel || building.staffCount < row.needStaffCount) return false;
    const price = firstPrize(row.consume);
    return price !== undefined && reg.arith.isBigSame(this.getItemNumByType(price.typeId), price.count);
  }

  getMaxBuildLvNum(this: UserMgr): number {
    return Object.values(this.buildList).filter(building => building.level >= this.buildOpenManagerLevel).length;
  }

  /** What the managers add to every building: 0.1 is a tenth more. */
  getBuildManagerAdd(this: UserMgr): number {
    const steps = Object.values(this.buildManagerList).map(manager => reg.db.BuildManagUpdateDB[stepOf(this, manager)]);
    // The additions are in thousandths: 60 and 40 sum to 100 and give 0.1.
    return sum(steps.map(step => num(step?.addition))) / 1000;
  }

  /** The first row is the price of hiring him. */
  getSingerManagerIsCanUpdate(this: UserMgr, manager: buildingNanagerTemp): boolean {
    const { BuildManagUpdateDB } = reg.db;
    // Without experience the first row is due, otherwise the one after the step reached: at 2500
    // experience and 1000 a step, that is step 2, so row 3.
    const next = manager.exp ? BuildManagUpdateDB[stepOf(this, manager) + 1] : Object.values(BuildManagUpdateDB)[0];
    const needed = firstPrize(next?.consume)?.count;
    return reg.arith.isBigSame(this.getItemNumByType(itemIdType.BUILD_MANAGER_CARD), needed);
  }

  getManagerIsCanUpdate(this: UserMgr): boolean {
    return Object.values(this.buildManagerList).some(manager => this.getSingerManagerIsCanUpdate(manager));
  }

  /**
   * Gold per second. Without a level the building's own counts; whoever walks all buildings hands in the speed of the
   * roster, which is the same for each.
   */
  getSingleStaffBuildGoldSpeed(
    this: UserMgr,
    buildingId: number,
    level?: number,
    talentSpeed: Num = this.getAllTalentSpeed(),
    staff = 1,
  ): string {
    const { arith, db } = reg;
    if (!buildingId) return '0';
    // A count of 0 is paid like 1, so a building without staff still shows a speed.
    const staffGold = arith.mul(arith.add(db.BuildBaseDB[buildingId]?.staffAddGold, talentSpeed), staff || 1);
    // A level of 0 also falls back to the building's own, and to 1 for a plot not yet built. The
    // other additions are brought from their own scales to plain fractions.
    const additions = [
      levelRow(buildingId, level || this.buildList[buildingId]?.level || 1)?.productionAddition,
      this.getSingleBuildMissionAditionByBuildID(buildingId) / 1000,
      arith.div(this.getTalenSkillBuildAdd(buildingId), 100),
      this.getBuildManagerAdd(),
    ];
    // The additions are summed, not multiplied with each other. A staff gold of 10, a talent speed
    // of 40 and 3 staff make 150; additions of 1, 0.2, 0.1 and 0.1 make 1.4, so the result is 210.
    const factor = additions.reduce<string>((total, addition) => arith.add(total, addition), '0');
    return arith.div(arith.mul(arith.mul(staffGold, 1000), factor), 1000) ?? '0';
  }

  getSingleBuildGoldSpeed(this: UserMgr, buildingId: number, level?: number, talentSpeed?: Num): string {
    const staff = this.buildList[buildingId]?.staffCount;
    // An undefined `talentSpeed` passed on here still triggers the default of the parameter.
    return this.getSingleStaffBuildGoldSpeed(buildingId, level, talentSpeed, staff);
  }

  getTotalBuildGoldSpeed(this: UserMgr): string {
    // Taken once for the whole sum; left out, it would be computed anew for every building.
    const talentSpeed = this.getAllTalentSpeed();
    const speedOf = ({ buildingId, level }: buildingTemp) =>
      this.getSingleBuildGoldSpeed(buildingId, level, talentSpeed);
    return reg.arith.sum(Object.values(this.buildList).map(speedOf));
  }

  getMansionIsCanUpdate(this: UserMgr): boolean {
    const { MansionUpdateDB } = reg.db;
    const price = MansionUpdateDB[this.mansionLevel]?.consume;
    // The next row must exist too, so the last level is never offered, even if its row names a
    // price.
    return Boolean(price && MansionUpdateDB[this.mansionLevel + 1]) && holdsPrice(this, price);
  }
}

/**
 * Whole steps only: 2999 experience at 1000 a step is still step 2.
 */
const stepOf = (player: UserMgr, manager: buildingNanagerTemp) => Math.floor(manager.exp / player.StaffManagerStarPer);
