import { Button, Component, Label } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';

declare module '../core/registry' {
  interface Screens {
    vehicleAllRewardLay: VehicleAllRewardLay;
  }
}

/** What many visits at once have brought, line by line. Nothing in the game opens it. */
export class VehicleAllRewardLay extends Component implements Told<'VehicleAllRewardLay'> {
  static readonly key = 'vehicleAllRewardLay';
  private lines: string[] = [];
  private readonly ui = bind(this, { lines: ScrollViewEx, sureBut: Button });

  setData(lines: string[]): void {
    this.lines = lines;
  }

  override onLoad(): void {
    onTap(this.ui.sureBut.node, () => this.node.destroy());
    fillList(this.ui.lines, {
      records: () => this.lines,
      fill: (cell, line) => {
        bindUnder(cell, 'lab', Label).text = line;
      },
    });
  }
}
