import { reg } from '../../core/registry';
import { Component, call, Label, moveTo, Node, Sprite, sequence, Widget } from '../../engine';
import { bind, bindUnder } from '../../ui/bind';
import { onTap, spareFingerOnTop } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';

const SECONDS = 0.5;

/** The drawer at the left with what is seldom needed. */
export class Drawer extends Component {
  /** Closed. */
  centerState = true;
  private readonly ui = bind(this, {
    leftTopLay2: Node,
    holder: Node,
    secretBooksBut: Node,
    centerBtn: Node,
    ceMask: Node,
  });

  override onLoad(): void {
    const { centerBtn, ceMask, secretBooksBut } = this.ui;
    secretBooksBut.active = !reg.config.isBanShu;
    onTap(centerBtn, () => (this.centerState ? this.openCenter() : this.closeCenter()));
    onTap(ceMask, () => this.closeCenter());
  }

  openCenter(): void {
    if (this.centerState) this.slide(false);
  }

  closeCenter(): void {
    if (!this.centerState) this.slide(true);
  }

  /** While it is closed, only the toggle takes room at the edge. */
  private slide(isClosing: boolean): void {
    const { leftTopLay2, holder, centerBtn, ceMask } = this.ui;
    this.centerState = isClosing;
    spareFingerOnTop();
    ceMask.active = !isClosing;
    ResMgr.loadSpf(`myGui/home/bnt_ce${isClosing ? 2 : 1}`, bindUnder(centerBtn, 'spr', Sprite));
    bindUnder(centerBtn, 'lab', Label).text = isClosing ? '更多' : '收起';
    const from = holder.active ? leftTopLay2.x : null;
    holder.active = true;
    leftTopLay2.settle();
    leftTopLay2.get(Widget)!.updateAlignment();
    const { x, y } = leftTopLay2;
    const closed = { x: x - holder.width, y };
    leftTopLay2.x = from ?? closed.x;
    leftTopLay2.stopActions();
    const hide = call(() => {
      holder.active = !isClosing;
    });
    leftTopLay2.run(sequence(moveTo(SECONDS, isClosing ? closed : { x, y }), hide));
  }
}
