import { reg } from '../core/registry';
import { Component, type Vec2 } from '../engine';
import type { buildingTemp, EventListTemp, smOtherPlayerInfo, WishRumorTemp } from '../net/records';
import type { Changed, PlayerScreens } from '../player/screens';
import type { UserMgr } from '../player/UserMgr';
import { bind } from '../ui/bind';
import type { HomeScreen } from '../ui/services';
import { ButtonStates } from './frame/ButtonStates';
import { Drawer } from './frame/Drawer';
import { FeatureTabs } from './frame/FeatureTabs';
import { NoticeTicker } from './frame/NoticeTicker';
import { TaskTip } from './frame/TaskTip';
import { TopBar } from './frame/TopBar';
import { VisitedTown } from './frame/VisitedTown';
import { ShownTown, shownTown } from './shownTown';
import { Mansion } from './town/Mansion';
import { RandomEvents } from './town/RandomEvents';
import { TownMap } from './town/TownMap';

/**
 * The screen that the player lives in; every other one opens above it. Each topic is a component on the node that it
 * cares for. Here stands what the rest of the game may ask of the town, which it reaches as `reg.ui.main`.
 */
export class MainUiControl extends Component implements HomeScreen {
  /** The welfare packs were not looked at yet. */
  FirstWelfare = true;
  /** The luck pool was not looked at yet. */
  FirstLuckPool = true;

  readonly topics = bind(this, {
    mainBuildLay: TownMap,
    mansionLay: Mansion,
    buildEventList: RandomEvents,
    selfPlayerInfoLay: TopBar,
    leftBottomLay: FeatureTabs,
    leftCenterLay: Drawer,
    myselfUILay: ButtonStates,
    noticeLay: NoticeTicker,
    achievmentbackBut: TaskTip,
    otherUILay: VisitedTown,
  });

  override onLoad(): void {
    Object.assign(shownTown, new ShownTown());
    reg.ui.main = this as unknown as PlayerScreens['main'];
  }

  override onDestroy(): void {
    delete reg.ui.main;
  }

  updateAttriUiInfo(_changed: Changed): void {}

  /** Shows the balance or counter of that field anew. */
  updateUiInfo(_field: keyof UserMgr): void {}

  showOfflineAward(): void {}

  // The map
  updateBuildUi = () => this.topics.mainBuildLay.updateBuildUi();
  updateSingleBuild = (building: buildingTemp) => this.topics.mainBuildLay.updateSingleBuild(building);
  scrollToOffset = (buildingId: number) => this.topics.mainBuildLay.scrollToOffset(buildingId);
  scrollToTop = (seconds = 0) => this.topics.mainBuildLay.scrollToTop(seconds);
  scrollToMassion = () => this.topics.mainBuildLay.scrollToMassion();
  getBuildingPosition = (buildingId: number): Vec2 | null => this.topics.mainBuildLay.getBuildingPosition(buildingId);
  updateEventBtn = (events: EventListTemp) => this.topics.buildEventList.updateEventBtn(events);

  // The mansion
  setMainsionEffect = () => this.topics.mansionLay.setMainsionEffect();
  showMansionFinger = () => this.topics.mansionLay.showMansionFinger();
  updateHaitaoState = () => this.topics.mansionLay.updateHaitaoState();
  addWishRumorData = (record: WishRumorTemp) => this.topics.mansionLay.addWishRumorData(record);

  // The frame around the map
  updateLayByState = (tab: number) => this.topics.leftBottomLay.updateLayByState(tab);
  openCenter = () => this.topics.leftCenterLay.openCenter();
  closeCenter = () => this.topics.leftCenterLay.closeCenter();
  showNextNotice = () => this.topics.noticeLay.showNextNotice();
  showAchieveTipInfo = () => this.topics.achievmentbackBut.showAchieveTipInfo();
  updatePlayerHeadUi = () => this.topics.selfPlayerInfoLay.updatePlayerHeadUi();
  updatePlayerDingWeiRed = () => this.topics.selfPlayerInfoLay.updatePlayerDingWeiRed();
  updateChargeStatus = () => this.topics.selfPlayerInfoLay.updateChargeStatus();

  // Its buttons
  isShowBut = (type: number): boolean => this.topics.myselfUILay.isShowBut(type);
  updateMainUiBut = (type: number) => this.topics.myselfUILay.updateMainUiBut(type);
  updateRedPoint = (type: number) => this.topics.myselfUILay.updateRedPoint(type);
  getButIdBySystemId = (systemId: number): number => this.topics.myselfUILay.getButIdBySystemId(systemId);
  showIdentityTipInfo = () => this.topics.myselfUILay.showIdentityTipInfo();
  updateFestivalMenu = () => this.topics.myselfUILay.updateFestivalMenu();
  updateSevenMenu = () => this.topics.myselfUILay.updateSevenMenu();

  /** Turns to a visited player's town, or back to the player's own. */
  showPlayerInfo = (isSelf: boolean, reply?: smOtherPlayerInfo | null, isCross = false) =>
    this.topics.otherUILay.showPlayerInfo(isSelf, reply, isCross);

  get layList() {
    return this.topics.leftBottomLay.layList;
  }

  get layPrbStrs() {
    return this.topics.leftBottomLay.layPrbStrs;
  }
}
