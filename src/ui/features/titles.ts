import { reg } from '../../core/registry';
import { num } from '../../player/values';
import { getIndetityTotalName, isCity } from './identity';

export { getPlayerServerId } from '../../core/playerIds';

/** Short texts that read the same on every screen. */

export function getFormatIdentityName(identityId: number, place?: string | null): string {
  return reg.db.StatusDB[identityId] ? getIndetityTotalName(identityId, isCity(place) ? place : null) : '';
}

export function getMySelfIdentityName(): string {
  return getFormatIdentityName(reg.userMgr.identityId, ownTitlePlace());
}

/** It changes with each promotion into a wider circle, and when the player moves; `titleName` is that of the login. */
export const ownTitlePlace = (): string => reg.userMgr.getPlayerIdentityName(reg.userMgr.identityId, 1);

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

export const townOf = (serverId: number | null = 0): string =>
  Object.values(reg.userMgr.serverList).find(server => server.serverId === serverId)?.name ?? '';

/** What can be had once a day was had today. */
export function isCardCanGet(time?: number | string | null): boolean {
  return num(time) > 0 && num(time) >= reg.time.getCurZeroTime();
}

const FRIENDSHIPS = [
  { below: 0.25, icon: 'mosheng', name: '陌生' },
  { below: 0.5, icon: 'lianshu', name: '脸熟' },
  { below: 0.75, icon: 'qinqie', name: '亲切' },
];
const CLOSEST = { icon: 'aimei', name: '暧昧' };

/** How well a car of the show knows the player; 1 is as well as can be. */
export function getVehicleFriendIcon(ratio: number): { icon: string; name: string } {
  return FRIENDSHIPS.find(({ below }) => ratio < below) ?? CLOSEST;
}
