/*
 * Decides which buttons of the home screen are there. SHOWN maps each button type to a rule,
 * mostly put together with all() from small conditions: a running activity, an open system, enough
 * earnings, or the edition of the game. Since all() stops at the first condition that fails, later
 * ones with effects, such as the request for the boards, run only if those before them hold.
 * nextTier serves both the visibility of the recharge button and the choice of its picture.
 */
import { mainButType as B, systemOpenId as S } from '../../../core/enums/home';
import { isAudit } from '../../../core/isAudit';
import { reg } from '../../../core/registry';
import type { Activity } from '../../../data/rows';
import { activities, activityKind } from '../../../player/activities';
import { boxThresholds } from '../../../player/boxTasks';
import { areCardsSold } from '../../../player/cards';
import type { UserMgr } from '../../../player/UserMgr';
import { num } from '../../../player/values';
import { askForBoards } from './requests';
import { all, opened, type Rule } from './rule';

/** The treasure box is for those above this identity. */
const BOX_IDENTITY = 2;

const always: Rule = () => true;

function runs(kind: number): Rule {
  return player => player.isActivityIsShowByType(kind);
}

/** Buttons come one after another, as the player earns more. */
function earnsFor(button: number): Rule {
  return player => player.speedJudgeMenuShow(button);
}

/** The edition that authorities review goes without these. */
const unreviewed: Rule = () => !reg.config.isBanShu;
const unaudited: Rule = () => !isAudit();
/**
 * Selling needs both a build that is not under audit and payment switched on in the configuration.
 */
const sells: Rule = player => unaudited(player) && reg.config.canPay;

/**
 * Lets the manager button appear by identity even while its system is still closed.
 */
const isManager: Rule = player => player.identityId >= num(reg.db.BUILD_MANAGER_UNLOCK_IDENTITY);
/**
 * The limit is a midnight, not seven times 24 hours after the start, and the limit itself is still
 * inside.
 */
const isFirstWeek: Rule = ({ starSevenActivityTime }) =>
  reg.time.getServerTime() <= reg.time.getZeroTimeIn(7, starSevenActivityTime);

/** Whether the button of a type is there. A few rules bring up to date what they look at, or ask the server for it. */
export const SHOWN: Record<number, Rule> = {
  [B.BAG]: always,
  [B.MAIL]: always,
  [B.MANAGER]: all(unreviewed, player => opened(S.SYSTEM_MANAGER)(player) || isManager(player)),
  [B.SHOP]: earnsFor(B.SHOP),
  [B.ACTIVITY_REWARD]: all(runs(activityKind.TASKS), earnsFor(B.ACTIVITY_REWARD)),
  [B.ACTIVITY_RECHARGE]: all(runs(activityKind.RECHARGE), earnsFor(B.ACTIVITY_RECHARGE)),
  [B.ACTIVITY_RANK]: all(runs(activityKind.RANK_RACE), earnsFor(B.ACTIVITY_RANK)),
  [B.OPEN_SERVER]: all(unreviewed, unaudited, isFirstWeek, earnsFor(B.OPEN_SERVER)),
  [B.CHARGE_REWARD]: all(runs(activityKind.VIP_TIERS), earnsFor(B.CHARGE_REWARD), player => nextTier(player) !== null),
  [B.WEEK_CARD]: all(areCardsSold, earnsFor(B.WEEK_CARD)),
  [B.DAILY]: all(unreviewed, opened(S.SYSTEM_DAILY)),
  [B.FRIEND]: always,
  [B.BUILD]: always,
  [B.MISSION]: always,
  [B.INVEST]: always,
  [B.CONSORTIUM]: always,
  [B.RICH]: always,
  [B.TALENT]: always,
  [B.RANK]: all(unreviewed, opened(S.SYSTEM_RANK), player => {
    // Called at each look, but marks keeps it from repeating requests. Boards of this server that
    // are missing go first, and a later look asks for those across servers. The answer doesn't
    // wait for a reply.
    askForBoards(player);
    return true;
  }),
  [B.GUANLI]: always,
  [B.VEHICLE]: opened(S.SYSTEM_VEHICLE),
  [B.IDENTITY]: always,
  [B.WISH_RUMOR]: always,
  [B.FREE_GIFT]: player => {
    // Has to come before freeGiftDisappear is read in the next statement.
    player.updateFreeGiftStatus();
    return all(opened(S.SYSTEM_VEHICLE), runs(activityKind.FREE_GIFT))(player) && !player.freeGiftDisappear;
  },
  [B.SMALL_GIFT]: player => {
    // Stands outside all() so that it runs at each look, even when the activity is not running.
    player.updateisSamllGiftAllBuy();
    return all(runs(activityKind.PACKS), earnsFor(B.SMALL_GIFT))(player);
  },
  [B.LUCK_POOL]: opened(S.SYSTEM_VEHICLE),
  [B.VIP_SERVER]: player => reg.arith.isBigSame(player.rechargeValue, reg.db.vipRechargeNumber),
  [B.UNION]: all(unreviewed, opened(S.SYSTEM_UNION)),
  [B.SIGNIN]: unreviewed,
  [B.FAME_HALL]: opened(S.SYSTEM_FAME_HALL),
  [B.COLLEGE]: opened(S.SYSTEM_COLLEGE),
  [B.TOP_FORUM]: opened(S.SYSTEM_TOP_FORUM),
  [B.ACTIVITY_FESTIVAL]: all(player => runs(player.festivalTypeId)(player), earnsFor(B.ACTIVITY_FESTIVAL)),
  // Without a task the button is hidden, and it goes at the very second of systemEndTs.
  [B.ABROAD]: ({ curAbroadTask: task }) => num(task?.id) > 0 && num(task?.systemEndTs) > reg.time.getServerTime(),
  [B.ACTIVITY_THREE]: all(sells, player => !player.isRewardThreeGif, earnsFor(B.ACTIVITY_THREE)),
  // Goes once as many boxes are opened as there are thresholds; the identity must be 3 or higher.
  [B.RICH_BOX]: ({ totalRewardBoxCount, identityId }) =>
    totalRewardBoxCount < boxThresholds().length && identityId > BOX_IDENTITY,
  [B.WELFARE]: all(sells, earnsFor(B.WELFARE)),
  [B.SERVICE]: () => reg.pageVars.getPageVarAsBoolean(reg.pageVars.PV_HAS_SERVICE),
};

/** The picture of the tier that the player can reach next; null once all are claimed. */
export function nextTier(player: UserMgr): string | null {
  const row: Activity | undefined = activities(activityKind.VIP_TIERS)[0];
  const tiers = player.activitys?.[row?.activityId ?? 0] ?? [];
  const next = tiers.findIndex(tier => !tier.isGetReward);
  // A result of -1 means either that no tiers are known or that all are claimed, and the length
  // tells the two apart. Only the second hides the button.
  if (!row || (tiers.length && next < 0)) return null;
  // An unknown tier list falls back to the first picture. A tier beyond the end of the list gives
  // an empty string, not null, so the button stays.
  return row.icon.split(';')[Math.max(0, next)] ?? '';
}
