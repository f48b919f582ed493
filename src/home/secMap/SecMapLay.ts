import { reg } from '../../core/registry';
import { Component, fadeTo, Node, Skeleton, Sprite, type Vec2, Widget } from '../../engine';
import type { buildingTemp } from '../../net/records';
import { anchorOf } from '../../ui/anchors';
import { bind, bindUnder } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { shownTown } from '../shownTown';
import { getBuildPageIndex, PLOTS, pageEnd } from '../town/plots';
import { TownMap } from '../town/TownMap';
import { SliderLay } from './SliderLay';

/** So many frames a page takes to cover the other, at thirty a second. */
const FRAMES = 15;
/** Above the first shop of the second page, so that nothing at the edge of the window covers it. */
const HEADROOM = 470;
/** Here the town ends. */
const END = 8560;
const KINDS_OF_PARKS = 6;

/** The map in two pages: the second one with what turns them, and all that the game asks of the map, for both. */
export class SecMapLay extends Component {
  page = 1;
  private startPlayPageAction = false;
  /** How far the pages have moved, of the width of the window, and how far they move in a frame. */
  private addPageWidth = 0;
  private maxPageWidth = 0;
  private pageLoopAddValue = 0;
  private readonly ui = bind(this, {
    buildSrv2: TownMap,
    view: Widget,
    content: Node,
    buildEventList: Node,
    moveStarMask: Widget,
    moveSpi: Skeleton,
    sliderLay: SliderLay,
    leftPageSpr: Node,
    rightPageSpr: Node,
  });

  override onLoad(): void {
    const { sliderLay, leftPageSpr, rightPageSpr } = this.ui;
    sliderLay.shownPage = () => (this.page === 1 ? this.firstPage : bindUnder(this.node, 'buildSrv', Node));
    sliderLay.turnTo = page => this.setBuildPageAction(page);
    for (const [arrow, page] of [
      [leftPageSpr, 1],
      [rightPageSpr, 2],
    ] as const) {
      onTap(bindUnder(arrow, 'but', Node), () => this.setBuildPageAction(page));
      CompAction.nodeBigSmall(arrow, true, false);
    }
  }

  override update(): void {
    this.updatePlayNextPageAction();
  }

  /** Begins at the first page. Who has built on its last plot can go on to the second. */
  openSecMap(): void {
    this.divide();
    this.shareMarks();
    this.startPlayPageAction = false;
    this.setBuildPage(1);
    this.updateBuildUi();
  }

  setBuildPage(page: number): void {
    const { buildSrv2, moveStarMask, moveSpi } = this.ui;
    this.page = page;
    this.firstPage.active = page === 1;
    buildSrv2.node.active = page === 2;
    moveStarMask.node.active = moveSpi.node.active = false;
    this.showArrows();
  }

  /** The second page comes in from the right behind a row of clouds, and leaves the same way. */
  setBuildPageAction(page: number): void {
    if (this.startPlayPageAction || page === this.page) return;
    const { buildSrv2, moveStarMask, moveSpi } = this.ui;
    this.page = page;
    this.startPlayPageAction = true;
    this.maxPageWidth = this.node.width;
    this.pageLoopAddValue = this.maxPageWidth / FRAMES;
    this.addPageWidth = 0;
    for (const node of [this.firstPage, buildSrv2.node, moveStarMask.node, moveSpi.node]) node.active = true;
    moveSpi.node.scaleX = page === 2 ? 1 : -1;
    moveSpi.play('qiehuan', true);
    moveStarMask.node.stopActions();
    moveStarMask.node.opacity = 255;
    moveStarMask.node.run(fadeTo((FRAMES - 1) / 30, 0));
    this.uncover();
  }

  updatePlayNextPageAction(): void {
    if (!this.startPlayPageAction) return;
    this.addPageWidth += this.pageLoopAddValue;
    this.uncover();
    if (this.addPageWidth < this.maxPageWidth) return;
    this.startPlayPageAction = false;
    this.setBuildPage(this.page);
  }

  // What the game asks of the map
  updateBuildUi(): void {
    for (const map of this.maps) map.updateBuildUi();
    if (!shownTown.isShowSelf) this.setBuildPageAction(1);
    this.showArrows();
  }
  updateSingleBuild(building: buildingTemp): void {
    this.mapOf(building.buildingId).updateSingleBuild(building);
  }
  scrollToOffset(buildingId: number): void {
    if (!Number(buildingId)) return;
    this.setBuildPageAction(getBuildPageIndex(buildingId));
    this.mapOf(buildingId).scrollToOffset(buildingId);
  }
  scrollToTop(seconds = 0): void {
    this.setBuildPageAction(1);
    this.maps[0].scrollToTop(seconds);
  }
  scrollToMassion(): void {
    this.setBuildPageAction(1);
    this.maps[0].scrollToMassion();
  }
  getBuildingPosition(buildingId: number): Vec2 | null {
    return this.mapOf(buildingId).getBuildingPosition(buildingId);
  }
  pointAt(buildingId: number): void {
    this.setBuildPageAction(getBuildPageIndex(buildingId));
    this.mapOf(buildingId).pointAt(buildingId);
  }
  removeFinger(): void {
    for (const map of this.maps) map.removeFinger();
  }
  showCostColour(): void {
    for (const map of this.maps) map.showCostColour();
  }
  buildFloatGold(): void {
    this.maps[this.page - 1]?.buildFloatGold();
  }

  private get maps(): readonly [TownMap, TownMap] {
    return [reg.ui.main!.topics.mainBuildLay, this.ui.buildSrv2];
  }

  private mapOf(buildingId: number): TownMap {
    return this.maps[getBuildPageIndex(buildingId) - 1]!;
  }

  private get firstPage(): Node {
    return this.node.parent!.child('buildSrv')!;
  }

  /** Cuts the town below the last plot of the first page. What belongs to the other page are parks on this one. */
  private divide(): void {
    const { buildSrv2, content } = this.ui;
    const first = PLOTS.get(pageEnd() + 100);
    if (!first) return;
    const top = -first.y - HEADROOM;
    buildSrv2.top = top;
    content.height = END - top;
    content.anchorY = 1 + top / content.height;
    for (const [index, map] of this.maps.entries()) {
      const ground = bindUnder(map.node, 'bgList', Node);
      for (const id of PLOTS.keys()) {
        const isHere = getBuildPageIndex(id) === index + 1;
        const lot = ground.child(`lot${id}`)!;
        Object.assign(lot, anchorOf(isHere ? 'site' : 'park'));
        ResMgr.loadSpf(isHere ? 'town/vacant' : `town/park${((id / 100 + 2) % KINDS_OF_PARKS) + 1}`, lot.get(Sprite));
      }
    }
  }

  /** What happens in the shops of the second page is seen there. */
  private shareMarks(): void {
    const events = reg.ui.main!.topics.buildEventList;
    if (events.further) return;
    events.further = this.ui.buildEventList;
    events.produceBuildRandomThing();
  }

  private showArrows(): void {
    const { sliderLay, leftPageSpr, rightPageSpr } = this.ui;
    const isOpen = shownTown.buildings[pageEnd()] !== undefined && PLOTS.has(pageEnd() + 100);
    sliderLay.node.active = isOpen;
    leftPageSpr.active = isOpen && this.page === 2;
    rightPageSpr.active = isOpen && this.page === 1;
  }

  /** Shows so much of the second page, from the right edge of the window on. */
  private uncover(): void {
    const { view, content, moveStarMask, moveSpi } = this.ui;
    const { page, addPageWidth, maxPageWidth } = this;
    const width = page === 2 ? addPageWidth : maxPageWidth - addPageWidth;
    view.left = moveStarMask.left = maxPageWidth - width;
    content.x = (width - maxPageWidth) / 2;
    moveSpi.node.x = maxPageWidth / 2 - width;
  }
}
