import { Component, call, Label, Node, Sprite, sequence } from '../../engine';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { slideTo } from './slide';

const SECONDS = 0.5;

/** The drawer at the left with what is seldom needed. */
export class Drawer extends Component {
  /** Closed. */
  centerState = true;
  private readonly ui = bind(this, { leftTopLay2: Node, holder: Node, centerBtn: Node, ceMask: Node });

  override onLoad(): void {
    const { centerBtn, ceMask } = this.ui;
    onTap(centerBtn, () => (this.centerState ? this.openCenter() : this.closeCenter()));
    onTap(ceMask, () => this.closeCenter());
  }

  openCenter(): void {
    if (!this.centerState) return;
    const { holder } = this.ui;
    holder.active = true;
    holder.settle();
    this.slide(holder.width);
  }

  closeCenter(): void {
    if (this.centerState) return;
    this.slide(0, () => {
      this.ui.holder.active = false;
    });
  }

  private slide(left: number, done: () => void = () => {}): void {
    const { leftTopLay2, centerBtn, ceMask } = this.ui;
    this.centerState = !this.centerState;
    ceMask.active = !this.centerState;
    ResMgr.loadSpf(`myGui/home/bnt_ce${this.centerState ? 2 : 1}`, bindUnder(centerBtn, 'spr', Sprite));
    bindUnder(centerBtn, 'lab', Label).text = this.centerState ? '更多' : '收起';
    leftTopLay2.stopActions();
    leftTopLay2.run(sequence(slideTo(leftTopLay2, 'left', left, SECONDS), call(done)));
  }
}
