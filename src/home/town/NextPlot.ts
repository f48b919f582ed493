import { reg } from '../../core/registry';
import { Component, Label, type Node, Outline, Sprite } from '../../engine';
import { canPay, firstPrize } from '../../player/tables';
import { bind } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { ResMgr } from '../../ui/ResMgr';

/** Over the first plots the sign hangs a little lower. */
const [LAST_LOW, HEIGHT] = [200500, 80];

const PAYABLE = { text: '#65F565', outline: '#295E1A' };
const TOO_DEAR = { text: '#FF4444', outline: '#901F1F' };

/** The sign over the plot that can be built on next. It bobs, and tells the price. */
export class NextPlot extends Component {
  private plotId = 0;
  private readonly ui = bind(this, { lab: Label, icon: Sprite });

  show(plotId: number, plot: Node | null): void {
    const { node } = this;
    node.active = plot !== null;
    if (!plot || plotId === this.plotId) return;
    this.plotId = plotId;
    const above = plotId <= LAST_LOW ? plot.height / 4 : HEIGHT;
    Object.assign(node, { x: plot.x, y: plot.y + above });
    CompAction.setNodeUpDownAction(node, 0.8, 15);
    const { price } = this;
    this.ui.lab.text = price ? reg.arith.getCostStrUnitNumber(price.count) : '免费';
    ResMgr.loadSpf(
      reg.goods.getResPathByPrizes(`${price?.typeId ?? reg.goods.PRIZE_GOLD_ID}=1`)![0]!.icon,
      this.ui.icon,
    );
    this.showCostColour();
  }

  /** Gold comes in every second, so this is looked at again and again. */
  showCostColour(): void {
    const { text, outline } = canPay(reg.userMgr, reg.db.BuildBaseDB[this.plotId]?.consume) ? PAYABLE : TOO_DEAR;
    const { node } = this.ui.lab;
    node.color = text;
    const edge = node.get(Outline);
    if (edge) edge.color = outline;
  }

  private get price() {
    return firstPrize(reg.db.BuildBaseDB[this.plotId]?.consume);
  }
}
