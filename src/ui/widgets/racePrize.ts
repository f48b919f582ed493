import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { type ActivityEntry, phaseOf, UNION_BOARD } from '../../player/activities';
import { playerTiers, rewardOf, type Tier, unionTiers } from '../../player/tiers';
import { tierLabel } from './rows';

/** What each place in a race wins. */
export function tiersOfRace({ activityId, static: { childType } }: ActivityEntry): Tier[] {
  const rows = reg.db.getDbListBySearch(reg.db.ActivityConditionDB, { activityId });
  return (childType === UNION_BOARD ? unionTiers : playerTiers)(rows);
}

/** "第1名", and for unions whether it is for their presidents. */
export function tierTitle({ first, last, isPresident }: Tier): string {
  if (isPresident === undefined) return tierLabel(first, last);
  return tierLabel(first, last) + reg.lang.get(isPresident ? 'common_rank_title4' : 'common_rank_title5');
}

/** Asks for its board. */
export function fetchBoard({ activityId, static: { childType } }: ActivityEntry): void {
  if (childType === UNION_BOARD) reg.userMgr.sendUnionRankMsg(activityId);
  else reg.userMgr.sendRankMsg(activityId);
}

/** Whether the board that is held tells who has won. An earlier one may show another place, and so the wrong prize. */
const isDecided = ({ activityId, static: { endTime } }: ActivityEntry): boolean =>
  (reg.userMgr.rankList[activityId]?.coolTime ?? 0) >= endTime;

/** Once a second, while a screen on which it can end before the player's eyes is open. */
export function awaitDecision(race: ActivityEntry): void {
  if (phaseOf(race.static) === 'ended' && !isDecided(race)) fetchBoard(race);
}

/** Why the own place can't be claimed now; empty as long as its prize waits. */
export function whyNoPrize(race: ActivityEntry): string {
  if (race.list?.[0]?.isGetReward) return '奖励已领取';
  const isCounted = isDecided(race) || !race.list?.[0];
  if (isCounted && reg.userMgr.isRacePaying(race)) return '';
  return {
    announced: '活动还没有开始',
    running: '活动结束后才能领取',
    ended: isCounted ? '没有上榜，没有可领取的奖励' : '排名统计中，请稍候',
    gone: reg.userMgr.isRaceUnpaid(race) ? '奖励已寄到您的邮箱' : '领奖时间已过',
  }[phaseOf(race.static)];
}

/** Claims what the own place has won. The prize floats up from that node. */
export function claimPlace(race: ActivityEntry, from: Node, done: () => void): void {
  const { userMgr } = reg;
  const { activityId } = race;
  const isUnions = race.static.childType === UNION_BOARD;
  const tiers = tiersOfRace(race);
  const prize = (isPresident?: boolean) => rewardOf(tiers, userMgr.rankList[activityId]?.rank ?? -1, isPresident);
  const claimed = (isDone: boolean) => {
    if (!isDone) return;
    for (const progress of [race.list?.[0], userMgr.activitys?.[activityId]?.[0]]) {
      if (progress) progress.isGetReward = true;
    }
    done();
  };
  const own = isUnions ? prize(false) : prize();
  userMgr.sendActivityGetRewardMsg(activityId, 0, own, from.worldPosition, claimed, isUnions ? prize(true) : '');
}
