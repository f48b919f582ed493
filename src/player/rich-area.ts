/*
 * Gives the finance war its state and method signatures: the seat tables, the held seats by
 * station, the own square and the mark for unread reports. Every method declares its this as
 * UserMgr, so the type checker accepts a call only on the whole player object, whose other members
 * are then within reach.
 */
import type { RichBattle } from '../data/rows';
import type {
  RichAreaRankTemp,
  SelfRichAreaDataTemp,
  smGetRichStationData,
  smRichAreaFightRecordList,
  smRichAreaRankList,
  smRichStationPlayerNum,
  smSelfRichAreaData,
} from '../net/records';
import type { Seat } from './seats';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

/** Who sits where. */
export type ChargedSeat = RichAreaRankTemp & Partial<Seat>;

/** The finance war: who holds which seat, and the player's own square. */
export class RichArea {
  /**
   * The keyof type makes the compiler reject a name that is not a member of this class. The two
   * seat tables are not listed: initUserData fills them from RichBattleDB, and they describe the
   * stations rather than the player.
   */
  static readonly resets: (keyof RichArea)[] = [
    'richAreaRankList',
    'richStationPlayerNums',
    'selfRichList',
    'richReportNoRead',
  ];

  /** Every seat of every station, numbered from 1. */
  RichStationDatas: Record<number, Seat> | null = null;
  /** The number of a seat by station id "_" place. */
  RichRichareaIds: Record<string, number> = {};
  /** Held seats by station; null until asked for. */
  richAreaRankList: Record<number, ChargedSeat[]> | null = null;
  /** Held seats by station; null until asked for. */
  richStationPlayerNums: Record<number, number> | null = null;
  /**
   * Null means that no list has been stored, which is different from an empty list.
   */
  richMyStationRanks: ChargedSeat[] | null = null;
  /** The own square by place. */
  selfRichList: Record<number, SelfRichAreaDataTemp> = {};
  richReportNoRead = false;
  /**
   * Typed unknown, so a reader has to narrow it before touching a member.
   */
  battleResultData: unknown = null;

  sendGetRichRankList(this: UserMgr, _wait?: boolean): void {}
  sendGetRichstationPlayerNum(this: UserMgr): void {}
  sendGetRichStationData(this: UserMgr, _stationId: number): void {}
  sendGetRichPlayerData(this: UserMgr, _playerId: number): void {}
  initRichAreaRankList(this: UserMgr, _record: smRichAreaRankList): void {}
  initRichStationPlayerNum(this: UserMgr, _record: smRichStationPlayerNum): void {}
  initSelfRichAreaData(this: UserMgr, _record: smSelfRichAreaData): void {}
  getRichStationData(this: UserMgr, _record: smGetRichStationData): void {}
  updateSingleRichAreaRank(this: UserMgr, _record: { richAreaRank: RichAreaRankTemp }): void {}
  syncSelfRichAreaData(this: UserMgr, _record: { richAreaData?: SelfRichAreaDataTemp | null }): void {}
  updateTalentSelfRichData(this: UserMgr): void {}
  updateRichGetReward(this: UserMgr, _record: { getRewardTime: number }): void {}
  initRichAreaFightRecordList(this: UserMgr, _record: smRichAreaFightRecordList): void {}
  richReportReadSuccess(this: UserMgr): void {}
  updateRichStationPlayerNum(this: UserMgr, _stationId: number, _count: number): void {}

  /**
   * The Seat half of the result is partial, so callers must allow for a missing station or place.
   */
  chargeStationDataById(this: UserMgr, _seat: RichAreaRankTemp): ChargedSeat {
    return toBuild();
  }
  /**
   * Accepts text as well as a number, because a seat number can arrive as a string, as richareaId
   * does in fight reports.
   */
  getRichStationNameById(this: UserMgr, _seatIndex: number | string): string {
    return toBuild();
  }
  /** Per cent. */
  getRichStationFinanceAdd(this: UserMgr, _stationId?: number, _place?: number): number | undefined {
    return toBuild();
  }
  /**
   * The result has the columns of a station row plus count, so it can be used where a RichBattle
   * row is expected.
   */
  getSelfRichDBSetting(this: UserMgr): RichBattle & { count: number } {
    return toBuild();
  }
  isInSelfRich(this: UserMgr, _talentId: number): boolean {
    return false;
  }
  getSelfRealRichList(this: UserMgr): (SelfRichAreaDataTemp & { pos: number })[] {
    return toBuild();
  }
}
