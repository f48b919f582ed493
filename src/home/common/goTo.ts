import { itemInputType, shopSingleType, shopType } from '../../core/enums/goods';
import { activityType, mainButType as B, systemGoToId as GO, systemOpenId as S } from '../../core/enums/home';
import { consortiumBigType, unionShopType } from '../../core/enums/rivals';
import { FRIEND_MENU_TYPE, rankType } from '../../core/enums/social';
import { isAudit } from '../../core/isAudit';
import { refresh } from '../../core/refresh';
import { reg, type Screens } from '../../core/registry';
import { activityKind } from '../../player/activities';
import { areCardsSold } from '../../player/cards';
import { num } from '../../player/values';
import { addFingerById, addFingerLay } from '../../ui/common/fingers';
import { closeAbove } from '../../ui/common/layers';
import { ResMgr } from '../../ui/ResMgr';
import type { MainUiControl } from '../MainUiControl';
import {
  buildingToGrow,
  buildingToRaise,
  buildingToStaff,
  cheapestToHire,
  lowestTalent,
  plotToUnlock,
} from './targets';

type Way = (first?: unknown, second?: unknown) => void;

/**
 * Leads the player to where something can be done. Tables give the id as a number, or as "1018:5" with a hint that
 * points at the right place there.
 */
export function goToLayById(id: number | string | null, first?: unknown, second?: unknown): void {
  if (!id) return;
  const [place, hint] = String(id).split(':').map(Number);
  const finger = reg.db.ErJiFingerDB[hint ?? 0];
  if (finger) addFingerById(finger.compPath);
  const name = nameOf(place);
  if (name) WAYS[name](first, second);
}

const nameOf = (place?: number) => (Object.keys(GO) as (keyof typeof GO)[]).find(name => GO[name] === place);

/** False for a way to what this edition doesn't sell, or not now. Who shows the way somewhere asks first. */
export function isWayOpen(id: number | string): boolean {
  const name = nameOf(Number.parseInt(`${id}`, 10));
  return !name || (OFFERED[name]?.() ?? true);
}

const tip = (text: string) => reg.commonUi.createShowTipInfo(text);

/** A screen that may have been left open: what covers it goes, or the way would end where it began. */
const reach = (key: keyof Screens, open: () => void) => {
  open();
  closeAbove(key);
};

const alone = (open: () => void) => () => {
  reg.commonUi.setAllLayDestroy();
  open();
};

/** A tab of the home screen. One whose system is closed says what opens it. */
const tab = (type: number) => () => reg.ui.main?.updateLayByState(type);

const whenOpen =
  (system: number, go: Way, refusal = '系统暂未开启!'): Way =>
  (...about) => {
    if (reg.userMgr.getSystemIsOpenById(system)) go(...about);
    else tip(refusal);
  };

const whenRuns =
  (isRunning: () => boolean, go: Way, refusal = '该活动未开启!'): Way =>
  (...about) =>
    isRunning() ? go(...about) : tip(refusal);

const runs = (kind: number) => () => reg.userMgr.isActivityIsShowByType(kind);
const hasButton = (type: number) => () => reg.ui.main?.isShowBut(type) === true;

/** Of the ways to offers, which are there. */
const OFFERED: Partial<Record<keyof typeof GO, () => boolean>> = {
  CARD_BUY: areCardsSold,
  SHOP_DIAMOND: () => reg.config.canPay && !reg.config.isBanShu,
  RECHARGE_REWARD: () => areCardsSold() && hasButton(B.CHARGE_REWARD)(),
  // To a newcomer, for whom it has yet to begin, it would seem to be over, as to whoever reviews the game without it.
  OPEN_SERVER: () => reg.userMgr.speedJudgeMenuShow(B.OPEN_SERVER) && !reg.config.isBanShu && !isAudit(),
  SMALL_GIFT: runs(activityKind.PACKS),
  ZEROGIFT: hasButton(B.FREE_GIFT),
  // Nobody has won their coins before.
  CONSORTIUM_SHOP: () => reg.userMgr.getSystemIsOpenById(S.SYSTEM_CONSORTIUM),
  CONSORTIUM_BOSS: () => reg.userMgr.getSystemIsOpenById(S.SYSTEM_CONSORTIUM_BOSS),
};

const whenPaid =
  (go: Way): Way =>
  (...about) => {
    if (areCardsSold()) go(...about);
    else reg.commonUi.createShowTipInfoLoading('该功能暂未开放！');
  };

const inTown =
  (go: (home: MainUiControl, ...about: unknown[]) => void): Way =>
  (...about) => {
    const home = reg.ui.main;
    if (!home) return;
    home.comeHome();
    go(home, ...about);
  };

const toTown = inTown(() => {});
const pointAt = inTown((home, id) => home.map.pointAt(Number(id)));

/** The finger points at the building that is found. Without one the player sees his town all the same. */
const building =
  (find: (id: unknown) => number | null, refusal?: string): Way =>
  about => {
    const id = find(about);
    (id ? pointAt : toTown)(id);
    if (!id && refusal) tip(refusal);
  };

/** The talent or vehicle that is found, over the list of all. */
const best =
  <T>(type: number, system: number, find: () => T | null, show: (found: T) => void): Way =>
  () => {
    const found = find();
    tab(type)();
    if (found && reg.userMgr.getSystemIsOpenById(system)) show(found);
  };
const talent = (find: () => { talentId: number } | null) =>
  best(B.TALENT, S.SYSTEM_TALENT, find, ({ talentId }) => reg.commonUi.createTalentUpLay(talentId));
const vehicle = (find: () => { vehicleId: number } | null) =>
  best(B.VEHICLE, S.SYSTEM_VEHICLE, find, ({ vehicleId }) => reg.commonUi.createVehicleLay(vehicleId));

const toDriver = talent(() => {
  reg.userMgr.isTalentShowVehicleEquip = true;
  return reg.userMgr.getFreeVehicleAndIsFreeTalent();
});

const friends = (page: number) => () => reg.commonUi.createFriendListLayer(page);

const tasks = () => reg.commonUi.createRenwuLay();
const achievements = () => reg.commonUi.createRenwuLayAtAchievements();

/** A page of the business war; the first one while that page's system is closed. */
const war = (page: number, system: number) => () => {
  tab(B.CONSORTIUM)();
  if (!reg.userMgr.getSystemIsOpenById(system)) return;
  // The first time the panel is still on its way.
  ResMgr.loadPre('prefabs/consortiumLay', () => refresh('consortium', 'updateData', page));
};

const opening = whenRuns(hasButton(B.OPEN_SERVER), () => reg.commonUi.createActivityOpenServerLay(), '活动已结束');
const treasureBox = whenRuns(hasButton(B.RICH_BOX), () => reg.commonUi.createActivityBoxLay(), '系统暂未开启!');
const timedActivity = (type: number) => () => reg.commonUi.createLimitTimeActivityLay(type);

const mall = (tab: number) => reach('shopLay', () => reg.commonUi.createShopLay(tab));

/** The home of the player's union, and something in it. */
const inUnion =
  (go: Way): Way =>
  (...about) => {
    if (!reg.userMgr.union) tip('你还没有加入商会!');
    else {
      reg.commonUi.createUnionLay();
      go(...about);
    }
  };

const buy = (offer: { goodId: number } | { goodId: 0; mallId: number }) =>
  reg.commonUi.createItemUseLay({ ...offer, autoUse: true, itemState: itemInputType.ITEM_BUY });

const WAYS: Record<keyof typeof GO, Way> = {
  // The town
  BUILD: inTown(({ scrollToMassion, topics }, box) => {
    scrollToMassion();
    // The treasure box stands in the town, and has no way of its own.
    if (box) {
      treasureBox();
      return;
    }
    // Whoever comes to receive visitors would else look for them in all the streets.
    const spot = topics.buildEventList.node.children.find(({ active }) => active);
    if (spot) topics.mainBuildLay.scrollTo(spot);
    else tip('现在没有访客，稍后再来看看');
  }),
  BUILDING_LOCK: building(plotToUnlock, '你没有未解锁的建筑'),
  BUILDING_UPDATE: building(buildingToGrow),
  BUILDING_RECRUIT: building(buildingToStaff),
  BUILDING_ZHAOMU_COST: building(cheapestToHire),
  BUILDING_UPDATE_LV: building(buildingToRaise),
  STAFF_MANAGER: whenOpen(S.SYSTEM_MANAGER, () => reg.commonUi.createStaffSMLay(), '拥有10级建筑可开启管理系统'),
  MASSION: inTown(home => {
    home.scrollToMassion();
    home.showMansionFinger();
  }),
  MANSION_UPDATE: inTown(home => {
    home.scrollToMassion();
    addFingerLay(home.topics.guanliBut.node);
  }),
  GODS_WOMAN: inTown(home => {
    const { nvshenBut } = home.topics;
    home.scrollToTop(1);
    nvshenBut.nvShenLoopUpdate();
    if (nvshenBut.node.active) addFingerLay(nvshenBut.node);
    // While she is away the player hears when she comes.
    else nvshenBut.nvshenCallBack();
  }),
  WISH_RUMOR: () => {
    reg.commonUi.setAllLayDestroy();
    reg.ui.main?.showHeartExplainInfo();
  },
  FAMOUS: whenOpen(
    S.SYSTEM_FAME_HALL,
    alone(() => reg.commonUi.createFamousLay()),
  ),
  COLLEGE: whenOpen(
    S.SYSTEM_COLLEGE,
    alone(() => reg.commonUi.createCollegeLay()),
  ),

  // Business
  INVEST: tab(B.INVEST),
  COOPERATION: tab(B.BUILDLIST),
  EXPAND: () => {
    if (reg.userMgr.getSystemIsOpenById(S.SYSTEM_INVEST)) reg.commonUi.createTalentStudyLay();
    else tab(B.INVEST)();
  },
  MISSION: tab(B.MISSION),
  CONSORTIUM: war(consortiumBigType.CONSORTIUM, S.SYSTEM_CONSORTIUM),
  CONSORTIUM_BOSS: war(consortiumBigType.CONSORTIUM_BOSS, S.SYSTEM_CONSORTIUM_BOSS),
  CONSORTIUM_REWARD: () => {
    tab(B.CONSORTIUM)();
    reg.commonUi.createRankByState(rankType.CONSORTIUM_TURN_TIMES);
  },
  TRADE_WAR: whenOpen(S.SYSTEM_TRADE_WAR, () => {
    tab(B.CONSORTIUM)();
    reg.commonUi.createTradeWarHomeLay();
  }),
  TALENT_BATTLE: tab(B.RICH),

  // Talents and vehicles
  TALENT: id => {
    tab(B.TALENT)();
    reg.commonUi.createTalentUpLay(Number(id));
  },
  TALENT_LV_LITTLE: talent(lowestTalent),
  TALENT_SKILL_LV_LITTLE: talent(() => reg.userMgr.getAllTalentSkillUpdateLittleLv()),
  VEHICLE_NO_EQUIP_TALENT: () => {
    // Until the garage opens nobody's page shows cars. A first payment may have brought one.
    if (reg.userMgr.getSystemIsOpenById(S.SYSTEM_VEHICLE)) toDriver();
    else tab(B.VEHICLE)();
  },
  TALENT_EXCHANGE: () => reg.commonUi.createTalentExchangeLay(),
  VEHICLE: tab(B.VEHICLE),
  VEHICLE_UPDATE: vehicle(() => reg.userMgr.getAllVehicleUpdateMaxStar()),
  VEHICLE_MODIFY: vehicle(() => reg.userMgr.getAllVehicleModifyMaxSkillNum()),
  VEHICLE_SHOW: whenOpen(S.SYSTEM_VEHICLESHOW, () => {
    tab(B.VEHICLE)();
    reg.commonUi.createVehicleShowLay();
  }),

  // The union
  UNION: whenOpen(S.SYSTEM_UNION, () => {
    const message = reg.pb.M_ID_UNION_ALL;
    reg.net.sendPbMsg(
      message,
      null,
      all => {
        reg.userMgr.initUnionAll(all);
        if (reg.userMgr.union) reach('unionLay', () => reg.commonUi.createUnionLay());
        else reg.commonUi.createUnionCreateLay();
      },
      message,
    );
  }),
  UNION_TREASURE_HOUSE: whenOpen(
    S.SYSTEM_UNION,
    inUnion(() => reg.commonUi.createUnionTreasureHouseLay()),
  ),
  UNION_BUILD: whenOpen(
    S.SYSTEM_UNION,
    inUnion(() => reg.commonUi.createUnionBuildingLay()),
  ),
  UNION_SHOP: whenOpen(
    S.SYSTEM_UNION,
    inUnion(shelf => reg.commonUi.createUnionShopLay(Number(shelf ?? unionShopType.ITEM))),
  ),

  // People
  FRIEND: friends(FRIEND_MENU_TYPE.FRIEND_LIST),
  CHAT: friends(FRIEND_MENU_TYPE.WORLD_TALK),
  RANK: whenOpen(S.SYSTEM_RANK, () => reg.commonUi.createRankByState(), '系统未开启'),
  IDENTITY: () => reg.commonUi.createIdentityLayAtUpgrade(),
  TASK_DAILY: whenOpen(S.SYSTEM_DAILY, tasks, '系统未开启'),
  TASK_ACHIEVEMENT: whenOpen(S.SYSTEM_DAILY, achievements, '系统未开启'),
  SIGNIN: () => reach('signInLay', () => reg.commonUi.createSignInLay()),

  // Shops and items
  SHOP_DIAMOND: () => {
    if (reg.config.canPay) mall(shopType.ZS);
    else reg.commonUi.createShowTipInfoLoading('暂不支持支付');
  },
  SHOP_ITEM: () => mall(shopType.DJ),
  SHOP_GOLD: () => mall(reg.config.isIosTiSheng ? shopType.DJ : shopType.LB),
  RICH_SHOP: () => reg.commonUi.createShopSingleLay(shopSingleType.RICH),
  CONSORTIUM_SHOP: () => reg.commonUi.createShopSingleLay(shopSingleType.CONSORTIUM),
  FESTIVAL_SHOP: () => reg.commonUi.createShopSingleLay(shopSingleType.FESTIVAL),
  ITEM_BUY: id => {
    if (Number(id) > 0) buy({ goodId: Number(id) });
  },
  MALL_GOOD_BUY: id => {
    if (reg.userMgr.isCanBuyMallGood(Number(id))) buy({ goodId: 0, mallId: Number(id) });
    else tip('今天购买的次数已用光,请明天再来');
  },
  COMPOSE: id => {
    if (reg.db.GoodsDB[Number(id)]) reg.commonUi.createItemComposeLay(Number(id));
  },
  USE_ITEM: (type, useParam) => {
    if (type) reg.userMgr.isEnoughItemNum({ itemType: Number(type), num: 1, isGoTo: true, isUse: true, useParam });
  },
  LUCK_POOL: () => reg.commonUi.createLuckPoolLay(),

  // Events and offers
  CARD_BUY: whenPaid(() => reg.commonUi.createWeekCardLay()),
  OPEN_SERVER: opening,
  ACTIVITY_OPEN_SERVER: opening,
  RECHARGE_REWARD: whenPaid(
    whenRuns(
      hasButton(B.CHARGE_REWARD),
      tier => reg.commonUi.createActivityRechargeRewardLay(Number(tier ?? 0)),
      '活动已结束',
    ),
  ),
  ZEROGIFT: () => reg.commonUi.createActivityFreeGiftLay(),
  SMALL_GIFT: whenRuns(runs(activityKind.PACKS), () => reg.commonUi.createActivitySmallGiftLay()),
  ACTIVITY_RECHARGE: whenRuns(runs(activityKind.RECHARGE), timedActivity(activityType.TIME_LIMIT_RECHARGE)),
  ACTIVITY_REWARD: whenRuns(runs(activityKind.TASKS), timedActivity(activityType.TIME_LIMIT_REWARD)),
  ACTIVITY_THREE: whenRuns(
    () => !num(reg.userMgr.isBuyedThreeGif),
    () => reg.commonUi.createActivityThreeRechargeLay(),
  ),
  TIME_LIMIT_RANK: whenRuns(
    () => runs(activityKind.RANK_RACE)() && reg.userMgr.speedJudgeMenuShow(B.ACTIVITY_RANK),
    () => reg.commonUi.createActivityTimeLimitRank(),
  ),
};
