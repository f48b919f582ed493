import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import type { TradeWarRank } from '../../player/tradeWar';
import { num } from '../../player/values';

interface Ranks {
  rank: number | string;
  time: number | string;
  user: TradeWarRank[];
  self?: number;
  gate?: number;
  error?: unknown;
}

/** Asks the backend for a board of the trade war. When that fails, or brings no board, the one that was there stays. */
export function requestTradeWarRankInfo(group: number, section: number): void {
  const { config, http, userMgr } = reg;
  const params = { action: 'rank', time: section, rank: group, uid: userMgr.playerId };
  const answered = (ranks: unknown) => {
    if (!isBoard(ranks)) return;
    const [rank, time] = [num(ranks.rank), num(ranks.time)];
    userMgr.updateTradeWarRankInfo(rank, time, ranks.user, num(ranks.self), num(ranks.gate));
    refresh('tradeWarRankLay', 'onRankInfoUpdate', rank, time);
    refresh('tradeWarBattleLay', 'updateRankInfos');
    refresh('tradeWarHomeLay', 'updateUiInfo');
  };
  http.sendRequest('worldboss', params, answered, config.baseServerUrl);
}

function isBoard(answer: unknown): answer is Ranks {
  const { error, user } = (answer ?? {}) as Partial<Ranks>;
  return !error && Array.isArray(user) && user.every(row => typeof row?.name === 'string');
}
