import { mainButType as B, systemOpenId } from '../../core/enums/home';
import { consortiumBigType } from '../../core/enums/rivals';
import { investType } from '../../core/enums/town';
import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import { bind } from '../../ui/bind';
import { ResMgr } from '../../ui/ResMgr';
import { chooseTab } from '../../ui/widgets/navTabs';
import { shownTown } from '../shownTown';
import { systemIds } from './buttons/systems';

interface Tab {
  button: string;
  /** What it shows; the panel of a feature goes into the first of these. */
  lays: string[];
  panel?: string;
}

const TABS: Record<number, Tab> = {
  [B.BUILD]: { button: 'industryBut', lays: ['mainBuildLay', 'myselfUILay', 'leftCenterLay'] },
  [B.INVEST]: { button: 'investBut', lays: ['investLay'], panel: 'prefabs/investLay' },
  [B.BUILDLIST]: { button: 'industrysBut', lays: ['investLay'], panel: 'prefabs/investLay' },
  [B.CONSORTIUM]: { button: 'consortiumBut', lays: ['consortiumLay'], panel: 'prefabs/consortiumLay' },
  [B.MISSION]: { button: 'missionBut', lays: ['missionLay'], panel: 'prefabs/missionLay' },
  [B.RICH]: { button: 'richBut', lays: ['richLay'], panel: 'prefabs/richLay' },
  [B.TALENT]: { button: 'talentBut', lays: ['talentLay'], panel: 'prefabs/talentLay' },
};

/** The tabs at the bottom: the town, or one of the features in its place. */
export class FeatureTabs extends Component {
  /** The one that the player has chosen; its panel may still be on its way. */
  shownTab: number = B.BUILD;
  /** The nodes that each tab shows; the panel of a feature goes into the first. */
  layList: Record<number, Node[]> = {};
  /** The prefab of each tab's panel. */
  readonly layPrbStrs: Record<number, string | undefined> = Object.fromEntries(
    Object.entries(TABS).map(([tab, { panel }]) => [tab, panel]),
  );
  private readonly ui = bind(this, { cdLay: Node, cdLab: Label });

  override onLoad(): void {
    this.layList = Object.fromEntries(
      Object.entries(TABS).map(([tab, { lays }]) => [tab, lays.map(name => this.lay(name))]),
    );
  }

  updateLayByState(tab: number): void {
    const { commonUi, userMgr } = reg;
    if (tab !== B.BUILD) commonUi.setAllLayDestroy();
    else if (tab !== this.shownTab) commonUi.leaveOpenings();
    const system = systemIds[tab] ?? 0;
    const isOpen = userMgr.getSystemIsOpenById(system);
    const isGarage = isOpen && tab === B.VEHICLE;
    // What the tabs show is the player's own, so that a visit ends here.
    if (tab !== B.BUILD && !isGarage && !shownTown.isShowSelf) reg.ui.main?.showPlayerInfo(true);
    // It is a page of its own: the tab beneath stays as it is, also one that is still closed.
    if (isGarage) {
      commonUi.createVehicleListLay();
      return;
    }
    this.setLockLayData(!isOpen, system);
    this.markTab(tab);
    // The chapter's ground comes with the panel: its road else lies in the bare fields at first.
    const { missionStatic } = userMgr;
    if (tab === B.MISSION && missionStatic) ResMgr.loadSpf(ResMgr.crackFrontPath + missionStatic.chapterBg);
    this.lay('otherUILay').active = false;
    this.lay('selfPlayerInfoLay').active = true;
    reg.fun.setLayStateShow(this.layList, tab);
    commonUi.updateMainShowLay();
    this.updateTradeWarCd();
    if (tab === B.INVEST) refresh('invest', 'setState', investType.INVEST);
    if (tab === B.BUILDLIST) refresh('invest', 'setState', investType.COOPERATION);
    if (tab === B.CONSORTIUM) refresh('consortium', 'updateData', consortiumBigType.MAIN);
  }

  /**
   * Before the player turns to them: whoever does so first looks at bare fields, on a phone for seconds. One after the
   * other, or what he opens meanwhile would wait for all of them.
   */
  fetchPanels(): void {
    const isOpen = (tab: string) => reg.userMgr.getSystemIsOpenById(systemIds[Number(tab)] ?? 0);
    const panels = Object.entries(this.layPrbStrs).flatMap(([tab, panel]) => (panel && isOpen(tab) ? panel : []));
    const next = () => {
      const panel = panels.shift();
      if (panel) ResMgr.loadPre(panel, next, next);
    };
    next();
  }

  /** Two of them share a screen, which has tabs of its own for its two faces. */
  markTab(tab: number): void {
    this.shownTab = tab;
    const button = TABS[tab]?.button;
    if (button) chooseTab(this.node, this.node.child(button));
  }

  /** Stands in place of a feature that is still closed, and says what opens it. */
  setLockLayData(isShown: boolean, system: number): void {
    const lock = this.lay('lockLay');
    lock.active = isShown;
    if (isShown) reg.commonUi.goLockShowByData(lock, reg.db.SystemOpenDB[system] ?? null);
  }

  /** How long the section of the trade war runs. */
  updateTradeWarCd(): void {
    const { userMgr } = reg;
    if (!userMgr.getSystemIsOpenById(systemOpenId.SYSTEM_TRADE_WAR)) return;
    const left = userMgr.getTradeWarTimeSectionEndCdTime();
    // On the other tabs it would lie over their cards, and in other towns over what a visitor can do.
    this.ui.cdLay.active = left > 0 && shownTown.isShowSelf && this.lay('mainBuildLay').active;
    if (left > 0) this.ui.cdLab.text = reg.time.getTimeStrByTime(left);
  }

  /** One of the large parts of the home screen. */
  private lay(name: string): Node {
    const common = this.node.parent!;
    return (common.child(name) ?? common.parent!.child(name))!;
  }
}
