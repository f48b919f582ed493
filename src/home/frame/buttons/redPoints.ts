/*
 * Answers, for each button type, whether something waits behind it that the player can collect,
 * use or look at. RED maps the types to rules that take the player state and give a boolean; the
 * helpers around the table hold the checks that several rules share or that are too long for an
 * entry. Rules built with all() start with an opened() check, so the rest is not evaluated while
 * the system is closed. Asking is not free of effects: the rich area rule may send a request and
 * refresh another layer, and the luck pool rule calls into the player first. The flags in marks
 * are shared with the requests and last across calls.
 */
import { cardStateType, cardType, goodsCategory } from '../../../core/enums/goods';
import { mainButType as B, systemOpenId as S, taskStateType } from '../../../core/enums/home';
import { mailGetType, mailReadType, rankCrossType, rankType } from '../../../core/enums/social';
import { refresh } from '../../../core/refresh';
import { reg } from '../../../core/registry';
import { activityKind, DISCOUNT_PACKS } from '../../../player/activities';
import { boxThresholds } from '../../../player/boxTasks';
import { wantsInvesting } from '../../../player/companies';
import { hasParadedToday, mayParade, ownRank } from '../../../player/parades';
import { isSignInDue, openingDayAt, type TaskEntry, type TaskMap } from '../../../player/tasks';
import type { UserMgr } from '../../../player/UserMgr';
import { num } from '../../../player/values';
import { canWorship } from '../../../player/worship';
import { marks } from './marks';
import { askForSeats, BOARDS } from './requests';
import { all, opened, type Rule } from './rule';

/** Categories of goods that want to be used. */
const TO_USE = [goodsCategory.TICKET, goodsCategory.PACK];
/** A seat of the rich area pays after that many seconds. */
const SEAT_TIME = 1800;
/**
 * Narrows the welfare activities down to the discount packs when the welfare rule asks
 * isActiveOpen.
 */
const DISCOUNTS = { activeType: activityKind.WELFARE, childType: DISCOUNT_PACKS };

const { CAN_GET_REWARD } = cardStateType;
const { CLAIMABLE } = taskStateType;

/**
 * A null map counts as no tasks. Without isBegun, being claimable is enough; with it, a claimable
 * task must pass that test as well.
 */
const hasClaimable = (tasks: TaskMap | null, isBegun = (_task: TaskEntry) => true) =>
  Object.values(tasks ?? {}).some(task => reg.fun.getDailyState(task) === CLAIMABLE && isBegun(task));

/** Some threshold is reached, and its chest still closed. */
const hasChest = (thresholds: string[], points: number, isOpened: (threshold: number) => boolean) =>
  thresholds.map(Number).some(threshold => points >= threshold && !isOpened(threshold));

/**
 * A time of 0 counts as long ago, so a reward that was never taken is due. Midnight itself still
 * belongs to the day before, because the comparison includes it.
 */
const isBeforeToday = (time: number) => !time || time <= reg.time.getCurZeroTime();

/** Whether something waits behind the button of a type. */
export const RED: Record<number, Rule> = {
  [B.BAG]: player => TO_USE.some(category => player.isHaveItemByCategory(category)) || player.isHasCompose(),
  [B.MAIL]: player => {
    // A mail with a prize counts until the prize is taken, whether or not it was read; one without
    // counts until it is read. Mails dated later than the server time don't count yet.
    const now = reg.time.getServerTime();
    const waits = player.myMails.some(({ time, prizeStr, getState, readState }) => {
      const isNew = prizeStr ? getState === mailGetType.NO_GET : readState === mailReadType.NO_READ;
      return isNew && time <= now;
    });
    return waits || player.haveNewMes;
  },
  [B.MANAGER]: player => player.getManagerIsCanUpdate(),
  [B.ACTIVITY_REWARD]: player => player.isActivityIsRedByType(activityKind.TASKS),
  [B.ACTIVITY_RECHARGE]: player => player.isActivityIsRedByType(activityKind.RECHARGE),
  [B.ACTIVITY_RANK]: player => player.isShowRedXianshiChongbang(),
  [B.OPEN_SERVER]: player => {
    // A claimable task whose littleType lies beyond the current opening day is held back until
    // that day comes. The chests depend on the points alone.
    const day = openingDayAt(player.starSevenActivityTime, reg.time.getServerTime());
    const isBegun = ({ static: row }: TaskEntry) => num(row?.littleType) <= day;
    const isOpened = (threshold: number) => player.isSevenGetReward(threshold);
    return hasClaimable(player.sevens, isBegun) || hasChest(reg.db.sevenActivityIntegal, player.sevenIntegal, isOpened);
  },
  [B.CHARGE_REWARD]: player => player.isActivityIsRedByType(activityKind.VIP_TIERS),
  [B.WEEK_CARD]: player =>
    [cardType.WEEK_CARD, cardType.LIFELONG_CARD].some(card => player.getCardStateType(card) === CAN_GET_REWARD),
  [B.DAILY]: player => {
    // Only the first three thresholds of the list are looked at; further entries in the table
    // would not make the button red.
    const chests = reg.db.DAILY_TASK_ACTIVE_VALUE.split(';').slice(0, 3);
    const isOpened = (threshold: number) => player.isDialyGetReward(threshold);
    return (
      hasClaimable(player.dailys) ||
      hasChest(chests, player.activeIntegal, isOpened) ||
      hasClaimable(player.sortAchievements)
    );
  },
  [B.FRIEND]: player => player.myApplys.length > 0 || player.myFriends.some(friend => num(friend.noReadNum) > 0),
  [B.INVEST]: all(
    opened(S.SYSTEM_INVEST),
    player => wantsInvesting(player) || player.isHasNewCooperationRequest || player.isTalentRed(),
  ),
  [B.CONSORTIUM]: all(
    opened(S.SYSTEM_CONSORTIUM),
    player => player.hasConsortiumFightTimes() || player.consortiumBossRedDot(),
  ),
  [B.RICH]: all(opened(S.SYSTEM_RICH), player => {
    // Those known from before a lost connection may have been taken since.
    const hasAsked = askForSeats(player);
    const seats = player.richMyStationRanks;
    // Without seats, the call that has just sent the request stops here. Later calls go on, so an
    // unread report can still make the button red while the seats are unknown.
    if (!seats && hasAsked) return false;
    // At 12:00:00 the limit is 11:30:00: a seat last paid at that second counts, one paid a second
    // later does not.
    const due = reg.time.getServerTime() - SEAT_TIME;
    const pays = seats?.some(seat => num(seat.getRewardTime) <= due) ?? false;
    // The layer hears the result only when seats are known, so missing data is not passed on as
    // "nothing to collect".
    if (seats) refresh('richLay', 'updateMyStationButIsRed', pays);
    return pays || player.richReportNoRead;
  }),
  [B.TALENT]: all(
    opened(S.SYSTEM_TALENT),
    player => player.getAllTalentIsCanTuPo() || player.getTalentAllGoldupdateSkillIsCanUpdate(),
  ),
  [B.RANK]: canWorshipSomebody,
  [B.GUANLI]: player => player.getMansionIsCanUpdate(),
  [B.VEHICLE]: all(opened(S.SYSTEM_VEHICLE), player => canParade(player) || hasFullPower(player)),
  [B.IDENTITY]: player => {
    // The speed is compared with the row of the current identity, while the row after it only has
    // to exist. At identity 0 with 100 in row 0, a speed of 100 is enough if there is a row 1; at
    // the last identity no speed is.
    const row = reg.db.StatusDB[player.identityId];
    const isNextReached =
      reg.db.StatusDB[player.identityId + 1] !== undefined &&
      reg.arith.isBigSame(player.getNotAddBeiCardGoldSpeed(), row?.goldSpeed);
    return isNextReached || isBeforeToday(player.identityGetRewardTime);
  },
  [B.WISH_RUMOR]: player => player.isHaveNewWishRumor,
  [B.SMALL_GIFT]: player => player.isActivityIsRedByType(activityKind.PACKS) || player.isGetIdentityDailyReward,
  [B.LUCK_POOL]: player => {
    // Runs at each look, before canExchangeTalent is read below. Moved into the condition, it
    // would be skipped whenever a ticket already settles the answer.
    player.jugeTalentExchange();
    // The second field of the setting is used as an item type, and owning one such item is enough.
    const ticket = num(reg.db.TURN_TABLE_CONSUME.split(';')[1]);
    return (
      num(player.getItemNumByType(ticket)) >= 1 ||
      (marks.FirstLuckPool && player.isLuckPoolButRed()) ||
      player.canExchangeTalent
    );
  },
  // Without a union it leads to those that take him. What he had won in his last one comes by letter.
  [B.UNION]: player =>
    player.getUnionTreasureHouseRedDot() ||
    (player.union !== null &&
      (player.isHaveNewUnionJionList() ||
        player.getUnionBossRedDot() ||
        player.getUnionPartyDot() ||
        hasUnionPrize(player))),
  [B.SIGNIN]: isSignInDue,
  [B.FAME_HALL]: all(opened(S.SYSTEM_FAME_HALL), player => !player.fame?.hasWorship),
  [B.COLLEGE]: all(
    opened(S.SYSTEM_COLLEGE),
    player => (player.collegeLogin && player.collegeStatus === 0) || player.isHasCollegeReward(),
  ),
  [B.TOP_FORUM]: all(
    opened(S.SYSTEM_TOP_FORUM),
    player =>
      player.selfForumIndex() < 0 &&
      (num(player.getItemNumByType(reg.db.CREATE_FORUM_COST_ITEM)) > 0 ||
        player.forumRewards !== null ||
        player.hasForumSkillCanUpgrade()),
  ),
  [B.ACTIVITY_FESTIVAL]: player => player.festivalRed || player.isFestivalBoardPaying(),
  [B.ABROAD]: player => player.curAbroadTask?.state === true,
  // Red from the purchase until the reward is taken; after that the rule in SHOWN removes the
  // button as well.
  [B.ACTIVITY_THREE]: player => num(player.isBuyedThreeGif) !== 0 && !player.isRewardThreeGif,
  [B.RICH_BOX]: player => {
    // The count of opened boxes doubles as the index of the next one, which assumes that they are
    // opened in order. The local name hides the imported opened() within this rule.
    const { totalRewardBoxCount: opened, boxIntegral, boxTasks } = player;
    return (
      Object.values(boxTasks).some(task => reg.fun.getRichBoxState(task) === CLAIMABLE) ||
      boxThresholds().some((threshold, box) => box >= opened && num(boxIntegral) >= threshold)
    );
  },
  // The card's reward counts whenever it can be collected, the packs only while FirstWelfare is
  // still set.
  [B.WELFARE]: player =>
    player.getCardStateType(cardType.MONTH_CARD) === CAN_GET_REWARD ||
    (marks.FirstWelfare && player.isActiveOpen(DISCOUNTS) && !player.isBuyPreferentialOnce()),
};

/**
 * The constants from here on may stand after RED because its rules read them only when called.
 * canWorshipSomebody is named in the table directly, so it has to remain a hoisted function.
 */
const CROSS_BOARDS = [rankType.GOLD_SPEED, rankType.UNION, rankType.VEHICLE_LOOSE_MONEY];

/** The boards across servers only count while the rank button leads to them. */
function canWorshipSomebody(): boolean {
  // Nothing is requested here: the boards come from askForBoards, which the visibility rule of the
  // rank button calls.
  const { BASE, CROSS } = rankCrossType;
  if (BOARDS.some(board => canWorship(board, BASE))) return true;
  return !reg.config.isHideCrossRank && CROSS_BOARDS.some(board => canWorship(board, CROSS));
}

/** What its members have paid for together; its button is inside. */
const hasUnionPrize = (player: UserMgr) =>
  player.isActivityIsShowByType(activityKind.UNION_DRIVE) && player.isActivityIsRedByType(activityKind.UNION_DRIVE);

/**
 * Needs both a rank that entitles the player and no parade yet today.
 */
const canParade = (player: UserMgr) => mayParade(player, ownRank(player)) && !hasParadedToday(player);

/**
 * Depends on a second system besides the one that opens the vehicle button, so that button can be
 * there while this check stays false.
 */
const hasFullPower = (player: UserMgr) =>
  player.getSystemIsOpenById(S.SYSTEM_VEHICLESHOW) && player.vehiclePower >= player.getMaxPower();
