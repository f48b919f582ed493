import type { smGetWorldBossGroupInfo, WorldBossTemp } from '../net/records';
import type { TalentEntry } from './talents';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

/** `ranks` is what the rank query answers. */
export interface TradeWarBoard {
  myRank: number;
  myGate: number;
  ranks: unknown[];
}

export interface TradeWarModel {
  group: number;
  /** 1 to 4, 0 between the sections. */
  timeSection: number;
  /** Id 0 when every boss of the section is beaten. */
  bossInfo: WorldBossTemp;
  isBattleComplete: boolean;
  /** By group, then by section. */
  rankInfo?: Record<number, Record<number, TradeWarBoard>>;
}

/** The trade war: a world boss in four sections a day. */
export class TradeWar {
  static readonly resets: (keyof TradeWar)[] = [];

  tradeWarModel: TradeWarModel | null = null;

  updateTradeWarGroupInfo(this: UserMgr, _record: smGetWorldBossGroupInfo): void {}
  updateTradeWarBossInfo(this: UserMgr, _boss: WorldBossTemp): void {}
  updateTradeWarRankInfo(
    this: UserMgr,
    _group: number,
    _section: number,
    _ranks: unknown[],
    _myRank: number,
    _myGate: number,
  ): void {}

  getTradeWarAvailableTalentList(this: UserMgr): TalentEntry[] {
    return toBuild();
  }
  getFirstTradeWarAvailableTalentId(this: UserMgr): number {
    return toBuild();
  }
  getTradeWarTimeSectionByServerTime(this: UserMgr): number {
    return toBuild();
  }
  getTradeWarTimeSectionEndCdTime(this: UserMgr): number {
    return toBuild();
  }
  getTradeWarRankInfo(this: UserMgr, _group: number, _section: number): TradeWarBoard | null | undefined {
    return toBuild();
  }
  tradeWarRedDot(this: UserMgr): boolean {
    return false;
  }
}
