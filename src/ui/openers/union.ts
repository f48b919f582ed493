/*
 * Opens the union's screens: its shop, rankings, member pages, monsters and war. Nothing is asked
 * of the server here: callers bring the records, and a callback hands them to the screen's
 * `setData` or `setState`, while screens that need nothing go through `openPlain`. Two paths
 * differ. A line of talk is kept in `userMgr` and shown only on a screen that is already open. The
 * monster battle is chained: its opener passes on the opener of the end screen, which in turn
 * passes on a step that destroys the battle's node.
 */
import { reg } from '../../core/registry';
import type {
  smUnionFightTalentInfo,
  UnionBossDamageList,
  UnionBossDamageRank,
  UnionBossDamageRankTemp,
  UnionBossTemp,
  UnionFightTalentInfoTemp,
  UnionMemberTemp,
  UnionTemp,
} from '../../net/records';
import { open, opened, openPlain, openUnasked } from '../common/setups';

/** Who hurt a monster, or every blow that it took. */
export interface Harm {
  /**
   * All three fields are optional, so the type doesn't enforce that a ranking or a record of blows
   * is there. `createUnionBossHarm` passes the object on unchecked.
   */
  bossId?: number;
  rankList?: UnionBossDamageRank | null;
  damageRecord?: UnionBossDamageList | null;
}

/** What somebody gave to the union's war. */
export type Donor = Omit<UnionBossDamageRankTemp, 'titlename'> & { titleName: string; city: string };

/** One of the `unionInfoType`s; of another union than the player's own, what was found. */
export interface ShownUnion {
  type: number;
  union?: UnionTemp;
  memberList?: UnionMemberTemp[];
}

/**
 * Merges with the `SetUps` of the common module, and exists for the type checker only. A key has
 * to match the component name given to `open` or `opened`, since the callback's `screen` gets its
 * methods from here. Rename one without the other and the opener no longer compiles.
 */
declare module '../common/setups' {
  interface SetUps {
    UnionBossHarm: { setData(harm: Harm): void };
    UnionBossOpenLay: { setData(boss: UnionBossTemp): void };
    UnionButManager: { setData(data: { state: number; member: UnionMemberTemp }): void };
    UnionFightChooseLay: { setData(info: smUnionFightTalentInfo): void };
    /**
     * Null is a legal argument here: `createUnionFightChooseTalentLay` accepts it and passes it
     * on, so the screen has to handle having no entry.
     */
    UnionFightChooseTalentLay: { setData(entry: UnionFightTalentInfoTemp | null): void };
    UnionFightEntryLay: { setData(info: smUnionFightTalentInfo): void };
    /**
     * This component stands under a node with another name, `unionFightHarmRank`. Look for that
     * name when searching for the open screen, and for this one when searching for its code.
     */
    UnionFightInspireRankLay: { setData(donors: Donor[]): void };
    UnionInfoLay: { setData(union: ShownUnion): void };
    UnionJoinRank: { setState(state: number): void };
    unionSingleTalkLay: { showTalk(line: string): void };
    UnionShopLay: { setState(state: number): void };
    /**
     * Both levels travel together, so the screen needn't work out the old one: a rise from 3 to 4
     * arrives as `{ lastLv: 3, curLv: 4 }`.
     */
    UnionUpdateLay: { setData(levels: { lastLv: number; curLv: number }): void };
  }
}

export const createUnionShopLay = (state: number) =>
  open('JIAZ_duihuaLay', 'unionShopLay', 'UnionShopLay', screen => screen.setState(state));

export const createUnionInfoLay = (union: ShownUnion) =>
  open('JIAZ_jiazuxinxiLay', 'unionInfoLay', 'UnionInfoLay', screen => screen.setData(union));

export const createUnionRankLay = (state: number) =>
  open('JIAZ_jiazubangdanLay', 'unionJoinRank', 'UnionJoinRank', screen => screen.setState(state));

/**
 * Takes a line of the union's talk without ever opening a screen for it.
 */
export function createUnionSingledTalk(line: string): void {
  // Stored before the screen is looked up, so the latest line is kept even when nobody can be
  // shown it. Each call replaces the line before.
  reg.userMgr.unionSingleTalkStr = line;
  // With no such screen open the optional call does nothing.
  opened('unionSingletalkLay', 'unionSingleTalkLay')?.showTalk(line);
}

export const createUnionActivityLay = () => openPlain('JIAZ_dongtaiLay', 'unionActivityLay');

/** An attack on a monster; what it has done follows by itself, also for who can't watch it. */
export const createUnionBossBattle = () =>
  openPlain('JIAZ_zhandouLay', 'unionBossBattleLay', null, createUnionBossBattleEndLay);

/** The battle closes with it. */
export const createUnionBossBattleEndLay = () =>
  openPlain('JIAZ_shengliLay', 'UnionBossBattleEndLay', null, () => reg.ui.unionBossBattleLay?.node?.destroy());

export const createUnionBuildingLay = () => openPlain('JIAZ_jiansheLay', 'unionBuildingLay');

export const createUnionCreateLay = () => openPlain('JIAZ_jiazuLay', 'unionCreateLay');

export const createUnionFightInspireLay = () => openPlain('JZZ_juanzengzijinLay', 'UnionFightInspireLay');

export const createUnionFightUseBookLay = () => openPlain('JZZ_shiyongmijiLay', 'UnionFightUseBookLay');

export const createUnionInnerNoticeLay = () => openPlain('JIAZ_gonggaoLay', 'unionInnerNoticeLay');

/** `shown` runs when a screen is about to stand: until then the one that leads to it is still needed. */
export const createUnionJoinLay = (shown?: () => void) => openPlain('JIAZ_ruzushenqingLay', 'unionJoinLay', shown);

/** `goOn` as for an outcome, if the union has just been founded. */
export const createUnionLay = (goOn?: () => void) => openPlain('JIAZ_zutiLay', 'unionLay', null, goOn);

export const createUnionMemberLay = () => openPlain('JIAZ_chengyuanLay', 'unionMemberLay');

export const createUnionPartyLay = () => openPlain('JIAZ_jiayanLay', 'unionPartyLay');

export const createUnionTreasureHouseLay = () => openPlain('JIAZ_zhencangguanLay', 'unionTreasureHouseLay');

/** Appoints a member, or manages the union. */
export const createUnionButManager = (data: { state: number; member: UnionMemberTemp }) =>
  open('JIAZ_jiazuguanliLay', 'unionButManager', 'UnionButManager', screen => screen.setData(data));

/**
 * `shown` has the same role as for `createUnionJoinLay`. Left out, it reaches `openPlain` as
 * undefined.
 */
export const createUnionModifyLay = (shown?: () => void) => openPlain('JIAZ_xinxixiugaiLay', 'unionModifyLay', shown);

export const createUnionRealCreateLay = (shown?: () => void) =>
  openPlain('JIAZ_chuangjianjiazuLay', 'unionRealCreateLay', shown);

export const createUnionSearchLay = (shown?: () => void) => openPlain('JIAZ_chaxunjiazuLay', 'unionSearchLay', shown);

/** Celebrates a new level. */
export const createUnionUpdateLay = (levels: { lastLv: number; curLv: number }) =>
  openUnasked('JIAZ_shengjiLay', () =>
    open('JIAZ_shengjiLay', 'unionUpdateLay', 'UnionUpdateLay', screen => screen.setData(levels)),
  );

export const createUnionBossLay = () => openPlain('JIAZ_fubenLay', 'unionBossLay');

export const createUnionBossOpenLay = (boss: UnionBossTemp) =>
  open('JIAZ_kaiqifubenLay', 'unionBossOpenLay', 'UnionBossOpenLay', screen => screen.setData(boss));

/**
 * The callback holds the caller's own object, not a copy. Whatever is changed in it before the
 * callback runs is what the screen gets.
 */
export const createUnionBossHarm = (harm: Harm) =>
  open('JIAZ_shanghaijiluLay', 'unionBossHarm', 'UnionBossHarm', screen => screen.setData(harm));

/**
 * Takes the same kind of record as `createUnionFightChooseLay`, so one answer about the union's
 * war can serve both screens.
 */
export const createUnionFightEntryLay = (info: smUnionFightTalentInfo) =>
  open('JZZ_rukouLay', 'unionFightEntryLay', 'UnionFightEntryLay', screen => screen.setData(info));

export const createUnionFightChooseLay = (info: smUnionFightTalentInfo) =>
  open('JZZ_zhenrongLay', 'unionFightChooseLay', 'UnionFightChooseLay', screen => screen.setData(info));

export const createUnionFightChooseTalentLay = (entry: UnionFightTalentInfoTemp | null) =>
  open('JZZ_xuanzerencaiLay', 'unionFightChooseTalentLay', 'UnionFightChooseTalentLay', screen =>
    screen.setData(entry),
  );

/** Whose talents did most in the union's war. */
export const createUnionFightHarmRank = (donors: Donor[]) =>
  open('JZZ_shanghaipaihangLay', 'unionFightHarmRank', 'UnionFightInspireRankLay', screen => screen.setData(donors));
