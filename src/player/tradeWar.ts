import { HOUR, MINUTE } from '../core/CommonTime';
import { systemOpenId } from '../core/enums/home';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { smGetWorldBossGroupInfo, TalentTemp, WorldBossTemp } from '../net/records';
import type { TalentEntry } from './talents';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** A line of a board: who has beaten how many bosses. */
export interface TradeWarRank {
  uid: number;
  name: string;
  gate: number;
  /** Of whoever is at home on another server than his id tells. */
  serverId?: number;
}

export interface TradeWarBoard {
  /** Below 1 for who stands on none. */
  myRank: number;
  myGate: number;
  ranks: TradeWarRank[];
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

  updateTradeWarGroupInfo(this: UserMgr, record: smGetWorldBossGroupInfo): void {
    this.businessCoin = record.businessCoin ?? this.businessCoin;
    this.tradeWarModel = {
      ...this.tradeWarModel,
      group: record.group ?? 0,
      timeSection: record.timeSection ?? 0,
      bossInfo: { bossId: 0, curBlood: 0 },
      isBattleComplete: false,
    };
    if (record.lastChallegeBossInfo) this.updateTradeWarBossInfo(record.lastChallegeBossInfo);
  }

  updateTradeWarBossInfo(this: UserMgr, { bossId, curBlood }: WorldBossTemp): void {
    if (!this.tradeWarModel) return;
    this.tradeWarModel.bossInfo = { bossId, curBlood };
    this.tradeWarModel.isBattleComplete = bossId === 0;
    refresh('consortium', 'updateRedPoint');
  }

  updateTradeWarRankInfo(
    this: UserMgr,
    group: number,
    section: number,
    ranks: TradeWarRank[],
    myRank: number,
    myGate: number,
  ): void {
    if (!this.tradeWarModel) return;
    const boards = this.tradeWarModel.rankInfo ?? {};
    boards[group] = { ...boards[group], [section]: { myRank, myGate, ranks } };
    this.tradeWarModel.rankInfo = boards;
  }

  getTradeWarRankInfo(this: UserMgr, group: number, section: number): TradeWarBoard | null {
    return this.tradeWarModel?.rankInfo?.[group]?.[section] ?? null;
  }

  getTradeWarAvailableTalentList(this: UserMgr): TalentEntry[] {
    return Object.values(this.talentList).filter(talent => mayTrade(talent));
  }

  getFirstTradeWarAvailableTalentId(this: UserMgr): number {
    const [first] = this.getTradeWarAvailableTalentList().sort(reg.sort.talentTradeWarSort);
    return first?.talentId ?? 0;
  }

  /** 1 to 4, 0 between the sections. */
  getTradeWarTimeSectionByServerTime(this: UserMgr): number {
    return sectionAt(reg.time.getServerTime()).section;
  }

  /** Seconds left in the section. */
  getTradeWarTimeSectionEndCdTime(this: UserMgr): number {
    return sectionAt(reg.time.getServerTime()).left;
  }

  tradeWarRedDot(this: UserMgr): boolean {
    if (!this.getSystemIsOpenById(systemOpenId.SYSTEM_TRADE_WAR)) return false;
    const section = this.getTradeWarTimeSectionByServerTime();
    const { timeSection, isBattleComplete } = this.tradeWarModel ?? {};
    const isWon = isBattleComplete && timeSection === section;
    return section > 0 && !isWon && this.getTradeWarAvailableTalentList().length > 0;
  }
}

/** Each talent fights once a section. */
export const mayTrade = (
  { nextChallengeWorldBossTs }: Pick<TalentTemp, 'nextChallengeWorldBossTs'>,
  now = reg.time.getServerTime(),
): boolean => num(nextChallengeWorldBossTs) < now;

/** The sections lie at fixed times of the local day. 1 to 4, 0 between them. */
export function sectionAt(time: number): { section: number; left: number } {
  const date = new Date(time * 1000);
  const clock = date.getHours() * HOUR + date.getMinutes() * MINUTE + date.getSeconds();
  const [length = 0, ...starts] = reg.db.TradeWarTimeParams ?? [];
  const index = starts.findIndex(start => start <= clock && clock < start + length);
  return index < 0 ? { section: 0, left: 0 } : { section: index + 1, left: starts[index]! + length - clock };
}
