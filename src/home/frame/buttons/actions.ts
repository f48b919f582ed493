import { shopType } from '../../../core/enums/goods';
import { activityType, mainButType as B, systemGoToId as GO } from '../../../core/enums/home';
import { reg } from '../../../core/registry';
import { shownTown } from '../../shownTown';
import { showFanBeiInfo } from '../doubling';

declare module '../../../core/platform' {
  interface Platform {
    /** Opens the channel's customer service. */
    gotoService(): void;
  }
}

const goTo = (id: number) => () => void reg.fun.goToLayById(id);
const tab = (type: number) => () => reg.ui.main?.updateLayByState(type);

/** What lies in the drawer closes it first. */
const drawn = (action: () => void) => () => {
  reg.ui.main?.closeCenter();
  action();
};

/** What the buttons over the player's own town do, by their nodes. */
export const ACTIONS: Record<string, () => void> = {
  // Top bar
  headSpf: () => reg.commonUi.createPlayerInfoLay(),
  addBut: () => reg.commonUi.createShopLay(shopType.ZS),
  goldBg: () => reg.commonUi.createShowTipInfo(reg.arith.getCostStrUnitNumber(reg.userMgr.gold)),
  xinBg: showHeartExplainInfo,
  jinbiSpr: showFanBeiInfo,

  // Tabs
  'leftBottomLay/industryBut': () => reg.ui.main?.showPlayerInfo(true),
  'leftBottomLay/investBut': tab(B.INVEST),
  'leftBottomLay/industrysBut': goTo(GO.COOPERATION),
  'leftBottomLay/richBut': tab(B.RICH),
  'leftBottomLay/consortiumBut': tab(B.CONSORTIUM),
  'leftBottomLay/missionBut': tab(B.MISSION),
  'leftBottomLay/talentBut': tab(B.TALENT),

  // Offers and events at the upper right
  shopBut: () => reg.commonUi.createShopLay(shopType.DJ),
  activityRewardBut: () => reg.commonUi.createLimitTimeActivityLay(activityType.TIME_LIMIT_REWARD),
  activityChargeBut: () => reg.commonUi.createLimitTimeActivityLay(activityType.TIME_LIMIT_RECHARGE),
  activityRankBut: () => reg.commonUi.createActivityTimeLimitRank(),
  freeGiftBut: () => reg.commonUi.createActivityFreeGiftLay(),
  smallGiftBut: () => reg.commonUi.createActivitySmallGiftLay(),
  serviceBut: () => reg.commonUi.createVipServerLay(),
  luckPoolBut: goTo(GO.LUCK_POOL),
  openSevenBut2: goTo(GO.ACTIVITY_OPEN_SERVER),
  festivalActBut: () => reg.commonUi.createActivityCommonLay(),
  threeRechargeBut: () => reg.commonUi.createActivityThreeRechargeLay(),
  monthCardBut: () => reg.commonUi.createWeekCardLay(),
  chargeRewardBut: () => reg.commonUi.createActivityRechargeRewardLay(),
  boxBut: () => reg.commonUi.createActivityBoxLay(),
  rightActiveBut: () => reg.ui.main?.topics.myRightTopLay.fold(),

  // At the left
  abroadBut: () => reg.commonUi.createActivityAbroadLay(),
  welfareBut: () => reg.commonUi.createActivityWelfareLay(),
  'myselfUILay/identityBut': () => reg.commonUi.createIdentityLay(),

  // At the lower right
  dailyBut: goTo(GO.TASK_DAILY),
  friendBut: goTo(GO.FRIEND),
  bagBut: () => reg.commonUi.createBagLay(),
  unionBut: goTo(GO.UNION),

  // In the drawer
  secretBooksBut: drawn(() => reg.commonUi.createSecretBooksLay()),
  mailBut: drawn(() => reg.commonUi.createMailLay()),
  managerBut: drawn(() => reg.commonUi.createStaffSMLay()),
  signInBut: drawn(() => reg.commonUi.createSignInLay()),
  kefuBut: drawn(() => globalThis.sdk?.gotoService()),

  noticeLay: goTo(GO.CHAT),
};

/** Who has blessed the player, and what it brings. Visitors learn nothing. */
export function showHeartExplainInfo(): void {
  if (shownTown.isShowSelf && !reg.config.isBanShu) reg.commonUi.createHeartAddLay();
}
