import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { showHead } from '../ui/widgets/heads';

const CELLS = 12;
/** Some of these are in every choice. */
const SPECIAL = { first: 31, last: 42, shown: 3 };

/** Twelve faces to choose from; others come with every refresh. */
export class SelectHeadLay extends Component {
  private heads: number[] = [];
  private chosen = 0;
  private readonly ui = bind(this, {
    grid: Node,
    selectFrameSpr: Node,
    quxiaoBut: Button,
    quedingBut: Button,
    cost: Node,
    costLab: Label,
  });

  override onLoad(): void {
    const { ui } = this;
    for (const [index, cell] of this.cells.entries()) onTap(cell, () => this.choose(index));
    onTap(ui.quxiaoBut.node, () => this.updateUiInfo());
    onTap(ui.quedingBut.node, () => this.confirm());
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { cost, costLab } = this.ui;
    this.heads = drawHeads(reg.db.headMaxNum, num(reg.userMgr.headUrl));
    for (const [index, cell] of this.cells.entries()) {
      const head = this.heads[index];
      cell.active = head !== undefined;
      if (head) showHead(bindUnder(cell, 'Spr', Sprite), `${head}`);
    }
    costLab.text = reg.db.headCostDiamond;
    cost.active = !isFree();
    this.choose(Math.min(this.chosen, this.heads.length - 1));
  }

  private get cells(): readonly Node[] {
    return this.ui.grid.children;
  }

  private choose(index: number): void {
    this.chosen = index;
    this.ui.grid.settle();
    const { x = 0, y = 0 } = this.cells[index] ?? {};
    Object.assign(this.ui.selectFrameSpr, { x, y });
  }

  private confirm(): void {
    const { commonUi, db, goods, userMgr } = reg;
    const price = { itemType: goods.PRIZE_DIAMOND_ID, num: db.headCostDiamond, isGoTo: true };
    if (isFree()) this.send();
    else if (userMgr.isEnoughItemNum(price)) {
      commonUi.createDialogInfo({
        title: reg.lang.get('GK_Tip'),
        content: `确定要花费${db.headCostDiamond}钻进行头像替换`,
        rightFun: () => this.send(),
        leftFun: () => {},
      });
    }
  }

  private send(): void {
    request(reg.pb.M_ID_SET_HEAD_URL, { headUrl: `${this.heads[this.chosen]}` }, ({ headUrl, chargeHeadUrlTime }) => {
      Object.assign(reg.userMgr, { headUrl, chargeHeadUrlTime });
      reg.ui.main?.updatePlayerHeadUi();
      reg.ui.playerInfoLay?.updatePlayerHeadUi();
      if (this.valid) this.node.destroy();
    });
  }
}

const isFree = () => num(reg.userMgr.chargeHeadUrlTime) < reg.db.headNoFreeTime;

const byLot = (first: number, last: number): number[] =>
  Array.from({ length: last - first + 1 }, (_, index) => ({ head: first + index, lot: Math.random() }))
    .sort((a, b) => a.lot - b.lot)
    .map(({ head }) => head);

/**
 * The smallest number first. Fewer when there aren't as many pictures. Nobody changes, or pays, for the face that he has:
 * the first one is chosen from the start.
 */
export function drawHeads(most: number, own: number): number[] {
  const special = byLot(SPECIAL.first, SPECIAL.last)
    .filter(head => head !== own)
    .slice(0, SPECIAL.shown);
  const others = byLot(1, most).filter(head => head !== own && !special.includes(head));
  return [...special, ...others].slice(0, CELLS).sort((a, b) => a - b);
}
