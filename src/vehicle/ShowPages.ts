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

  get last(): number {
    return reg.db.VehicleList.length;
  }

  override onLoad(): void {
    const [station, presents] = bindUnder(this.node, 'models', Node).children;
    for (const row of reg.db.VehicleList) {
      const page = engine.instantiate(station!);
      showModel(page, reg.db.VehicleDB[row.VehicleID]!);
      ResMgr.loadSpf(`myGui/singleCar/${row.background}`, bindUnder(page, 'stationSpr', Sprite));
      this.view.addPage(page);
    }
    this.view.addPage(engine.instantiate(presents!));
    this.node.on('turned', () => this.turned());
  }

  turnTo(page: number, seconds?: number): void {
    this.view.scrollToPage(page, seconds);
  }

  /** Past all halls and on to the one that was drawn. */
  run(target: number, done: () => void): void {
    this.isRunning = true;
    this.step(this.current, false, target, done);
  }

  private get view(): PageView {
    return componentOf(this.node, PageView);
  }

  private step(page: number, isRound: boolean, target: number, done: () => void): void {
    if (isRound && page === target) {
      this.isRunning = false;
      this.turned();
      done();
      return;
    }
    const isLast = page === this.last && !isRound;
    const next = isLast ? 0 : page + 1;
    this.view.scrollToPage(next);
    this.scheduleOnce(() => this.step(next, isRound || isLast, target, done), STEP);
  }

  private turned(): void {
    if (this.isRunning) return;
    this.current = this.view.currentPage;
    this.onTurn();
  }
}
