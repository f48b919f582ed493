/*
 * Fetches one ranking over HTTP, stores it in the player state and then refreshes the three
 * screens that depend on it.
 */
import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';

interface Ranks {
  rank: number;
  time: number;
  user: unknown[];
  self: number;
  gate: number;
  error?: unknown;
}

/** Asks the backend for a board of the trade war. Nobody hears of it when that fails. */
export function requestTradeWarRankInfo(group: number, section: number): void {
  const { config, http, userMgr } = reg;
  // The names shift here: `section` goes out as `time`, `group` as `rank`.
  const params = { action: 'rank', time: section, rank: group, uid: userMgr.playerId };
  const answered = (ranks: Ranks | -1) => {
    // A plain -1 can come instead of an object, so it is ruled out before fields are read.
    if (ranks === -1 || ranks.error) return;
    const { rank, time, user, self, gate } = ranks;
    // Stored first, because two of the refreshes below pass no values on.
    reg.userMgr.updateTradeWarRankInfo(rank, time, user, self, gate);
    refresh('tradeWarRankLay', 'onRankInfoUpdate', rank, time);
    refresh('tradeWarBattleLay', 'updateRankInfos');
    refresh('tradeWarHomeLay', 'updateUiInfo');
  };
  http.sendRequest('worldboss', params, answered, config.baseServerUrl);
}
