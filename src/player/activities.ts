import { isAudit } from '../core/isAudit';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { Activity } from '../data/rows';
import type {
  activityConditionTemp,
  activityDBTemp,
  smActivityGetReward,
  smActivityList,
  smSyncActivityList,
  TargetTemp,
} from '../net/records';
import type { Spot } from './services';
import type { UserMgr } from './UserMgr';
import { merge, num } from './values';

export type Windows = Record<'beginShowTime' | 'endShowTime' | 'beginTime' | 'endTime', number>;

/** An activity as its screens hold it: its row with the windows in seconds, and the player's progress. */
export interface ActivityEntry {
  activityId: number;
  static: Omit<Activity, keyof Windows> & Windows;
  /** As the server sent it; a race has none before its beginning. */
  list?: activityConditionTemp[];
}

/** Values of `activityType`. */
export const activityKind = {
  LOGIN_GIFT: 1,
  /** Pays back what a player has spent, tier by tier. */
  VIP_TIERS: 2,
  TASKS: 3,
  RANK_RACE: 4,
  RECHARGE: 5,
  FREE_GIFT: 6,
  PACKS: 7,
  UNION_DRIVE: 8,
  WELFARE: 9,
};
/** Each festival is a kind of its own. */
export const isFestival = ({ activityType }: Pick<Activity, 'activityType'>): boolean =>
  activityType >= 20 && activityType <= 50;

/** Values of `childType` within a kind. */
export const PERSONAL_BOARD = 1;
export const UNION_BOARD = 2;
export const FESTIVAL_TASKS = 3;
export const CHOOSE_GIFT = 1;
export const DAILY_PACKS = 1;
export const WEEKLY_PACKS = 2;
export const IDENTITY_FUND = 3;
export const LOGIN_FUND = 4;
export const LUCKY_WHEEL = 1;
export const DISCOUNT_PACKS = 2;

/** Kinds of conditions that are met by paying. */
const PAYMENTS = [1, 3, 16, 36, 37, 54, 55, 56];
/** Of so many gifts the player chooses one. */
export const GIFT_CHOICE = 4;
/** The last place of a union that earns a reward. */
export const LAST_REWARDED_UNION = 30;

/** Timed activities: what runs, what can be claimed, what shines red. */
export class Activities {
  static readonly resets: (keyof Activities)[] = ['activitys', 'curAbroadTask', 'festivalTypeId', 'festivalRed'];

  /** The player's progress by activity; null until the server sent it. */
  activitys: Record<number, activityConditionTemp[]> | null = null;
  /** Activities that make no sense while nothing can be paid. */
  unpayableActivities: number[] = [];
  chooseGiftActivityId = 0;
  festivalTypeId = 0;
  personActivityId = 0;
  festivalRed = false;
  curAbroadTask: (TargetTemp & { state?: boolean }) | null = null;
  isGetIdentityDailyReward = false;
  /** What is shown by this clock, and how it stands. */
  activityPhases = '';

  /** The full list brings the activities themselves; later ones only the progress that changed. */
  initSyncActivityData(this: UserMgr, record: smActivityList | smSyncActivityList, full = false): void {
    this.activitys ??= {};
    for (const { activityId, list } of record.list) this.activitys[activityId] = list;
    if (full) {
      reg.db.ActivityDB = {};
      reg.db.ActivityConditionDB = {};
      this.chooseGiftActivityId = 0;
    }
    if ('dbList' in record) {
      if (record.dbList.length) defineActivities(this, record.dbList, full);
      if (record.acdbList.length) {
        reg.db.ActivityConditionDB = Object.fromEntries(record.acdbList.map(row => [row.conditionId, row]));
      }
    }
    this.updateActivityPayStatus();
    this.fixActivityData();
    refreshActivityScreens();
    this.getFestivalActivityRed();
  }

  /** The server's clock is a moment ahead: its list of a new day comes while it is still the old one here. */
  updateActivityPhases(this: UserMgr): void {
    const shown = Object.values(reg.db.ActivityDB ?? {}).filter(isShown);
    const phases = shown.map(row => row.activityId + phaseOf(windowsOf(row))).join();
    if (phases === this.activityPhases) return;
    this.activityPhases = phases;
    refreshActivityScreens();
  }

  updateActivityPayStatus(this: UserMgr): void {
    const paid = conditions().filter(({ type }) => PAYMENTS.includes(num(type)));
    this.unpayableActivities = reg.config.canPay ? [] : paid.map(({ activityId }) => activityId);
  }

  /** A gift that was taken takes its alternatives along. */
  fixActivityData(this: UserMgr): void {
    const gifts = this.activitys?.[this.chooseGiftActivityId] ?? [];
    for (let first = 0; first < gifts.length; first += GIFT_CHOICE) {
      const choice = gifts.slice(first, first + GIFT_CHOICE);
      if (choice.some(gift => gift.isGetReward)) for (const gift of choice) gift.isGetReward = true;
    }
  }

  /** The server follows a success with the new progress. */
  sendActivityGetRewardMsg(
    this: UserMgr,
    activityId: number,
    conditionId: number,
    reward: string,
    from: Spot,
    done?: (claimed: boolean) => void,
    presidentReward = '',
  ): void {
    const message = reg.pb.M_ID_ACTIVITY_GET_REWARD;
    const claimed = (reply: smActivityGetReward) => {
      const won = reply.isPresidentReward ? presidentReward : reward;
      if (isDone(reply) && won) reg.commonUi.createCommonRewardEffect(won, from);
      done?.(isDone(reply));
    };
    reg.net.sendPbMsg(message, { activityId, conditionId }, claimed, message);
  }

  /** Some tier is reached and not yet claimed. A progress with "-" is never claimable. */
  isActivityCanGetReward(this: UserMgr, records: activityConditionTemp[] = []): boolean {
    return records.some(record => tierState(record) === 'claimable');
  }

  isActivityIsRedByType(this: UserMgr, type: number): boolean {
    const progress = this.activitys ?? {};
    return activities(type).some(
      row => isShown(row) && isFundOpen(this, row) && this.isActivityCanGetReward(progress[row.activityId]),
    );
  }

  isActivityIsShowByType(this: UserMgr, type: number): boolean {
    if (!this.activitys || isAudit()) return false;
    const isHidden = (row: Activity) => this.unpayableActivities.includes(row.activityId);
    const first = activities(type).find(row => isHidden(row) || isShown(row));
    return first !== undefined && !isHidden(first);
  }

  /** A copy, with its windows in seconds. */
  getActivityDBDataByActivityType(this: UserMgr, type: number): (Activity & { dateUint: Windows }) | null {
    const [row] = activities(type);
    return row ? { ...row, dateUint: windowsOf(row) } : null;
  }

  isActivityStartByConditionType(this: UserMgr, type: number): boolean {
    return conditions().some(condition => condition.type === type);
  }

  /** Every tier of the activity, with the player's progress where there is any. */
  getActivityListDefaultData(
    this: UserMgr,
    activityId: number,
    records: activityConditionTemp[] = [],
  ): activityConditionTemp[] {
    const tiers = conditions().filter(tier => tier.activityId === activityId);
    return tiers.map(({ conditionId }) => {
      const progress = records.find(record => record.conditionId === conditionId) ?? {};
      return merge({ conditionId, value: '0', isGetReward: false, startTime: 0 }, progress);
    });
  }

  /** The end of the activity that an offer of the mall belongs to. */
  getShopGoodActivityTime(this: UserMgr, conditionType: number): number {
    const condition = conditions().find(({ type }) => num(type) === conditionType);
    const row = condition && reg.db.ActivityDB[condition.activityId];
    return row ? windowsOf(row).endTime : 0;
  }

  /** Its prizes wait for a while longer. */
  isFestivalOn(this: UserMgr): boolean {
    return this.getFestivalShopEndTime(this.festivalTypeId) > reg.time.getServerTime();
  }

  /** What is lit at festivals waits for the next one. */
  isOutOfSeason(this: UserMgr, goodsId: number): boolean {
    if (this.isFestivalOn()) return false;
    return Object.values(reg.db.FestivalDB ?? {}).some(({ item }) => item.split(',').map(Number).includes(goodsId));
  }

  getFestivalShopEndTime(this: UserMgr, type: number): number {
    const [row] = activities(type);
    return row ? windowsOf(row).endTime : 0;
  }

  /** A rank race is over and its reward waits. */
  isShowRedXianshiChongbang(this: UserMgr): boolean {
    return activities(activityKind.RANK_RACE).some(race => this.isRacePaying(entryOf(race)));
  }

  /** A festival is over, and his place on one of its boards has won something. */
  isFestivalBoardPaying(this: UserMgr): boolean {
    return activities(this.festivalTypeId).some(race => isRace(race) && this.isRacePaying(entryOf(race)));
  }

  /** The player's reward waits. */
  isRacePaying(this: UserMgr, race: ActivityEntry): boolean {
    return phaseOf(race.static) === 'ended' && this.isRaceUnpaid(race);
  }

  /** His place has won something that he hasn't taken. When its last day is over, that is in the mail. */
  isRaceUnpaid(this: UserMgr, { activityId, static: race, list }: ActivityEntry): boolean {
    if (!list?.[0] || list[0].isGetReward) return false;
    const place = this.rankList[activityId]?.rank ?? 0;
    const isRewarded = race.childType !== UNION_BOARD || (place >= 1 && place <= LAST_REWARDED_UNION);
    return isRewarded && this.registerTime < race.endTime;
  }

  isShowRedXianshiChongZhi(this: UserMgr): boolean {
    return this.isActivityIsRedByType(activityKind.RECHARGE);
  }

  isShowRedXianshiRenwu(this: UserMgr): boolean {
    return this.isActivityIsRedByType(activityKind.TASKS);
  }

  isShowRedXianshi(this: UserMgr): boolean {
    return this.isShowRedXianshiChongbang() || this.isShowRedXianshiChongZhi() || this.isShowRedXianshiRenwu();
  }

  getFestivalTotalScore(this: UserMgr): number {
    return Math.trunc(num(this.activitys?.[this.personActivityId]?.[0]?.value));
  }

  /** Sets `festivalRed`. */
  getFestivalActivityRed(this: UserMgr): void {
    const tasks = activities(this.festivalTypeId).find(({ childType }) => childType === FESTIVAL_TASKS);
    const activityId = tasks?.activityId ?? 0;
    const progress = this.getActivityListDefaultData(activityId, this.activitys?.[activityId]);
    this.festivalRed = this.isActivityCanGetReward(progress);
  }
}

/** Players or unions are ranked in it. Festivals have races of their own. */
export const isRace = (row: Pick<Activity, 'activityType' | 'childType'>): boolean =>
  row.activityType === activityKind.RANK_RACE || (isFestival(row) && row.childType <= UNION_BOARD);

const conditions = () => Object.values(reg.db.ActivityConditionDB ?? {});

/** The activities of a kind, the lowest id first. */
export const activities = (type: number) =>
  Object.values(reg.db.ActivityDB ?? {}).filter(({ activityType }) => activityType === type);

function windowsOf(row: Activity): Windows {
  const read = (window: keyof Windows) => reg.time.DateToTime(row[window]) ?? 0;
  return {
    beginShowTime: read('beginShowTime'),
    endShowTime: read('endShowTime'),
    beginTime: read('beginTime'),
    endTime: read('endTime'),
  };
}

const entryOf = (row: Activity): ActivityEntry => ({
  activityId: row.activityId,
  static: { ...row, ...windowsOf(row) },
  list: reg.userMgr.activitys?.[row.activityId],
});

/** What a screen of that kind shows now, the lowest id first. */
export const shownActivities = (type: number): ActivityEntry[] => activities(type).filter(isShown).map(entryOf);

/** Between its end and its last day what was earned can be claimed. */
export function phaseOf({ beginTime, endTime, endShowTime }: Windows): 'announced' | 'running' | 'ended' | 'gone' {
  const now = reg.time.getServerTime();
  if (now < beginTime) return 'announced';
  if (now < endTime) return 'running';
  return now < endShowTime ? 'ended' : 'gone';
}

/** What is done or paid now counts for it. */
export const isRunning = (entry: ActivityEntry): boolean => phaseOf(entry.static) === 'running';

/** How long the phase of an activity goes on. */
export function phaseLeft(windows: Windows): string {
  const ends = { announced: windows.beginTime, running: windows.endTime, ended: windows.endShowTime, gone: 0 };
  return reg.time.getTimeStrByEndTimeDHMS(ends[phaseOf(windows)] - reg.time.getServerTime());
}

/** A progress with "-" reaches nothing. */
export function tierState({
  conditionId,
  isGetReward,
  value,
}: activityConditionTemp): 'open' | 'claimable' | 'claimed' {
  if (isGetReward) return 'claimed';
  const tier = reg.db.ActivityConditionDB?.[conditionId];
  return tier && !value.includes('-') && reg.arith.isBigSame(value, tier.param3) ? 'claimable' : 'open';
}

export function isShown(row: Activity): boolean {
  const { beginShowTime, endShowTime } = windowsOf(row);
  const now = reg.time.getServerTime();
  return beginShowTime <= now && now <= endShowTime;
}

/** Of the packs only the funds have tiers to claim, and only until they end. */
function isFundOpen(player: UserMgr, { activityType, childType }: Activity): boolean {
  if (activityType !== activityKind.PACKS) return true;
  const ends: Record<number, number> = {
    [IDENTITY_FUND]: player.identityFundEndTime,
    [LOGIN_FUND]: player.loginFundEndTime,
  };
  return reg.time.getServerTime() < (ends[childType] ?? 0);
}

function defineActivities(player: UserMgr, list: activityDBTemp[], full: boolean): void {
  reg.db.ActivityDB = Object.fromEntries(list.map(row => [row.activityId, row]));
  for (const row of Object.values(reg.db.ActivityDB)) {
    const { activityId, activityType, childType } = row;
    if (row.conditionalText) [row.conditionalText1, row.conditionalText2] = row.conditionalText.split(';');
    if (full && isRace(row)) {
      if (childType === PERSONAL_BOARD) player.sendRankMsg(activityId);
      else player.sendUnionRankMsg(activityId);
    }
    if (activityType === activityKind.RECHARGE && childType === CHOOSE_GIFT) player.chooseGiftActivityId = activityId;
    if (!isFestival(row)) continue;
    player.festivalTypeId = activityType;
    if (childType === PERSONAL_BOARD) player.personActivityId = activityId;
  }
}

function refreshActivityScreens(): void {
  refresh('activityTimeLimitReward', 'updateState');
  refresh('activityTimeLimitRank', 'updateState');
  refresh('activityUnionLimitRecharge', 'updateState');
  refresh('activityOpenServerLay', 'updateUiInfo');
  refresh('activityRechargeRewardLay', 'updateUiInfo');
  refresh('activityFreeGiftLay', 'updateUiInfo');
  refresh('activitySmallGiftLay', 'updateUiInfo');
  refresh('preferentialLay', 'updateUiInfo');
  refresh('activityFestivalMainLay', 'showUiInfo');
  refresh('chooseGiftLay', 'updateUiInfo');
  refresh('main', 'updateFestivalMenu');
  refresh('activityFestivalShopLay', 'updateState');
}
