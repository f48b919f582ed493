import { guard } from '../core/guard';
import { reg } from '../core/registry';
import { Component, engine, type Node, type Vec2, Widget } from '../engine';
import type { buildingTemp, EventListTemp, FriendTemp, smOtherPlayerInfo, WishRumorTemp } from '../net/records';
import type { Changed } from '../player/screens';
import type { UserMgr } from '../player/UserMgr';
import { bind } from '../ui/bind';
import { announce, forgetAnnouncements } from '../ui/common/announcements';
import { removeFinger } from '../ui/common/fingers';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { NoticeTicker } from '../ui/widgets/NoticeTicker';
import { ACTIONS, showHeartExplainInfo } from './frame/buttons/actions';
import { ButtonStates } from './frame/buttons/ButtonStates';
import { FoldingButtons } from './frame/buttons/FoldingButtons';
import { ENTRANCES } from './frame/buttons/houses';
import { Marks, marks } from './frame/buttons/marks';
import { nodeAt } from './frame/buttons/places';
import { MainSendMsg } from './frame/buttons/requests';
import { Drawer } from './frame/Drawer';
import { FeatureTabs } from './frame/FeatureTabs';
import { beginGuide } from './frame/firstLogin';
import { nextNews } from './frame/news';
import { introduceSystems } from './frame/openings';
import { reactTo } from './frame/reactions';
import { TaskTip } from './frame/TaskTip';
import { TopBar } from './frame/TopBar';
import { VisitedTown } from './frame/VisitedTown';
import { SecondHand } from './loop';
import type { SecMapLay } from './secMap/SecMapLay';
import { ShownTown, shownTown } from './shownTown';
import { Butler } from './town/Butler';
import { Goddess } from './town/Goddess';
import { Mansion } from './town/Mansion';
import { RandomEvents } from './town/RandomEvents';
import { TownMap } from './town/TownMap';
import { Wishes } from './town/Wishes';

declare module '../core/registry' {
  interface Screens {
    main: MainUiControl;
  }
}

declare module '../core/platform' {
  interface Platform {
    /** The player is in the game. */
    reportLogin(): void;
  }
}

/**
 * The screen that the player lives in; every other one opens above it. Each topic is a component on the node that it
 * cares for. Here stands what the rest of the game may ask of the town, which it reaches as `reg.ui.main`.
 */
export class MainUiControl extends Component {
  static readonly key = 'main';
  readonly topics = bind(this, {
    mainBuildLay: TownMap,
    mansionLay: Mansion,
    guanliBut: Butler,
    nvshenBut: Goddess,
    wishLay: Wishes,
    buildEventList: RandomEvents,
    selfPlayerInfoLay: TopBar,
    leftBottomLay: FeatureTabs,
    leftCenterLay: Drawer,
    myselfUILay: ButtonStates,
    myRightTopLay: FoldingButtons,
    noticeLay: NoticeTicker,
    achievmentbackBut: TaskTip,
    otherUILay: VisitedTown,
  });
  /** Both pages of the map, in a game that has a second one. */
  private secMap: SecMapLay | null = null;
  private readonly secondHand = new SecondHand(this.topics);

  override onLoad(): void {
    Object.assign(shownTown, new ShownTown());
    Object.assign(marks, new Marks());
  }

  /** By now everything beneath has loaded. A step that fails must not keep the others from the player. */
  override start(): void {
    const { topics } = this;
    const steps = [
      () => reg.audioMgr.stopPlayBGM(),
      this.playMusic,
      () => this.adaptScreen(),
      () => this.registMyselfUIBtnEvent(),
      () => this.showNews(),
      () => this.showOfflineAward(),
      () => reg.userMgr.showMissedGoods(),
      () => reg.userMgr.showMissedSkill(),
      MainSendMsg,
      () => this.schedule(() => this.secondHand.tick(), 1),
      () => this.showPlayerInfo(true),
      () => this.openSecMap(),
      () => topics.myselfUILay.showMainUiButsState(),
      () => this.secondHand.tick(),
      () => topics.selfPlayerInfoLay.showPlayer(),
      this.updateFestivalMenu,
      this.updateSevenMenu,
      this.showAchieveTipInfo,
      this.showIdentityTipInfo,
      this.updateHaitaoState,
      beginGuide,
      // Some may have opened while the town was loading.
      () => introduceSystems(),
      () => this.scheduleOnce(() => reg.fun.firstOutSignIn(), 1),
      // The pictures of the town come first.
      () => this.scheduleOnce(() => topics.leftBottomLay.fetchPanels(), 3),
      // One picture holds the frames of all goods: the first ones that he is shown would change their colour before his eyes.
      () => ResMgr.loadSpf('myGui/item/00001'),
      () => reg.fun.addTouchInfoByStr1('loadingEnd'),
      () => globalThis.sdk?.reportLogin(),
      () => reg.gameNetMgr.recheckDisconnect(),
    ];
    for (const step of steps) guard(step);
  }

  override update(): void {
    this.topics.myselfUILay.updateFrameRedUpdate();
  }

  override onDestroy(): void {
    forgetAnnouncements();
    reg.audioMgr.stopPlayBGM();
  }

  /** Also when a fight or a feast is over, unless it ends with the town. */
  playMusic = () => reg.audioMgr.playBGM(reg.audioMgr.SOUND_PATH_BGM1);

  updateAttriUiInfo(changed: Changed): void {
    reactTo(changed, this.topics);
  }

  /** A rumour about the host takes a card, which can be bought on his doorstep. */
  updateItemUiInfo(): void {
    if (!shownTown.isShowSelf) this.topics.otherUILay.showOtherUIInfo();
  }

  /** Shows the balance or counter of that field anew. */
  updateUiInfo(field: keyof UserMgr): void {
    this.topics.selfPlayerInfoLay.showField(field);
  }

  /** What the town earned while the player was away. */
  showOfflineAward(): void {
    const { offlineAward, offlineTime } = reg.userMgr;
    if (offlineAward || offlineTime > 0) announce('getOfflineRewardLay', reg.commonUi.createGetOfflineRewardLay);
  }

  // The map
  get map(): TownMap | SecMapLay {
    return this.secMap ?? this.topics.mainBuildLay;
  }
  updateBuildUi = () => this.map.updateBuildUi();
  updateSingleBuild = (building: buildingTemp) => this.map.updateSingleBuild(building);
  scrollToOffset = (buildingId: number) => this.map.scrollToOffset(buildingId);
  scrollToTop = (seconds = 0) => this.map.scrollToTop(seconds);
  scrollToMassion = () => this.map.scrollToMassion();
  reveal = (house: Node) => this.topics.mainBuildLay.reveal(house);
  getBuildingPosition = (buildingId: number): Vec2 | null => this.map.getBuildingPosition(buildingId);
  updateEventBtn = (events: EventListTemp) => this.topics.buildEventList.updateEventBtn(events);

  /** Begins at the first page of the map. Few games have a second one, which comes when it is first asked for. */
  openSecMap = () => {
    if (!reg.config.isUnlockMultimap) return;
    ResMgr.loadPre('prefabs/secMapLay', prefab => {
      const { node } = this.topics.mainBuildLay;
      if (!node.valid) return;
      if (!this.secMap) {
        const pages = engine.instantiate(prefab);
        this.secMap = pages.get('SecMapLay') as SecMapLay;
        node.add(pages);
      }
      this.secMap.openSecMap();
    });
  };

  // The mansion
  setMainsionEffect = () => this.topics.mansionLay.setMainsionEffect();
  showMansionFinger = () => this.topics.mansionLay.showMansionFinger();
  updateHaitaoState = () => this.topics.guanliBut.updateHaitaoState();
  removeFingers = () => {
    const { mansionLay, guanliBut } = this.topics;
    for (const topic of [this.map, mansionLay]) topic.removeFinger();
    reg.fun.removeFingerLay(guanliBut.node);
  };
  addWishRumorData = (record: WishRumorTemp) => this.topics.wishLay.addWishRumorData(record);

  // The frame around the map
  updateHost = (friend: FriendTemp) => this.topics.otherUILay.updateHost(friend);
  updateLayByState = (tab: number) => this.topics.leftBottomLay.updateLayByState(tab);
  markTab = (tab: number) => this.topics.leftBottomLay.markTab(tab);
  makeRoom = (isNeeded: boolean) => this.topics.myRightTopLay.makeRoom(isNeeded);
  openCenter = () => this.topics.leftCenterLay.openCenter();
  closeCenter = () => this.topics.leftCenterLay.closeCenter();
  showNextNotice = () => this.topics.noticeLay.showNextNotice();
  showAchieveTipInfo = () => this.topics.achievmentbackBut.showAchieveTipInfo();
  showPlayerRank = () => this.topics.selfPlayerInfoLay.showPlayerRank();
  updatePlayerHeadUi = () => this.topics.selfPlayerInfoLay.updatePlayerHeadUi();
  updatePlayerDingWeiRed = () => this.topics.selfPlayerInfoLay.updatePlayerDingWeiRed();
  updateChargeStatus = () => {
    this.topics.selfPlayerInfoLay.updateChargeStatus();
    this.updateHaitaoState();
  };
  showHeartExplainInfo = showHeartExplainInfo;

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

  /** The player sees his own town as he has left it, with nothing above it. */
  comeHome(): void {
    reg.commonUi.setAllLayDestroy();
    this.showPlayerInfo(true);
    // One that he has left alone would now seem to point at what he has come for.
    removeFinger();
  }

  get layList() {
    return this.topics.leftBottomLay.layList;
  }

  get shownTab() {
    return this.topics.leftBottomLay.shownTab;
  }

  get layPrbStrs() {
    return this.topics.leftBottomLay.layPrbStrs;
  }

  /** The welfare packs were not looked at yet. */
  get FirstWelfare(): boolean {
    return marks.FirstWelfare;
  }
  set FirstWelfare(isFirst: boolean) {
    marks.FirstWelfare = isFirst;
  }

  /** The luck pool was not looked at yet. */
  get FirstLuckPool(): boolean {
    return marks.FirstLuckPool;
  }
  set FirstLuckPool(isFirst: boolean) {
    marks.FirstLuckPool = isFirst;
  }

  /** Keeps clear of the notch and the bar of one host's tall screens. */
  private adaptScreen(): void {
    const { node } = this;
    const top = reg.commonUi.getTopHeight();
    const bottom = reg.commonUi.getBottomHeight();
    Object.assign(node.child('RootNode')!.get(Widget)!, { top, bottom });
    node.child('TopCover')!.height = top;
    node.child('FootCover')!.height = bottom;
  }

  private showNews(): void {
    this.topics.noticeLay.next = nextNews;
    this.showNextNotice();
  }

  private registMyselfUIBtnEvent(): void {
    for (const [place, action] of Object.entries(ACTIONS)) onTap(nodeAt(this.node, place), action);
    for (const [place, enter] of Object.entries(ENTRANCES)) {
      const house = nodeAt(this.node, place);
      onTap(house, () => {
        enter();
        reg.fun.removeFingerLay(house);
      });
    }
  }
}
