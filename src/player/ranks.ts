import { MINUTE } from '../core/CommonTime';
import { rankType } from '../core/enums/social';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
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
import type { Num } from './values';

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
export type RankRow = Partial<rankTemp & Omit<unionActivityRankTemp, 'unionName'>>;
export type CrossRankRow = Partial<CrossRankTemp & Omit<CrossUnionRankTemp, 'unionName'>>;

const { VEHICLE_LOOSE_MONEY, UNION } = rankType;
/** Boards that nothing shows while they change. */
const SEASON_BOARDS = [rankType.CONSORTIUM_BATTLE_CUR_WEEK, rankType.CONSORTIUM_BATTLE_LAST_WEEK];
/** Boards of the ranking screen; all others belong to activities. */
const SERVER_BOARDS = [
  rankType.GOLD_SPEED,
  rankType.INVESTMENT_COOPERATION_GOLD_SPEED,
  rankType.CONSORTIUM_TURN_TIMES,
  VEHICLE_LOOSE_MONEY,
  rankType.INVEST_DAY,
  rankType.INVEST_WEEK,
  rankType.FAME_HALL,
  rankType.TALENT_ATTRI,
];

/** Worship brings ten minutes of what the worshipper earns. */
export const worshipGold = ({ goldSpeed }: { goldSpeed: Num }): string =>
  reg.arith.getNumberRemoveDian(reg.arith.mul(goldSpeed, 10 * MINUTE));

/** Rank boards of this server, of all servers, and of activities. */
export class Ranks {
  static readonly resets: (keyof Ranks)[] = ['rankList'];

  /** By rank type or activity id. */
  rankList: Record<number, Board<RankRow>> = {};
  crossRankList: Record<number, Board<CrossRankRow>> = {};

  /** Screens and red points ask as often as they like; a board is fetched every two seconds at most. */
  sendRankMsg(this: UserMgr, board: number): void {
    if (!isFresh(this.rankList[board])) reg.net.sendPbMsg(reg.pb.M_ID_PLAYER_RANK, { type: board });
  }

  sendUnionRankMsg(this: UserMgr, activityId: number): void {
    reg.net.sendPbMsg(reg.pb.M_ID_UNION_ACTIVITY_RANK, { type: activityId });
  }

  /** Parades have no board across servers, unions one of their own. */
  sendCrossRankMsg(this: UserMgr, type: number): void {
    if (type === VEHICLE_LOOSE_MONEY || type === UNION || isFresh(this.crossRankList[type])) return;
    reg.net.sendPbMsg(reg.pb.M_ID_CROSS_PLAYER_RANK, { type });
  }

  sendCrossUnionRankMsg(this: UserMgr): void {
    reg.net.sendPbMsg(reg.pb.M_ID_CROSS_UNION_RANK_LIST, null, reply =>
      this.initCrossRankByMsg({ ...reply, type: UNION }),
    );
  }

  initRankByMsg(this: UserMgr, { type, worldRanks, myRank, value }: smPlayerRanks): void {
    const board = received(worldRanks.rankList, myRank);
    this.rankList[type] = { ...board, value: value || this.rankList[type]?.value };
    if (type === rankType.GOLD_SPEED) {
      this.rank = myRank;
      refresh('main', 'showPlayerRank');
    }
    if (SERVER_BOARDS.includes(type)) refresh('rankingLay', 'updateUiInfo');
    else if (!SEASON_BOARDS.includes(type)) refreshActivityBoards();
  }

  initUnionRankByMsg(this: UserMgr, { type, worldRanks, myRank, value }: smUnionActivityRanks): void {
    this.rankList[type] = { ...received(worldRanks.rankList, myRank), value: value ?? undefined };
    refreshActivityBoards();
  }

  initCrossRankByMsg(
    this: UserMgr,
    { type, worldRanks, myRank }: smCrossPlayerRanks | (smCrossUnionRankList & { type: number }),
  ): void {
    this.crossRankList[type] = received<CrossRankRow>(worldRanks.rankList, myRank);
    refresh('rankingLay', 'updateUiInfo');
  }

  /** Rewards of the business-war season that holds the time, by default the running one. */
  getRankAwardList(this: UserMgr, time = reg.time.getServerTime()): ConsortiumAward[] {
    const { DateToTime } = reg.time;
    const season = Object.values(reg.db.ConsortiumActivityDB ?? {}).find(
      ({ beginDate, endDate }) => DateToTime(beginDate)! <= time && time < DateToTime(endDate)!,
    );
    return reg.db.getDbListBySearch(reg.db.ConsortiumAwardDB, { activityId: season?.activityId ?? 0 });
  }
}

const isFresh = (board?: Board<unknown>) => board !== undefined && reg.time.getServerTime() - board.coolTime <= 1;

const received = <Row>(list: Row[], rank: number): Board<Row> => ({ list, rank, coolTime: reg.time.getServerTime() });

function refreshActivityBoards(): void {
  refresh('activityTimeLimitRank', 'updateRankInfo');
  refresh('rankSingleLay', 'updateUiInfo');
  refresh('rankRewardShow', 'updateUiInfo');
  refresh('activityFestivalMainLay', 'showRankInfo');
  refresh('activityFestivalRankLay', 'updateUiInfo');
}
