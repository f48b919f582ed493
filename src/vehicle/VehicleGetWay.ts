import { reg } from '../core/registry';
import type { Vehicle } from '../data/rows';
import { Component, Label, Node } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showModel } from './looks';
import { showStarTabs } from './starTabs';

declare module '../core/registry' {
  interface Screens {
    vehicleGetWay: VehicleGetWay;
  }
}

/** Every vehicle that there is, by stars, and the way to it. */
export class VehicleGetWay extends Component {
  static readonly key = 'vehicleGetWay';
  private rows: Vehicle[] = [];
  private readonly ui = bind(this, { starTabs: Node, list: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.list, { records: () => this.rows, fill: (cell, row) => this.fill(cell, row) });
    this.showStar(1);
  }

  private showStar(star: number): void {
    const { db } = reg;
    this.rows = db.getDbListBySearch(db.VehicleDB, { star });
    showStarTabs(this.ui.starTabs, star, other => this.showStar(other));
    this.ui.list.reloadData();
    this.ui.list.scrollToTop();
  }

  private fill(cell: Node, row: Vehicle): void {
    const ways = { itemId: row.ID, title: '获得途径', noDesc: true };
    showModel(cell, row);
    bindUnder(cell, 'aptLab', Label).text = row.qualification;
    onTap(bindUnder(cell, 'anniuBut', Node), () => reg.commonUi.createItemNotEnoughLay(ways));
  }
}
