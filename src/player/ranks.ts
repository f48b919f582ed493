import type { ConsortiumAward } from '../data/rows';
import type {
  CrossRankTemp,
  CrossUnionRankTemp,
  rankTemp,
  smCrossPlayerRanks,
  smCrossUnionRankList,
  smPlayerRanks,
  smUnionActivityRanks,
  unionActivityRankTemp,
} from '../net/records';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

export interface Board<Row> {
  /** The first has rank 1. */
  list: Row[];
  /** The player's own, or his union's; -1 when not on the board. */
  rank: number;
  value?: string;
  /** When the reply came. */
  coolTime: number;
}
/** A player, or a union on union boards. */
export type RankRow = Partial<rankTemp & unionActivityRankTemp>;
export type CrossRankRow = Partial<CrossRankTemp & CrossUnionRankTemp>;

/** Rank boards of this server, of all servers, and of activities. */
export class Ranks {
  static readonly resets: (keyof Ranks)[] = ['rankList', 'consortiumRankAwardList'];

  /** By rank type or activity id. */
  rankList: Record<number, Board<RankRow>> = {};
  crossRankList: Record<number, Board<CrossRankRow>> = {};
  /** Rewards of the running season. */
  consortiumRankAwardList: ConsortiumAward[] | null = null;

  sendRankMsg(this: UserMgr, _board: number): void {}
  sendUnionRankMsg(this: UserMgr, _activityId: number): void {}
  sendCrossRankMsg(this: UserMgr, _rankType: number): void {}
  sendCrossUnionRankMsg(this: UserMgr): void {}
  initRankByMsg(this: UserMgr, _record: smPlayerRanks): void {}
  initUnionRankByMsg(this: UserMgr, _record: smUnionActivityRanks): void {}
  initCrossRankByMsg(this: UserMgr, _record: smCrossPlayerRanks | (smCrossUnionRankList & { type: number })): void {}

  getRankAwardList(this: UserMgr, _time?: number): ConsortiumAward[] {
    return toBuild();
  }
}
