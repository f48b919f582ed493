/*
 * Opens game screens by handing a prefab, a name, a component and a setup callback to the shared
 * openers, which pass the screen to that callback. Simple screens need just one such call; others
 * first check the player's state, store a selection in `reg.userMgr` or ask the server, and open
 * the screen from the reply. What a screen may read from `userMgr` is therefore written before the
 * call that opens it. The guide and the story take another path: they are instantiated here and
 * added as layers with their own order.
 */
import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';
import type { Plot, Talent } from '../../data/rows';
import { engine, type Prefab } from '../../engine';
import type { buildingTemp, PartyTemp, TalentTemp, UnionTemp, VehicleTemp } from '../../net/records';
import { ResMgr } from '../ResMgr';
import { request } from '../request';
import { createDialogInfo } from './dialogs';
import { addLayer } from './layers';
import { type BattleRequest, open, opened, openOrTell, openPlain, type SetUps } from './setups';
import { createShowTipInfo } from './tips';

/** The openers of the features' screens. An open screen refuses a second copy, or takes the new data where that helps. */

export const createSkillInfo = (skill: object) =>
  open('skillInfoLay', 'skillInfoLay', 'skillInfoLay', screen => screen.setData(skill));

export const createBattleResultLay = (result: object) =>
  open('COMMON_battleResultLay', 'commonBattleResultLay', 'CommonBattleResultLay', screen => screen.setData(result));

/**
 * The second and third arguments are the pair by which `opened` finds the screen again.
 * `createVehicleModifyLay` looks for this one by the same two strings, so they must be changed
 * together.
 */
export const createVehicleLay = (vehicleId: number) =>
  open('ZJ_gaizhuangLay', 'vehicleUpdateLay', 'VehicleUpdateLay', screen => screen.setData(vehicleId));

export const createShopSingleLay = (kind: number) =>
  open('SC_dangeShangchengLay', 'shopSingleLay', 'shopSingleLay', screen => screen.setState(kind));

export const createUnionShopLay = (state: number) =>
  open('JIAZ_duihuaLay', 'unionShopLay', 'UnionShopLay', screen => screen.setState(state));

export const createUnionInfoLay = (union: UnionTemp) =>
  open('JIAZ_jiazuxinxiLay', 'unionInfoLay', 'UnionInfoLay', screen => screen.setData(union));

export const createUnionRankLay = (state: number) =>
  open('JIAZ_jiazubangdanLay', 'unionJoinRank', 'UnionJoinRank', screen => screen.setState(state));

export const createLibaokLay = (goodId: number) =>
  open('SC_libaoLay', 'libaoLay', 'LibaoLay', screen => screen.setData(goodId));

export const createVehicleRewardLay = (stationId: number) =>
  open('ZJ_carRewardLay', 'vehicleRewardLay', 'VehicleRewardLay', screen => screen.setData(stationId));

/**
 * `reward` may be null and is passed on as it is, so the screen has to cope with a station change
 * without a reward.
 */
export const createVehicleStationLay = (before: object, after: object, reward: string | null) =>
  open('ZJ_zantaiLay', 'vehicleStationLay', 'VehicleStationLay', screen => screen.setData(before, after, reward));

export const createVehicleGoodLay = (reward: string, id: number, isCrit: number) =>
  open('ZJ_wupinLay', 'vehicleGoodLay', 'VehicleGoodLay', screen => screen.setData(reward, id, isCrit));

export const createCollegeChooseTalentLay = (classId: number) =>
  open('DX_xuanzerencaiLay', 'collegeChooseTalentLay', 'CollegeChooseTalentLay', screen => screen.setData(classId));

export const createCollegeRankRewardLay = (level: number) =>
  open('DX_jiangliLay', 'collegeRankReward', 'CollegeRankReward', screen => screen.setData(level));

export const createBuildingDetailLay = (building: buildingTemp) =>
  open('JZ_xianqing', 'buildingDetailLay', 'BuildingDetailLay', screen => screen.setData(building));

export const createBuildConstituteLay = (buildId: number) =>
  open('JZ_renmingLay', 'buildConstituteLay', 'BuildConstituteLay', screen => screen.setData(buildId));

export const createLimitTimeActivityLay = (state: number) =>
  open('HD_huodongLay', 'activityTimeLimitReward', 'ActivityTimeLimitReward', screen => screen.setData(state));

export const createGoldSpeedRewardLay = (titles: number[]) =>
  open('ZS_chengjiuLay', 'goldSpeedAchieveLay', 'GoldSpeedAchieveLay', screen => screen.setData(titles));

/**
 * This screen takes its value wrapped in an object, unlike the neighbours that hand over the bare
 * number.
 */
export const createPrivilegeTipsLay = (type: number) =>
  open('TQ_privilegeLay', 'privilegeTipsLay', 'PrivilegeTipsLay', screen => screen.setData({ type }));

/**
 * The default is read from `reg.enum` at each call, not when the module loads, so the registry
 * need not be filled before this import.
 */
export const createChangeNameByState = (kind: number = reg.enum.changeNameType.PLAYER_CHANGE_NAME) =>
  open('MAIN_gaimingziLay', 'changeNameLay', 'ChangeNameLay', screen => screen.setState(kind));

export const createShopLay = (tab: number) =>
  openOrTell('SC_shangchengLay', 'shopLay', 'ShopLay', screen => screen.setState(tab));

/**
 * Both arguments may be left out and then reach `setData` as undefined.
 */
export const createVehicleListLay = (vehicles?: VehicleTemp[], player?: object) =>
  openOrTell('ZJ_zuojiaLay', 'vehicleLay', 'VehicleLay', screen => screen.setData(vehicles, player));

/**
 * The player's own record gets a tip instead of the menu; the comparison is strict, so both ids
 * must be numbers.
 */
export function createFirendButManager(record: { friend: { playerId: number } }): void {
  if (record.friend.playerId === reg.userMgr.playerId) createShowTipInfo('您不能对自己进行操作!');
  else open('BTN_butManager', 'butManager', 'ButManager', screen => screen.setData(record));
}

/**
 * Callers may pass the result of a search directly: null or undefined means that no building
 * matched, and the player is told so.
 */
export function createBuildLay(building: buildingTemp | null | undefined): void {
  if (building) open('JZ_jianzhuLay', 'BuildingLay', 'BuildingLay', screen => screen.setBuildData(building));
  else createShowTipInfo('没有符合条件的建筑');
}

/**
 * Either argument may be missing and is filled in on its own, so a call with just a type shows
 * that board in the base scope. `??` keeps a passed 0, which `||` would replace by the default.
 */
export function createRankByState(type?: number, scope?: number): void {
  const { rankType, rankCrossType } = reg.enum;
  const board = [type ?? rankType.GOLD_SPEED, scope ?? rankCrossType.BASE] as const;
  open('PHB_paihangbangLay', 'rankingLay', 'RankingLay', screen => screen.setState(...board));
}

/** One of the talents that the player doesn't own; the screen pages through the list. */
export function createShowTalentInfo(talentId: number, profession?: number, list?: Talent[]): void {
  // The list is stored before the screen opens, because `setData` gets nothing but the id. A
  // passed list wins over `profession`, even when it is empty; without both, all professions are
  // taken.
  const { userMgr } = reg;
  userMgr.curSelectNoHaveTalentList = list ?? userMgr.getNoHaveTalentList(profession ?? reg.enum.profession.ALL);
  open('RC_rencaiLay', 'talentInfoLay', 'TalentInfoLay', screen => screen.setData(talentId));
}

/**
 * An id of 0 leaves at once and keeps the stored list. Any other id replaces the list first and is
 * then looked up among the owned talents, so an unknown id changes the selection but opens no
 * screen.
 */
export function createTalentUpLay(talentId: number, profession?: number, list?: TalentTemp[]): void {
  if (!talentId) return;
  const { userMgr } = reg;
  userMgr.curSelectSkillList = list ?? userMgr.getTalentListByProfession(profession ?? reg.enum.profession.ALL);
  const talent = userMgr.talentList?.[talentId];
  if (talent) open('RC_shengjiLay', 'talentUpdateLay', 'TalentUpdateLay', screen => screen.setData(talent));
}

/**
 * Shows the tip itself when the talent system is closed, so callers have nothing to do on false
 * but return.
 */
function hasTalents(): boolean {
  const isOpen = reg.fun.getSystemIsOpenById(reg.enum.systemOpenId.SYSTEM_TALENT);
  if (!isOpen) createShowTipInfo('人才系统未开启！');
  return isOpen;
}

/**
 * The arguments are kept as a tuple, so that the spread in the callback still has a fixed length
 * and order for the type check. `investId` and `state` may be undefined.
 */
export function createTalentBuildSkillLay(buildId: number, investId?: number, state?: number): void {
  if (!hasTalents()) return;
  const place = [buildId, investId, state] as const;
  open('RC_rencaijinengLay', 'talentBuildSkillLay', 'TalentBuildSkillLay', screen => screen.setData(...place));
}

/**
 * Passes the same gate and the same three values as `createTalentBuildSkillLay`, but opens the
 * screen for choosing a talent.
 */
export function createBuildEmpoyTalentLay(buildId: number, investId?: number, state?: number): void {
  if (!hasTalents()) return;
  const place = [buildId, investId, state] as const;
  open('JZ_xuanzerencaiLay', 'buildEmpoyTalentLay', 'BuildEmpoyTalentLay', screen => screen.setData(...place));
}

/** The lineup editor. A business war that still runs comes first. */
export function createBattleArrayLay(battle: BattleRequest | null): void {
  if (!battle) return;
  const { userMgr } = reg;
  // This check comes before the writes below, so a challenge to oneself leaves the stored
  // consortium target untouched.
  if (battle.fightUserId === userMgr.playerId) {
    createShowTipInfo('你不能挑战自己');
    return;
  }
  // The target is stored before the running war is looked at, so it stays in `userMgr` whatever
  // the player answers. Missing parts become 0: a battle without `recordTime` stores 0 and not the
  // time of an earlier one.
  if (battle.type === reg.enum.battleType.CONSORTIUM) {
    userMgr.consortiumFightUserId = battle.fightUserId ?? 0;
    userMgr.consortiumAttackType = battle.atackType ?? 0;
    userMgr.consortiumRecordTime = battle.recordTime ?? 0;
    // A set `enemyUserId` counts as a war in progress. The dialog then replaces the editor for
    // this call; neither answer opens the editor.
    if (userMgr.consortium?.enemyUserId) {
      createDialogInfo({
        title: reg.lang.get('GK_Tip'),
        content: '您正处于商战中,是否进入!',
        // `void` drops the result of the jump, so the handler returns nothing to the dialog.
        rightFun: () => void reg.fun.goToLayById(reg.enum.systemGoToId.CONSORTIUM),
        leftFun: () => {},
      });
      return;
    }
  }
  open('SZ_zhenrongbianjiLay', 'consortiumEditBALay', 'ConsortiumEditBALay', screen => screen.setData(battle));
}

/** Rerolls a skill, for a card or for gold, and shows the result. */
export function createVehicleModifyLay(vehicleId: number, pos: number, withCard: boolean): void {
  const { userMgr } = reg;
  const vehicle = userMgr.vehicleList?.[vehicleId];
  if (!vehicle) return;
  // A card reroll costs one card; a gold reroll costs what `getVehicleCurModifyCost` gives for
  // this vehicle now. The check below gets either price in the same shape.
  const price = withCard
    ? { itemType: reg.enum.itemIdType.VEHICLE_MODIFY_CARD, num: 1 }
    : { itemType: reg.goods.PRIZE_GOLD_ID, num: userMgr.getVehicleCurModifyCost(vehicle) };
  // Without enough of the item nothing is sent, so the vehicle and its screens stay as they are.
  if (!userMgr.isEnoughItemNum({ ...price, isGoTo: 1 })) return;
  request(reg.pb.M_ID_VEHICLE_MODIFY_DATA, { vehicleId, pos, customModify: withCard }, reply => {
    // The reply is written to the very object read from `vehicleList`, and before `loopUpdate`, so
    // the refreshed vehicle screen can already see the new count. Nothing is changed ahead of the
    // reply.
    vehicle.modifyTimes = reply.modifyTimes;
    // The vehicle screen may have been closed while the request was under way; then just the
    // result is shown.
    opened('vehicleUpdateLay', 'VehicleUpdateLay')?.loopUpdate();
    openOrTell('ZJ_gaizhuangjieguoLay', 'vehicleModifyLay', 'VehicleModifyLay', screen => screen.setData(reply));
  });
}

/** Asks for a class and opens its screen with what the server says of it. */
function askForClass(classId: number, then: () => void): void {
  // The class is stored before `then` runs, because the screens opened there are given just the
  // id.
  request(reg.pb.M_ID_DAXUE_GET_CLASSINFO, { classId }, reply => {
    reg.userMgr.updateClassInfo(reply);
    then();
  });
}

export const createCollegeStationLay = (classId: number) =>
  askForClass(classId, () =>
    open('DX_zuoweiLay', 'collegeStationLay', 'CollegeStationLay', screen => screen.setData(classId)),
  );

/**
 * Waits for fresh class data just like `createCollegeStationLay`; calling `open` directly would
 * skip the update of `userMgr`.
 */
export const createCollegeEndRewardLay = (classId: number) =>
  askForClass(classId, () =>
    open('DX_endRewardLay', 'collegeEndRewardLay', 'CollegeEndRewardLay', screen => screen.setData(classId)),
  );

/**
 * The sound is played inside the setup callback, so it goes with the screen being set up and not
 * with the call.
 */
export function createTalentStudyRewardLay(talentIds: number[], exp: number): void {
  open('TZ_talentExpLay', 'tzTalentExpLay', 'TzTalentExpLay', screen => {
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_CONGRATULATION);
    screen.setData(talentIds, exp);
  });
}

const openParty = (party: PartyTemp | null) =>
  open('YH_partyMainLay', 'partyMainLay', 'PartyMainLay', screen => screen.setData(party));

/** The table that the player has just opened, and above it the good news. */
export function openPartySucceed(): void {
  openParty(reg.userMgr.myPartyInfo);
  // The prefab of the party screen is asked for again to learn when it has loaded. Opening the
  // good news without this wait could put it beneath the table if its own prefab came first.
  ResMgr.loadPre('prefabs/YH_partyMainLay', () => openPlain('YH_succeedLay', 'partySucceedLay'));
}

/**
 * The list of parties closes when the reply is handled, not at the tap, so it stays visible while
 * the player waits.
 */
export function enterPartyMainLay(tableId: number): void {
  request(reg.pb.M_ID_PARTY_ENTER, { tableId }, ({ party }) => {
    opened('partyLay', 'PartyLay')?.close();
    openParty(party);
  });
}

export function createTradeWarHomeLay(): void {
  reg.net.sendPbMsg(reg.pb.M_ID_GET_WORLD_BOSS_GROUP_INFO, {}, reply => {
    // This message is sent directly and not through `request`, so the reply has to be checked here
    // before anything is stored.
    if (!isDone(reply)) return;
    const { userMgr } = reg;
    // The update must come first, since `isBattleComplete` below is read from the updated model. A
    // finished period gives the tip even when the home screen is open; otherwise an open screen is
    // refreshed and a missing one is opened.
    userMgr.updateTradeWarGroupInfo(reply);
    const home = opened('tradeWarHomeLay', 'TradeWarHomeLay');
    if (userMgr.tradeWarModel?.isBattleComplete) createShowTipInfo('当前时段的贸易战争已全部通关');
    else if (home) home.updateUiInfo();
    else openPlain('MR_tradeWarHomeLay', 'tradeWarHomeLay');
  });
}

/** Loads an overlay that has its own order above the screens. */
function overlay<C extends keyof SetUps>(
  path: string,
  name: string,
  zOrder: number,
  component: C,
  prepare: (screen: SetUps[C]) => void,
  failed?: () => void,
): void {
  // Name, order and data are set before the node joins the layers, so it is never added half
  // prepared. The order is the caller's: the story with 200 is given a higher one than the guide
  // with 100.
  const show = (prefab: Prefab) => {
    const node = engine.instantiate(prefab);
    node.name = name;
    node.zOrder = zOrder;
    prepare(node.get(component) as unknown as SetUps[C]);
    addLayer(node);
  };
  ResMgr.loadPre(`prefabs/${path}`, show, failed);
}

/** There is one guide, also when its next step comes while it loads. */
export function createNoviceGuideLay(step: object | null): void {
  // The search for an open guide waits for the prefab. Made before the load, it would find none
  // for two steps in quick succession, and each would create its own guide.
  ResMgr.loadPre('prefabs/COMMON_yindaoLay', () => {
    const guide = opened('ngLay', 'NoviceGuideLay');
    if (guide) guide.initData(step);
    else overlay('COMMON_yindaoLay', 'noviceGuideLay', 100, 'NoviceGuideLay', screen => screen.initData(step));
  });
}

/** What waits for the end of the story goes on without it when it can't be shown. */
export const createStoryLay = (story: Plot, done?: () => void) =>
  overlay('StoryLay', 'StroyLay', 200, 'StoryLay', screen => screen.initData(story, done), done);

/** Offers to share one of the pictures of a setting, on the one host that can. */
export function gotoWechatShare(param: string, done?: () => void): void {
  // On other hosts, or with no `sdk` at all, this returns without calling `done`.
  if (globalThis.sdk?.getSdkPlatformName() !== 'wechat') return;
  // The setting is a list like `a=Hello;b`. With two entries a random 0.6 gives index 1, so `b` is
  // chosen: a picture without a text. A second `=` in an entry would cut off the rest of its text.
  const entries = String(reg.db.ConfigDB[param]?.value ?? '').split(';');
  const [picture, text = ''] = entries[Math.floor(Math.random() * entries.length)]?.split('=') ?? [];
  if (picture) globalThis.sdk.share(text, `myGui/WechatShare/${picture}`, true, done);
}
