import { profession, talentPropType, talentQualityType } from '../core/enums/town';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { Talent } from '../data/rows';
import type { smTalentList, TalentInChallengeTemp, TalentInConsortiumTemp, TalentTemp } from '../net/records';
import { findRow, firstPrize, holdsPrice } from './tables';
import { GOLD_SKILL, type HeldSkill, skillsOf } from './talentFormulas';
import { mayTrade } from './tradeWar';
import type { UserMgr } from './UserMgr';
import { merge, num } from './values';
import type { VehicleMap } from './vehicles';

/** A talent as held: the record, its row, and the building it works in (0 for none). */
export type TalentEntry = TalentTemp & { static?: Talent; buildingId?: number };
export type TalentMap = Record<number, TalentEntry>;

/** The roster and the questions that screens ask about it. Entries are updated in place, so screens may hold them. */
export class Talents {
  static readonly resets: (keyof Talents)[] = ['talentList', 'isTalentTenUpdate'];

  talentList: TalentMap = {};
  /** Ten levels a press. */
  isTalentTenUpdate = false;
  isTalentShowVehicleEquip = false;
  /** What the open detail screen leafs through. */
  curSelectSkillList: TalentEntry[] | null = null;
  curSelectNoHaveTalentList: Talent[] | null = null;

  initSyncTalentList(this: UserMgr, { list }: smTalentList): void {
    const isAnyNew = list.some(({ talentId }) => !this.talentList[talentId]);
    for (const talent of list) store(this, talent);
    this.refreshTalentUi();
    // They may have learned enough for a skill.
    refresh('talentLay', 'updateRedPoint');
    if (!isAnyNew) return;
    // These list whoever is still to be won apart from the others.
    refresh('talentLay', 'updateUiByState');
    refresh('buildEmpoyTalentLay', 'updateData');
  }

  updateSingleTalent(this: UserMgr, { talent }: { talent?: TalentTemp | null }): void {
    if (talent) store(this, talent);
    this.refreshTalentUi();
  }

  syncTalentInConsortium(this: UserMgr, list: TalentInConsortiumTemp[] = []): void {
    takeCounts(this, list);
  }

  syncTalentInChallenge(this: UserMgr, list: TalentInChallengeTemp[] = []): void {
    takeCounts(this, list);
  }

  refreshTalentUi(this: UserMgr): void {
    refresh('talentUpdateLay', 'updateUiInfo');
    refresh('consortiumEditBALay', 'updateUiInfo');
    refresh('talentExchangeLay', 'updateUiByState');
    refresh('richMyStationLay', 'updateOtherUiInfo');
    refresh('buildConstituteLay', 'updateData');
    refresh('commonItemUseLay', 'updateTalentAttriInfo');
    this.updateTalentEmpoyToBuildInfo();
  }

  /** The best first; while a guide runs by id, so that it finds everybody in the same place. */
  getTalentListByProfession(
    this: UserMgr,
    type?: number,
    qualityClass?: number,
    talents?: TalentMap | null,
    vehicles?: VehicleMap | null,
  ): TalentEntry[] {
    const list = Object.values(talents ?? this.talentList).filter(talent =>
      isWanted(talent.static, type, qualityClass),
    );
    return reg.ngm?.isHaveNovice() ? list.sort(reg.sort.talentNgmSort) : bestFirst(this, list, vehicles);
  }

  getTalentListByProp(this: UserMgr, quality = talentPropType.TALENT_QT_ALL): TalentEntry[] {
    const isAny = !quality || quality === talentPropType.TALENT_QT_ALL;
    return Object.values(this.talentList).filter(({ static: row }) => row && (isAny || row.quality === quality));
  }

  getNoHaveTalentList(this: UserMgr, type?: number, qualityClass?: number, talents?: TalentMap | null): Talent[] {
    const held = talents ?? this.talentList;
    const rows = Object.values(reg.db.TalentDB).filter(row => !held[row.Id] && isWanted(row, type, qualityClass));
    return rows.sort(reg.sort.noHaveSort);
  }

  getTalentListByProfessionOnTalentLay(
    this: UserMgr,
    type?: number,
    qualityClass?: number,
    talents?: TalentMap | null,
    vehicles?: VehicleMap | null,
  ): (TalentEntry | Talent)[] {
    return [
      ...this.getTalentListByProfession(type, qualityClass, talents, vehicles),
      ...this.getNoHaveTalentList(type, qualityClass, talents),
    ];
  }

  /** The others of the same profession: leaders of the industry, then the rest. */
  getTalentListByQuality(this: UserMgr, talentId: number): [Talent[], Talent[]] {
    const own = reg.db.TalentDB[talentId];
    const others = Object.values(reg.db.TalentDB).filter(row => row.type === own?.type && row.Id !== talentId);
    return [others.filter(row => row.isShowEffect === 1), others.filter(row => row.isShowEffect !== 1)];
  }

  /** Whether the next step is affordable: a level, or at the star's cap the next star. */
  getTalentIsCanUpdateOrTuPo(this: UserMgr, talent?: TalentEntry | null): boolean {
    if (!talent) return false;
    if (isAtCap(talent)) return this.getTalentIsCanTuPo(talent);
    return reg.arith.isBigSame(this.talentExp, this.getTalentUpdateCostValue(talent.level));
  }

  getAllTalentIsCanUpdateOrTuPo(this: UserMgr): boolean {
    return Object.values(this.talentList).some(talent => this.getTalentIsCanUpdateOrTuPo(talent));
  }

  getTalentIsCanTuPo(this: UserMgr, talent?: TalentEntry | null): boolean {
    if (!talent || !isAtCap(talent) || !starRow(talent.star + 1)) return false;
    return holdsPrice(this, starRow(talent.star)?.consume);
  }

  getAllTalentIsCanTuPo(this: UserMgr): boolean {
    return Object.values(this.talentList).some(talent => this.getTalentIsCanTuPo(talent));
  }

  /** Gold skills are paid from the talent's own experience, all others with items. Some levels ask for a grown talent. */
  getTalentSkillIsCanUpdate(this: UserMgr, talent: TalentEntry, skillId: number, level = 1): boolean {
    const skillType = reg.db.TalentSkillDB[skillId]?.type;
    const next = findRow(reg.db.TalentSkillUpdateDB, { level, skillType });
    const price = firstPrize(next?.consume);
    if (!next || !price || num(price.count) === 0 || talent.level < num(next.needTalentLv)) return false;
    const held = skillType === GOLD_SKILL ? talent.exp : this.getItemNumByType(price.typeId);
    return num(held) >= num(price.count);
  }

  getTalentSkillsIsCanUpdate(this: UserMgr, talent?: TalentEntry | null): boolean {
    return skillsOf(talent).some(skill => canRaise(this, talent!, skill));
  }

  getTalentGoldUpdateSkillIsCanUpdate(this: UserMgr, talent?: TalentEntry | null): boolean {
    return this.getTalentGoldSkillToRaise(talent) >= 0;
  }

  /** The place of the first skill that he has learned enough for; -1 for none. */
  getTalentGoldSkillToRaise(this: UserMgr, talent?: TalentEntry | null): number {
    return skillsOf(talent).findIndex(skill => skill.static.type === GOLD_SKILL && canRaise(this, talent!, skill));
  }

  getAllTalentSkillsIsCanUpdate(this: UserMgr): boolean {
    return Object.values(this.talentList).some(talent => this.getTalentSkillsIsCanUpdate(talent));
  }

  getTalentAllGoldupdateSkillIsCanUpdate(this: UserMgr): boolean {
    return Object.values(this.talentList).some(talent => this.getTalentGoldUpdateSkillIsCanUpdate(talent));
  }

  /** Lowest level among the skills that can be raised; 0 when there is none, -1 without a talent. */
  getTalentSkillUpdateLittleLv(this: UserMgr, talent?: TalentEntry | null): number {
    if (!talent) return -1;
    const raisable = skillsOf(talent).filter(skill => canRaise(this, talent, skill));
    return raisable.length ? Math.min(...raisable.map(skill => skill.lv)) : 0;
  }

  getAllTalentSkillUpdateLittleLv(this: UserMgr): TalentEntry | null {
    let lowest: { talent: TalentEntry; level: number } | null = null;
    for (const talent of Object.values(this.talentList)) {
      const level = this.getTalentSkillUpdateLittleLv(talent);
      if (level > 0 && level < (lowest?.level ?? Number.POSITIVE_INFINITY)) lowest = { talent, level };
    }
    return lowest?.talent ?? null;
  }

  getTalentIsAvailableForTradeWar(this: UserMgr, talentId: number): boolean {
    const talent = this.talentList[talentId];
    return talent !== undefined && mayTrade(talent);
  }

  isTalentInConsortiumBattle(this: UserMgr, talent?: TalentEntry | null): boolean {
    return talent != null && this.consortium?.talentIdList.includes(talent.talentId) === true;
  }
}

function store(player: UserMgr, record: TalentTemp): void {
  const entry = player.talentList[record.talentId] ?? { ...record };
  player.talentList[record.talentId] = merge(entry, record);
  entry.static = reg.db.TalentDB[record.talentId];
}

/** How rested they are for the business war. */
function takeCounts(player: UserMgr, list: { talentId: number }[]): void {
  for (const counts of list) {
    const talent = player.talentList[counts.talentId];
    if (talent) merge(talent, counts);
  }
  if (list.length) player.refreshTalentUi();
}

/** A profession or class of 0 is any, too. */
function isWanted(row: Talent | undefined, type?: number, qualityClass?: number): boolean {
  const { TALENT_QT_ALL, TALENT_QT_EFFECT } = talentQualityType;
  if (!row || (type && type !== profession.ALL && row.type !== type)) return false;
  if (!qualityClass || qualityClass === TALENT_QT_ALL) return true;
  return (row.isShowEffect === 1) === (qualityClass === TALENT_QT_EFFECT);
}

/** The order of `reg.sort.talentSort`, with its two formulas computed once for each talent. */
function bestFirst(player: UserMgr, talents: TalentEntry[], vehicles?: VehicleMap | null): TalentEntry[] {
  const ranked = talents.map(talent => ({
    talent,
    quality: num(talent.static?.quality),
    aptitude: player.getTalentApt(talent, null, vehicles),
    ability: player.getTalentAllAttriValue(talent),
  }));
  ranked.sort(
    (a, b) =>
      b.quality - a.quality || b.aptitude - a.aptitude || b.ability - a.ability || b.talent.level - a.talent.level,
  );
  return ranked.map(({ talent }) => talent);
}

const starRow = (star: number) => findRow(reg.db.TalentUpdateStarDB, { star });

function isAtCap({ star, level }: TalentEntry): boolean {
  const row = starRow(star);
  return row !== undefined && level >= row.level;
}

const canRaise = (player: UserMgr, talent: TalentEntry, { static: { id, isCanUpdate }, lv }: HeldSkill) =>
  isCanUpdate === 1 && lv > 0 && player.getTalentSkillIsCanUpdate(talent, id, lv);
