import type { ServerRecord } from '../../core/CommonFront';
import type { Plot } from '../../data/rows';
import type {
  buildingTemp,
  PartyTemp,
  smPlayerData,
  smVehicleModifyData,
  TalentTemp,
  UnionTemp,
  VehicleTemp,
} from '../../net/records';
import { nodeOf } from './layers';
import { createLay } from './opener';

/** An item with what is asked of it: how to get it, buy it, use it, or only look at it. */
export interface ItemRequest {
  goodId: number;
  itemState?: number;
  isMulti?: boolean;
  param1?: unknown;
  isGoTo?: boolean;
  mallId?: number;
  noadd?: boolean;
  autoUse?: boolean;
}

export interface MissingItem {
  itemId: number;
  currCount?: number | string;
  targetCount?: number | string;
  useParam?: unknown;
  title?: string;
  noDesc?: boolean;
}

/** The lineup editor is opened for one battle. */
export interface BattleRequest {
  type: number;
  fightUserId?: number;
  atackType?: number;
  recordTime?: number;
}

/** What the reveal of something new shows. */
export interface Reveal {
  unLockTalentData?: object;
  vehicleList?: { typeId: number }[];
}

export interface GoldSpeedUp {
  state: number;
  lastValue: number | string;
  curValue: number | string;
}

/** What each screen is told before it loads, by the name of its class. The screens implement these. */
export interface SetUps {
  ActivityRechargeRewardLay: { setData(tier: number): void };
  ActivityTimeLimitReward: { setData(state: number): void };
  BuildConstituteLay: { setData(buildId: number): void };
  BuildEmpoyTalentLay: { setData(buildId: number, investId?: number, state?: number): void };
  BuildUpdateLay: { setData(building: buildingTemp): void };
  BuildingDetailLay: { setData(building: buildingTemp): void };
  BuildingLay: { setBuildData(building: buildingTemp): void };
  ButManager: { setData(record: object): void };
  ChangeNameLay: { setState(kind: number): void };
  CollegeChooseTalentLay: { setData(classId: number): void };
  CollegeEndRewardLay: { setData(classId: number): void };
  CollegeRankReward: { setData(level: number): void };
  CollegeStationLay: { setData(classId: number): void };
  CommonBattleResultLay: { setData(result: object): void };
  CommonRewardLay: { showRewardInfo(rewards: string, done?: () => void): void; showItemGetEffect(): void };
  ConsortiumEditBALay: { setData(battle: BattleRequest): void };
  friendListLayer: { setState(page: number): void };
  getRewardLay: { setData(data: { reward: string }): void };
  GoldSpeedAchieveLay: { setData(titles: number[]): void };
  IdentityLay: { focusAtUpgradeButton(): void };
  ItemComposeLay: { setData(goodId: number): void };
  ItemNotEnoughPropLay: { setData(item: MissingItem): void };
  ItemUseBuyLay: { setData(item: ItemRequest): void };
  LibaoLay: { setData(goodId: number): void };
  MissionBattlePassRewardLay: { setData(reveal: Reveal): void };
  NoviceGuideLay: { initData(step: object | null): void };
  NewSystemOpenLay: { setData(systemId: number): void };
  OtherTalentLay: {
    setData(player: smPlayerData, talents: Record<number, TalentTemp>, vehicles: Record<number, VehicleTemp>): void;
  };
  PartyLay: { close(): void };
  PartyMainLay: { setData(party: PartyTemp | null): void };
  PlayerWorldTalkLay: { _talkAry: string[]; showTalk(): void };
  PrivilegeTipsLay: { setData(tip: { type: number }): void };
  RandomEventLay: { setData(event: { eventId: number; randomNumber: number }): void };
  RankGoldUpLay: { setData(change: GoldSpeedUp): void };
  RankingLay: { setState(type: number, scope: number): void };
  RankRewardShow: { setData(activity: object): void };
  RenwuLay: { switchTab(tab: number): void };
  ServerListLay: { setData(servers: readonly ServerRecord[], lastServerId: number, ownServerIds: number[]): void };
  ServerWaitLay: { setData(place: number, server: ServerRecord, login: object): void };
  ShopLay: { setState(tab: number): void };
  shopSingleLay: { setState(kind: number): void };
  singlePrizeLay: { showRewardInfo(prizes: string | object[]): void };
  skillInfoLay: { setData(skill: object): void };
  StoryLay: { initData(story: Plot, done?: () => void): void };
  TalentBuildSkillLay: { setData(buildId: number, investId?: number, state?: number): void };
  TalentInfoLay: { setData(talentId: number): void };
  TalentUpdateLay: { setData(talent: TalentTemp): void };
  TopForumDetailLay: { updateForumInfo(createUid: number): void };
  TradeWarHomeLay: { updateUiInfo(): void };
  TzTalentExpLay: { setData(talentIds: number[], exp: number): void };
  UnionInfoLay: { setData(union: UnionTemp): void };
  UnionJoinRank: { setState(state: number): void };
  UnionSingleTalkLay: { showTalk(line: string): void };
  UnionShopLay: { setState(state: number): void };
  VehicleGoodLay: { setData(reward: string, id: number, isCrit: number): void };
  VehicleLay: { setData(vehicles?: VehicleTemp[], player?: object): void };
  VehicleModifyLay: { setData(reply: smVehicleModifyData): void };
  VehicleRewardLay: { setData(stationId: number): void };
  VehicleStationLay: { setData(before: object, after: object, reward: string | null): void };
  VehicleUpdateLay: { setData(vehicleId: number): void; loopUpdate(): void };
}

/** The open screen of that key, if it is of that class. */
export function opened<C extends keyof SetUps>(key: string, component: C): SetUps[C] | null {
  return (nodeOf(key)?.get(component) as unknown as SetUps[C] | null | undefined) ?? null;
}

/** Opens a screen of a feature under its key and hands it its data before it loads. */
export function open<C extends keyof SetUps>(
  path: string,
  key: string | null,
  component: C,
  setUp: (screen: SetUps[C]) => void,
  allowSame = false,
  nodeName = key,
): void {
  createLay(
    `prefabs/${path}`,
    nodeName,
    key,
    {},
    node => {
      const screen = node.get(component) as unknown as SetUps[C] | null;
      if (screen) setUp(screen);
    },
    allowSame,
  );
}

/** Opens a screen that needs to be told nothing. */
export function openPlain(path: string, key: string): void {
  createLay(`prefabs/${path}`, key, key, {});
}

/** Tells an open screen, or opens it. */
export function openOrTell<C extends keyof SetUps>(
  path: string,
  key: string,
  component: C,
  tell: (screen: SetUps[C]) => void,
): void {
  const screen = opened(key, component);
  if (screen) tell(screen);
  else open(path, key, component, tell);
}
