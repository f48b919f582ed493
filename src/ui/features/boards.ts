import { reg } from '../../core/registry';

/** How many places a board has, by its kind: 1 for players, 2 for unions. */
const PLACES: Record<number, number> = { 1: 200, 2: 30 };

export function showMyRank(rank: number, kind: number): string {
  const unranked = reg.lang.get('HD_rank_without');
  if (rank < 0) return unranked;
  return rank > (PLACES[kind] ?? Number.POSITIVE_INFINITY) ? `${rank}(${unranked})` : String(rank);
}

/** "东街-3": the stage and how far into it. */
export function getPassLevelStr(missionId: number): string {
  const { maxMissionId, minMissionId } = reg.db;
  const stage =
    missionId >= minMissionId && missionId <= maxMissionId && reg.userMgr.getStateMissionDataByID(missionId);
  return stage ? `${stage.name}-${missionId - stage.pointid + 1}` : '0';
}
