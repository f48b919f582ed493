import { reg } from '../core/registry';
import { Component, engine, Node, PageView, Sprite } from '../engine';
import { bindUnder, componentOf } from '../ui/bind';
import { ResMgr } from '../ui/ResMgr';
import { showModel } from './looks';

/** Seconds for which the view rests on each hall while it runs. */
const STEP = 0.3;

/** The halls of the car show: one for each stand, and the last one with the presents. */
export class ShowPages extends Component {
  /** Another page is in front, and stays. */
  onTurn: () => void = () => {};
  current = 0;
  private isRunning = false;
  private readonly halls: Node[] = [];
  private readonly furnished = new Set<Node>();

  get last(): number {
    return reg.db.VehicleList.length;
  }

  override onLoad(): void {
    const [station, presents] = bindUnder(this.node, 'models', Node).children;
    for (const _ of reg.db.VehicleList) this.halls.push(engine.instantiate(station!));
    for (const page of [...this.halls, engine.instantiate(presents!)]) this.view.addPage(page);
    this.furnishAround(0);
    this.node.on('turned', () => this.onPageEvent());
  }

  turnTo(page: number, seconds?: number): void {
    this.furnishAround(page);
    this.view.scrollToPage(page, seconds);
  }

  /** Past all halls and on to the one that was drawn. */
  run(target: number, done: () => void): void {
    this.isRunning = true;
    this.moveToPage(this.current, false, target, done);
  }

  private get view(): PageView {
    return componentOf(this.node, PageView);
  }

  /** Halls and cars are large pictures: they come when the player is next door. */
  private furnishAround(page: number): void {
    for (const index of [page - 1, page, page + 1]) {
      const hall = this.halls[index];
      if (!hall || this.furnished.has(hall)) continue;
      this.furnished.add(hall);
      const { VehicleID, background } = reg.db.VehicleList[index]!;
      showModel(hall, reg.db.VehicleDB[VehicleID]!);
      ResMgr.loadSpf(`myGui/singleCar/${background}`, bindUnder(hall, 'stationSpr', Sprite));
    }
  }

  private moveToPage(page: number, isRound: boolean, target: number, done: () => void): void {
    if (isRound && page === target) {
      this.isRunning = false;
      this.onPageEvent();
      done();
      return;
    }
    const isLast = page === this.last && !isRound;
    const next = isLast ? 0 : page + 1;
    this.furnishAround(next);
    this.view.scrollToPage(next);
    this.scheduleOnce(() => this.moveToPage(next, isRound || isLast, target, done), STEP);
  }

  private onPageEvent(): void {
    if (this.isRunning) return;
    this.current = this.view.currentPage;
    this.furnishAround(this.current);
    this.onTurn();
  }
}
