import { Component, fadeTo, Label, moveBy, moveTo, Node, quartIn, sequence, Widget } from '../../../engine';
import { bindUnder } from '../../../ui/bind';
import { showRed } from '../showRed';

/** How far the group swings back before it leaves. */
const SWING = 30;
const FADED = 178;
/** From the lowest button to the toggle. */
const BENEATH = 104;

/** The buttons at the upper right, which their toggle folds away. */
export class FoldingButtons extends Component {
  myRightTopLayShrink = false;
  /** Something waits behind one of the buttons. */
  redFlag = false;
  private hasMadeRoom = false;
  private home!: number;
  /** Stands among the buttons that stay. */
  private toggle!: Node;

  override onLoad(): void {
    this.home = this.node.get(Widget)!.right!;
    this.toggle = bindUnder(this.node.parent!, 'rightActiveBut', Node);
  }

  /** The toggle stands beneath the buttons that it folds. */
  override onMeasure(): void {
    const { node, toggle } = this;
    const lowest = Math.min(...node.children.filter(({ active }) => active).map(({ y }) => y));
    if (toggle && Number.isFinite(lowest)) toggle.parent!.y = node.y + lowest - BENEATH;
  }

  fold(): void {
    const { node, toggle } = this;
    this.myRightTopLayShrink = !this.myRightTopLayShrink;
    const isAway = this.myRightTopLayShrink;
    node.stopActions();
    if (isAway) node.run(sequence(moveBy(0.1, { x: -SWING, y: 0 }), this.slideTo(-node.width).ease(quartIn)));
    else node.run(this.slideTo(this.home));
    for (const part of toggle.children) {
      part.stopActions();
      if (part.name !== 'redSpr') part.run(fadeTo(0.5, isAway ? FADED : 255));
    }
    bindUnder(toggle, 'glyphSpr', Node).scaleX = isAway ? -1 : 1;
    bindUnder(toggle, 'lab', Label).text = isAway ? '展开' : '收起';
    this.showRed(this.redFlag);
  }

  /** While a guide points at a house that stands behind them. Whoever has folded them himself has the room. */
  makeRoom(isNeeded: boolean): void {
    if (this.hasMadeRoom === isNeeded || this.myRightTopLayShrink !== this.hasMadeRoom) return;
    this.hasMadeRoom = isNeeded;
    this.fold();
  }

  /** While the group is in view its own buttons say it. */
  showRed(isRed: boolean): void {
    this.redFlag = isRed;
    showRed(this.toggle, isRed && this.myRightTopLayShrink);
  }

  /** The way to another distance from the edge; there the group stays when the window changes its size. */
  private slideTo(right: number) {
    const { node } = this;
    const widget = node.get(Widget)!;
    const from = node.x;
    widget.right = right;
    widget.updateAlignment();
    const { x, y } = node;
    node.x = from;
    return moveTo(0.5, { x, y });
  }
}
