import { shopType } from '../../../core/enums/goods';
import { activityType, mainButType as B, systemGoToId as GO } from '../../../core/enums/home';
import { reg } from '../../../core/registry';
import { openPlain } from '../../../ui/common/setups';
import { shownTown } from '../../shownTown';
import { explainDoubling } from '../doubling';

declare module '../../../core/platform' {
  interface Platform {
    /** Opens the channel's customer service. */
    gotoService(): void;
  }
}

const open = (path: string, key: string) => () => openPlain(path, key);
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
  headSpf: open('MAIN_gerenxinxiLay', 'playerInfoLay'),
  addBut: () => reg.commonUi.createShopLay(shopType.ZS),
  goldBg: () => reg.commonUi.createShowTipInfo(reg.arith.getCostStrUnitNumber(reg.userMgr.gold)),
  xinBg: showHeartExplainInfo,
  jinbiSpr: explainDoubling,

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
  activityRankBut: open('HD_chongbangLay', 'activityTimeLimitRank'),
  freeGiftBut: open('HD_lingyuanlibaoLay', 'activityFreeGiftLay'),
  smallGiftBut: open('HD_xyuanlibaoLay', 'activitySmallGiftLay'),
  serviceBut: open('vipLay', 'vipServerLay'),
  luckPoolBut: goTo(GO.LUCK_POOL),
  openSevenBut2: goTo(GO.ACTIVITY_OPEN_SERVER),
  festivalActBut: open('HD_commonLay', 'activityCommonLay'),
  threeRechargeBut: open('HD_shouChongLay', 'activityThreeRechargeLay'),
  rightActiveBut: () => reg.ui.main?.topics.myRightTopLay.fold(),

  // At the left
  monthCardBut: open('HD_tequankaLay', 'WeekCardLay'),
  chargeRewardBut: open('HD_chongzhihaoliLay', 'activityRechargeRewardLay'),
  abroadBut: open('HD_abroadLay', 'activityAbroadLay'),
  welfareBut: open('HD_welfareLay', 'ActivityWelfareLay'),
  boxBut: open('HD_boxLay', 'activityBoxLay'),
  'myselfUILay/identityBut': open('SF_shenfenLay', 'identityLay'),

  // At the lower right
  dailyBut: goTo(GO.TASK_DAILY),
  friendBut: goTo(GO.FRIEND),
  bagBut: open('ITEM_bagLay', 'bagLay'),
  unionBut: goTo(GO.UNION),

  // In the drawer
  secretBooksBut: drawn(open('shoufumijiLay', 'secretBooksLay')),
  mailBut: drawn(open('YJ_youjianLay', 'mailLay')),
  managerBut: drawn(open('GL_jianzhuguanliLay', 'StaffGMLay')),
  signInBut: drawn(open('RW_qiandaoLay', 'signInLay')),
  kefuBut: drawn(() => globalThis.sdk?.gotoService()),

  noticeLay: goTo(GO.CHAT),
};

/** Who has blessed the player, and what it brings. Visitors learn nothing. */
export function showHeartExplainInfo(): void {
  if (shownTown.isShowSelf && !reg.config.isBanShu) openPlain('zhufujiachengLay', 'heartAddLay');
}
