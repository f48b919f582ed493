import { mainButType as B, systemOpenId as S } from '../../../core/enums/home';
import { reg } from '../../../core/registry';
import type { Activity } from '../../../data/rows';
import { activities, activityKind } from '../../../player/activities';
import type { UserMgr } from '../../../player/UserMgr';
import { num } from '../../../player/values';
import { askForBoards } from './requests';

export type Rule = (player: UserMgr) => boolean;

const WEEK = 604800;
/** Activities that pay back what a player has spent, tier by tier. */
const TIERS = 2;
/** The treasure box is for those above this identity. */
const BOX_IDENTITY = 2;

const always: Rule = () => true;
const system =
  (id: number): Rule =>
  player =>
    player.getSystemIsOpenById(id);
/** Buttons come one after another, as the player earns more. */
const earnsFor =
  (button: number): Rule =>
  player =>
    player.speedJudgeMenuShow(button);
const runs =
  (kind: number): Rule =>
  player =>
    player.isActivityIsShowByType(kind);
const both =
  (one: Rule, other: Rule): Rule =>
  player =>
    one(player) && other(player);

/** The edition that authorities review goes without these. */
const unreviewed: Rule = () => !reg.config.isBanShu;
const unaudited: Rule = () => !reg.pageVars.getPageVarAsBoolean('isAudit', false);
const sells: Rule = player => unaudited(player) && reg.config.canPay;

/** Whether the button of a type is there. Rules may ask the server for what their red point needs, once. */
export const SHOWN: Record<number, Rule> = {
  [B.BAG]: always,
  [B.MAIL]: always,
  [B.MANAGER]: player =>
    unreviewed(player) &&
    (player.getSystemIsOpenById(S.SYSTEM_MANAGER) || player.identityId >= num(reg.db.BUILD_MANAGER_UNLOCK_IDENTITY)),
  [B.SHOP]: earnsFor(B.SHOP),
  [B.ACTIVITY_REWARD]: both(runs(activityKind.TASKS), earnsFor(B.ACTIVITY_REWARD)),
  [B.ACTIVITY_RECHARGE]: both(runs(activityKind.RECHARGE), earnsFor(B.ACTIVITY_RECHARGE)),
  [B.ACTIVITY_RANK]: both(runs(activityKind.RANK_RACE), earnsFor(B.ACTIVITY_RANK)),
  [B.OPEN_SERVER]: player =>
    unreviewed(player) &&
    unaudited(player) &&
    reg.time.getServerTime() <= reg.time.getCurZeroTime(player.starSevenActivityTime) + WEEK &&
    player.speedJudgeMenuShow(B.OPEN_SERVER),
  [B.CHARGE_REWARD]: player =>
    runs(TIERS)(player) && player.speedJudgeMenuShow(B.CHARGE_REWARD) && nextTier(player) !== null,
  [B.WEEK_CARD]: player => !reg.config.isIosTiSheng && sells(player) && player.speedJudgeMenuShow(B.WEEK_CARD),
  [B.DAILY]: both(unreviewed, system(S.SYSTEM_DAILY)),
  [B.FRIEND]: always,
  [B.BUILD]: always,
  [B.MISSION]: always,
  [B.INVEST]: always,
  [B.CONSORTIUM]: always,
  [B.RICH]: always,
  [B.TALENT]: always,
  [B.RANK]: player => {
    if (!unreviewed(player) || !player.getSystemIsOpenById(S.SYSTEM_RANK)) return false;
    askForBoards(player);
    return true;
  },
  [B.GUANLI]: always,
  [B.VEHICLE]: system(S.SYSTEM_VEHICLE),
  [B.IDENTITY]: always,
  [B.WISH_RUMOR]: always,
  [B.FREE_GIFT]: player => {
    player.updateFreeGiftStatus();
    return (
      player.getSystemIsOpenById(S.SYSTEM_VEHICLE) &&
      player.isActivityIsShowByType(activityKind.FREE_GIFT) &&
      !player.freeGiftDisappear
    );
  },
  [B.SMALL_GIFT]: player => {
    player.updateisSamllGiftAllBuy();
    return player.isActivityIsShowByType(activityKind.PACKS) && player.speedJudgeMenuShow(B.SMALL_GIFT);
  },
  [B.LUCK_POOL]: system(S.SYSTEM_VEHICLE),
  [B.VIP_SERVER]: player => reg.arith.isBigSame(player.rechargeValue, reg.db.vipRechargeNumber),
  [B.UNION]: both(unreviewed, system(S.SYSTEM_UNION)),
  [B.SIGNIN]: unreviewed,
  [B.FAME_HALL]: system(S.SYSTEM_FAME_HALL),
  [B.COLLEGE]: system(S.SYSTEM_COLLEGE),
  [B.TOP_FORUM]: system(S.SYSTEM_TOP_FORUM),
  [B.ACTIVITY_FESTIVAL]: player =>
    player.isActivityIsShowByType(player.festivalTypeId) && player.speedJudgeMenuShow(B.ACTIVITY_FESTIVAL),
  [B.ABROAD]: ({ curAbroadTask: task }) => num(task?.id) > 0 && num(task?.systemEndTs) > reg.time.getServerTime(),
  [B.ACTIVITY_THREE]: player =>
    !player.isRewardThreeGif && sells(player) && player.speedJudgeMenuShow(B.ACTIVITY_THREE),
  [B.RICH_BOX]: ({ totalRewardBoxCount, identityId }) =>
    totalRewardBoxCount < reg.db.RICHBOX_NEED_INTERAL.split(';').length && identityId > BOX_IDENTITY,
  [B.WELFARE]: both(sells, earnsFor(B.WELFARE)),
  [B.SERVICE]: () => reg.pageVars.getPageVarAsBoolean('hasService', false),
};

/** The picture of the tier that the player can reach next; null once all are claimed. */
export function nextTier(player: UserMgr): string | null {
  const row: Activity | undefined = activities(TIERS)[0];
  const tiers = player.activitys?.[row?.activityId ?? 0] ?? [];
  const next = tiers.findIndex(tier => !tier.isGetReward);
  if (!row || (tiers.length && next < 0)) return null;
  return row.icon.split(';')[Math.max(0, next)] ?? '';
}
