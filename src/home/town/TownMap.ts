import { reg } from '../../core/registry';
import { Component, Node, ScrollView, Sprite, type Vec2 } from '../../engine';
import type { buildingTemp } from '../../net/records';
import { levelRow } from '../../player/tables';
import { bind, bindUnder } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { getGameWinSize } from '../../ui/common/fit';
import { getLastLayer } from '../../ui/common/layers';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { write } from '../../ui/write';
import { mayAct, shownTown } from '../shownTown';
import { floatGold, isInView } from './floatGold';
import { NextPlot } from './NextPlot';
import { getBuildPageIndex, PLOTS, pageEnd } from './plots';

/** How long the map may be. It ends a little below the plot that can be built on next. */
const [SHORTEST, LONGEST] = [1600, 8560];
/** Here one sees the mansion with the airship above it, and the first shops below. */
const AT_MANSION: Vec2 = { x: 0, y: 60 };

/** As the server would send a plot that nobody has built on. */
const emptyPlot = (buildingId: number): buildingTemp => ({ buildingId, staffCount: 0, level: 1, talentIds: [] });

/** The plots with their buildings, and how far the map scrolls. A map of two pages has one for each. */
export class TownMap extends Component {
  page = 1;
  /** How far below the upper end of the town the page begins. */
  top = 0;
  private readonly ui = bind(this, {
    buildSrv: ScrollView,
    content: Node,
    buildList: Node,
    compList: Node,
    buildToolSpf: NextPlot,
    siteSpr: Node,
    floatLay: Node,
    buildEventList: Node,
  });

  override onLoad(): void {
    const { buildList, compList } = this.ui;
    for (const id of PLOTS.keys()) {
      for (const list of [buildList, compList]) onTap(list.child(`${id}`)!, () => this.buildCallBack(id));
    }
    onTap(this.ui.buildToolSpf.node, () => this.openNextPlot());
    // The map is still at its shortest, so a tall window begins at the very top and shows all around the mansion.
    if (this.page === 1) this.scrollToMassion();
  }

  updateBuildUi(): void {
    const { buildings, isShowSelf } = shownTown;
    for (const id of PLOTS.keys()) {
      const building = buildings[id];
      const isHere = getBuildPageIndex(id) === this.page;
      this.ui.buildList.child(`${id}`)!.active = isHere;
      if (building && isHere) this.drawBuilding(building);
      else this.clearPlot(id);
    }
    this.ui.buildEventList.active = isShowSelf;
    if (isShowSelf) {
      this.updateBuildState();
      this.moveSite();
    } else this.ui.buildToolSpf.node.active = this.ui.siteSpr.active = false;
    this.updateViewZone();
    if (isShowSelf) return;
    // Gold that still rises is the player's own, and would seem to come from the host's roofs.
    for (const gold of [...this.ui.floatLay.children]) gold.destroy();
    this.scrollToTop();
  }

  /** A building of the player has changed. */
  updateSingleBuild(building: buildingTemp): void {
    if (!shownTown.isShowSelf) return;
    const { buildingId } = building;
    const isNew = this.ui.compList.child(`${buildingId}`)?.active === false;
    // Until its picture has come the builders stay: the bare plot looks as if it were still for sale.
    this.drawBuilding(building, () => {
      if (!this.valid || !shownTown.isShowSelf) return;
      if (isNew) CompAction.setNodeToUpAction(this.plot(buildingId)!, null, 0.15, 24);
      this.moveSite();
    });
    this.updateBuildState();
    this.updateViewZone();
  }

  updateBuildState(): void {
    const id = reg.userMgr.getLastCanBuildId();
    this.ui.buildToolSpf.show(id, this.plot(id));
  }

  showCostColour(): void {
    this.ui.buildToolSpf.showCostColour();
  }

  /** The second page is always shown to its end. */
  updateViewZone(): void {
    if (this.page > 1) return;
    const next = PLOTS.get(Math.min(reg.userMgr.getLastCanBuildId(shownTown.buildings), pageEnd() + 100));
    const end = next ? getGameWinSize().height / 4 - next.y : LONGEST;
    this.ui.content.height = Math.min(Math.max(end, SHORTEST), LONGEST);
  }

  /** What each building has earned rises above it. */
  buildFloatGold(): void {
    if (!shownTown.isShowSelf || getLastLayer()?.name !== 'mainBuildLay' || !ResMgr.isAllLoadSpa) return;
    const { userMgr } = reg;
    const talentSpeed = userMgr.getAllTalentSpeed();
    for (const { buildingId, staffCount } of Object.values(userMgr.buildList)) {
      const plot = staffCount > 0 && this.plot(buildingId);
      if (!plot || !isInView(plot)) continue;
      const [gold = ''] = userMgr.getSingleBuildGoldSpeed(buildingId, undefined, talentSpeed).split('.');
      floatGold(plot, gold, 0.5, 60);
    }
  }

  /** -1 stands for the mansion. */
  scrollToOffset(buildingId: number): void {
    const place = PLOTS.get(Number(buildingId));
    if (Number(buildingId) === -1) this.scrollToMassion();
    else if (place) this.scrollTo(place);
  }

  /** Into the middle of the window. */
  scrollTo({ y }: Vec2): void {
    this.scroll({ x: 0, y: -y - this.top - getGameWinSize().height / 2 });
  }

  /** Whoever is led to a house can't look for it himself: a swipe that was under way may have carried the map on. */
  reveal(house: Node): void {
    if (!isInView(house)) this.scrollTo(this.ui.content.toLocal(house.worldPosition));
  }

  scrollToTop(seconds = 0): void {
    this.ui.buildSrv.scrollToTop(seconds);
  }

  scrollToMassion(): void {
    this.scroll(AT_MANSION);
  }

  /** Above its middle, where a finger can point at it; the price of the next plot stays readable. */
  getBuildingPosition(buildingId: number): Vec2 | null {
    const plot = this.plot(buildingId);
    const isNext = buildingId === reg.userMgr.getLastCanBuildId();
    return plot && { x: plot.x, y: plot.y + (isNext ? 0 : plot.height / 2) };
  }

  pointAt(buildingId: number): void {
    this.scrollToOffset(buildingId);
    reg.fun.addFingerLay(this.ui.compList, this.getBuildingPosition(buildingId) ?? undefined);
  }

  removeFinger(): void {
    reg.fun.removeFingerLay(this.ui.compList);
  }

  private scroll(offset: Vec2): void {
    this.ui.buildSrv.scrollToOffset(offset);
  }

  /** If it is on this page. */
  private plot(buildingId: number): Node | null {
    return getBuildPageIndex(buildingId) === this.page ? this.ui.buildList.child(`${buildingId}`) : null;
  }

  /** The builders wait where the next shop may stand. */
  private moveSite(): void {
    const plot = this.plot(reg.userMgr.getLastCanBuildId());
    this.ui.siteSpr.active = plot !== null;
    if (plot) Object.assign(this.ui.siteSpr, { x: plot.x, y: plot.y });
  }

  private drawBuilding({ buildingId, staffCount, level }: buildingTemp, drawn: (() => void) | null = null): void {
    const plot = this.plot(buildingId);
    const sign = this.ui.compList.child(`${buildingId}`);
    if (!plot || !sign) return;
    sign.active = true;
    write(sign, { perNumLab: staffCount, lvLab: `Lv${level}` });
    const row = levelRow(buildingId, level);
    if (row) ResMgr.loadSpf(`myGui/build/${row.pic}`, bindUnder(plot, 'spr', Sprite), drawn);
  }

  private clearPlot(buildingId: number): void {
    const plot = this.ui.buildList.child(`${buildingId}`);
    const sign = this.ui.compList.child(`${buildingId}`);
    if (!plot || !sign) return;
    sign.active = false;
    ResMgr.clearSpf(bindUnder(plot, 'spr', Sprite));
  }

  private buildCallBack(buildingId: number): void {
    const { commonUi, userMgr } = reg;
    if (!mayAct()) return;
    if (buildingId > userMgr.getLastCanBuildId()) commonUi.createShowTipInfo('你不能解锁该地块.');
    else {
      commonUi.createBuildLay(userMgr.buildList[buildingId] ?? emptyPlot(buildingId));
      this.removeFinger();
    }
  }

  private openNextPlot(): void {
    const id = reg.userMgr.getLastCanBuildId();
    if (reg.db.BuildBaseDB[id]) reg.commonUi.createBuildLay(emptyPlot(id));
    this.removeFinger();
  }
}
