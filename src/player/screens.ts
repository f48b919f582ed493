import { guard } from '../core/guard';
import { reg } from '../core/registry';
import type {
  buildingTemp,
  EventListTemp,
  ForumRewardTemp,
  itemTemp,
  PartyTemp,
  smUnionFightSyncCapitalPool,
  smUnionFightTalentInfo,
  WishRumorTemp,
} from '../net/records';
import type { Friend } from './friends';
import type { ChargedSeat } from './rich-area';
import type { UserMgr } from './UserMgr';

/** The fields of the player state that changed, each set to true. */
export type Changed = { [K in keyof UserMgr]?: true };

interface Redraws {
  updateUiInfo(): void;
}
interface RedrawsData {
  updateData(): void;
}
interface RedrawsState {
  updateState(): void;
}
interface ShowsRedPoint {
  updateRedPoint(): void;
}
/** Called on every open screen that has it. */
interface ShowsAttributes {
  updateAttriUiInfo(changed: Changed): void;
}
/** Called on every open screen that has it. */
interface ShowsItems {
  updateItemUiInfo(items: itemTemp[]): void;
}
interface Ticker {
  showNextNotice(): void;
}

/** What the player state and the push handlers call on open screens, by their keys. The compiler holds them to it. */
export interface PlayerScreens {
  // Home
  main: ShowsAttributes &
    Ticker & {
      /** The welfare packs were not looked at yet. */
      FirstWelfare: boolean;
      updateBuildUi(): void;
      updateSingleBuild(building: buildingTemp): void;
      showOfflineAward(): void;
      addWishRumorData(record: WishRumorTemp): void;
      updateFestivalMenu(): void;
      updateSevenMenu(): void;
      showAchieveTipInfo(): void;
      /** Shows the balance or counter of that field anew. */
      updateUiInfo(field: keyof UserMgr): void;
      updateHaitaoState(): void;
      updateEventBtn(events: EventListTemp): void;
    };
  haitaoLay: Closable;
  newSystemOpenLay: object;
  goldSpeedAchieveLay: object;
  heartAddLay: Redraws & ShowsAttributes;
  famousLay: Redraws;
  mansionUpdateLay: Redraws & ShowsAttributes;

  // Buildings and investment
  buildingLay: { setBuildData(building: buildingTemp): void };
  buildEmpoyTalentLay: RedrawsData;
  buildConstituteLay: RedrawsData;
  staffSM: Redraws;
  staffSMUpdate: Redraws;
  invest: Redraws &
    ShowsRedPoint &
    ShowsAttributes &
    ShowsItems & {
      updateCooperationSpeedUiInfo(): void;
      /** Turns to one of its faces, an `investType`. */
      setState(face: number): void;
    };
  companyRename: Redraws;
  expandLay: Redraws;
  expandCompose: RedrawsState;
  expandSingleSelectCompose: Redraws;
  expandSelectFriendLay: Redraws;
  cooperation: Redraws & ShowsRedPoint;
  cooperationSelect: Redraws;
  cooperationPublish: Redraws;
  cooperationRole: Redraws;

  // Talents and college
  talentUpdateLay: Redraws & ShowsAttributes & ShowsItems;
  talentupdateStarLay: ShowsItems;
  talentStudyLay: Redraws;
  collegeLay: Redraws & ShowsItems;
  collegeStationLay: Redraws & RedrawsData;
  collegeChooseTalentLay: ShowsItems;
  collegeEndRewardLay: RedrawsData;

  // Vehicles
  vehicleLay: { updateDataList(): void };
  vehicleUpdateLay: RedrawsData & ShowsAttributes & ShowsItems;
  vehicleModifyLay: ShowsAttributes;
  vehicleRecycleLay: RedrawsData;
  vehicleTeamLay: { setOnDestroyCallback(done: () => void): void };
  vehicleShowLay: ShowsAttributes & {
    showPower(): void;
    showPowerTime(time: string): void;
    showLucky(): void;
    updateInfo(): void;
    /** Turns to a page of the show, then calls back. */
    doAnim(page: number, done: () => void): void;
  };
  vehicleLuckyLay: ShowsAttributes & { showBase(): void };

  // Items and shops
  bag: RedrawsState;
  itemComposeLay: RedrawsData;
  itemNotEnoughPropLay: ShowsAttributes & ShowsItems;
  commonItemUseLay: RedrawsData & ShowsItems & { updateTalentAttriInfo(): void };
  changeNameLay: ShowsItems;
  shopLay: Redraws;
  shopSingleLay: Redraws & ShowsAttributes;
  preferentialLay: Redraws & ShowsAttributes;
  luckyWheelLay: Redraws & ShowsAttributes & Ticker;
  WeekCardLay: Redraws;
  ActivityWelfareLay: Redraws;
  signInLay: Redraws;

  // Ranks
  rankingLay: Redraws;
  rankSingleLay: Redraws;
  rankRewardShow: Redraws;

  // Battles
  missionLay: RedrawsData;
  missionBattleLay: ShowsAttributes;
  consortium: ShowsRedPoint &
    ShowsAttributes & {
      /** Turns to a page, a `consortiumBigType`, or draws the current one anew. */
      updateData(page?: number): void;
    };
  consortiumEditBALay: ShowsItems & { updateUiState(): void };
  consortiumBattleArrayLay: Redraws;
  consortiumBattleInfo: Redraws;
  commonBattleInfo2: Redraws;
  consortiumSingleBattleInfo1: { showTalk(line: string): void; updateRed(): void };
  consortiumSingleBattleInfo2: { showTalk(line: string): void; updateRed(): void };
  consortiumBossLay: Redraws;
  consortiumScoreLay: Redraws;
  tradeWarHomeLay: ShowsAttributes;
  richLay: Redraws &
    ShowsAttributes & {
      updateRed(): void;
      /** One of the player's seats has something to collect. */
      updateMyStationButIsRed(isRed: boolean): void;
    };
  richStationLay: Redraws & RedrawsData & { setUpdateData(seats: ChargedSeat[], stationId: number): void };
  richMyStationLay: Redraws & { updateOtherUiInfo(): void };
  richOtherStationLay: { setUpdateData(seats: ChargedSeat[], playerId: number): void };
  richRankSingleLay: Redraws;
  topForumLay: Redraws;
  topForumDetailLay: Redraws;
  topForumResultLay: { setRewardInfo(reward: ForumRewardTemp): void };

  // Activities and tasks
  activityTimeLimitReward: RedrawsState;
  activityTimeLimitRank: RedrawsState & { updateRankInfo(): void };
  activityUnionLimitRecharge: RedrawsState;
  activityOpenServerLay: Redraws;
  activityRechargeRewardLay: Redraws;
  activityThreeRechargeLay: Redraws & ShowsAttributes;
  activityAbroadLay: RedrawsData & { getReward(claimed: number, next: number, hasExtra: boolean): void };
  activityFreeGiftLay: Redraws;
  activitySmallGiftLay: Redraws;
  chooseGiftLay: Redraws;
  activityFestivalMainLay: ShowsItems & { showUiInfo(): void; showRankInfo(): void };
  activityFestivalRankLay: Redraws;
  activityFestivalShopLay: RedrawsState & { showShopItem(): void };
  activityBoxLay: Redraws & ShowsAttributes & { OpenBoxEffect(opened: number): void };
  taskDaily: Redraws;
  taskMaster: RedrawsState;
  achievementLay: Redraws;

  // Social
  friendListLay: {
    /** The open tab. */
    _curType: number;
    reloadFriendList(): void;
    updateState(): void;
    updateFriButDot(): void;
    updateAppButDot(): void;
    updateUnionButRed(): void;
  };
  friendTalkLayer: Redraws & { _curFriend: Friend | null };
  worldTalkLay: Redraws;
  unionTalkLay: Redraws;

  // Union and banquets
  unionLay: Closable & Redraws & ShowsRedPoint & { showUnionNextNotice(): void };
  unionCreateLay: Closable;
  unionTreasureHouseLay: Redraws;
  unionBuildingLay: Redraws;
  unionMemberLay: Redraws;
  unionInfoLay: Redraws;
  unionJoinLay: Redraws;
  unionBossLay: Redraws;
  unionPartyLay: Redraws;
  unionShopLay: Redraws & { updateRewardUiInfo(): void };
  unionFightChooseTalentLay: Redraws;
  unionFightEntryLay: {
    syncUnionFightCapitalPool(pool: smUnionFightSyncCapitalPool): void;
    syncUnionFightTalentInfo(info: smUnionFightTalentInfo): void;
  };
  partyLay: { showMyInfo(): void; UpdatePartyItem(): void };
  partyMainLay: { refreshData(party: PartyTemp): void; updateData(party: PartyTemp): void };
  partyInviteLay: { reloadFriendList(): void };
}

interface Closable {
  node: { destroy(): void };
}

declare module '../core/registry' {
  interface Screens extends PlayerScreens {}
}

type Listener = Partial<ShowsAttributes & ShowsItems>;
const openScreens = () => Object.values(reg.ui) as Listener[];

/** Tells every open screen that shows attributes which ones have changed. */
export function refreshAttributes(changed: Changed): void {
  for (const screen of openScreens()) guard(() => screen?.updateAttriUiInfo?.(changed));
}

/** Tells every open screen that counts items which ones have changed. */
export function refreshItems(items: itemTemp[]): void {
  for (const screen of openScreens()) guard(() => screen?.updateItemUiInfo?.(items));
}
