import { DAY, HOUR } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import { Component, Label, Node, Outline, Sprite, type Vec2 } from '../../engine';
import { firstPrize, holdsPrice } from '../../player/tables';
import { bind } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { entriesOf } from '../../ui/common/prizes';
import { ResMgr } from '../../ui/ResMgr';
import { LEFT } from './plots';

/** Over the first plots the sign hangs a little lower. */
const [LAST_LOW, LOW, HIGH] = [200500, 50, 80];

/** So much further than the buttons at the edge reach what marks them. */
const RED_POINT = 18;

const PAYABLE = { text: '#65F565', outline: '#295E1A' };
const TOO_DEAR = { text: '#FF4444', outline: '#901F1F' };

/** The sign over the plot that can be built on next. It bobs, and tells the price and when the gold is there for it. */
export class NextPlot extends Component {
  private plotId = 0;
  private readonly ui = bind(this, { lab: Label, icon: Sprite, waitLay: Node, waitLab: Label });

  show(plotId: number, plot: Node | null): void {
    const { node } = this;
    node.active = plot !== null;
    if (!plot || plotId === this.plotId) return;
    this.plotId = plotId;
    const above = plotId <= LAST_LOW ? LOW : HIGH;
    Object.assign(node, this.clearPlace(plot.x, plot.y + above));
    CompAction.setNodeUpDownAction(node, 0.8, 15);
    const { price } = this;
    this.ui.lab.text = price ? reg.arith.getCostStrUnitNumber(price.count) : '免费';
    // Nearly all cost gold, which the town has at hand: the atlas of all goods is large.
    const isGold = !price || price.typeId === reg.goods.PRIZE_GOLD_ID;
    ResMgr.loadSpf(isGold ? 'icon/gold' : entriesOf(`${price.typeId}=1`)[0]!.icon, this.ui.icon);
    this.showCostColour();
  }

  /** Between the buttons and what the shop to its right has written over it, or above that where it is too narrow. */
  private clearPlace(x: number, y: number): Vec2 {
    const { node } = this;
    const leftmost = LEFT + RED_POINT + node.width / 2;
    const sign = node.parent?.child(`${this.plotId - 100}`);
    if (!sign || sign.x < x) return { x: Math.max(leftmost, x), y };
    const beside = Math.min(x, sign.x - (sign.width + node.width) / 2);
    if (beside >= leftmost) return { x: beside, y };
    return { x: Math.max(leftmost, x), y: Math.max(y, sign.y + (sign.height + node.height) / 2) };
  }

  /** Gold comes in every second, so this is looked at again and again. */
  showCostColour(): void {
    const { text, outline } = holdsPrice(reg.userMgr, reg.db.BuildBaseDB[this.plotId]?.consume) ? PAYABLE : TOO_DEAR;
    const { node } = this.ui.lab;
    node.color = text;
    const edge = node.get(Outline);
    if (edge) edge.color = outline;
    this.showWait();
  }

  /** Whoever has nothing left to spend sees when he can go on. */
  private showWait(): void {
    const { gold, goldSpeed } = reg.userMgr;
    const { waitLay, waitLab } = this.ui;
    const { typeId, count } = this.price ?? {};
    const left = typeId === reg.goods.PRIZE_GOLD_ID ? Math.ceil((Number(count) - Number(gold)) / Number(goldSpeed)) : 0;
    waitLay.active = left > 0 && left < DAY;
    if (waitLay.active) waitLab.text = reg.time.getTimeStrByTimeLong(left, left < HOUR ? 2 : undefined);
  }

  private get price() {
    return firstPrize(reg.db.BuildBaseDB[this.plotId]?.consume);
  }
}
