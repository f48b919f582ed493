import { reg } from '../core/registry';
import { Component, Label, Node, Sprite, Toggle } from '../engine';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { addNodeAndCreateSpineAction } from '../ui/common/effects';
import { entriesOf } from '../ui/common/prizes';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';

const SLOTS = [1, 2, 3, 4];
const MOST_AT_ONCE = 100;

const held = (id: number) => num(reg.userMgr.getItemNumByType(id));

/** What is lit next: one of the festival's four things, as many as there are. */
export class FestivalGoods extends Component {
  private chosen = 0;
  private isPicked = false;
  private readonly ui = bind(this, {
    itemKuang: Node,
    itemIcon: Sprite,
    numSpr: Node,
    tenTog: Toggle,
    useBtn: Node,
    btnSpr: Sprite,
    choosePanel: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    const { btnPic } = this.festival ?? {};
    if (btnPic) ResMgr.loadSpf(`myGui/activity/${btnPic}`, ui.btnSpr);
    onTap(ui.itemKuang, () => {
      ui.choosePanel.active = !ui.choosePanel.active;
      spareFingerOnTop();
    });
    onTap(ui.useBtn, () => this.use());
    this.draw();
  }

  /** Also when something in the bag has changed. */
  draw(): void {
    const { ui, goods } = this;
    for (const slot of SLOTS) this.offer(bindUnder(ui.choosePanel, `item${slot}`, Node), goods[slot - 1]);
    if (!this.isPicked) this.chosen = goods.find(id => held(id) > 0) ?? goods[0] ?? 0;
    const row = reg.db.GoodsDB[this.chosen];
    ui.itemIcon.node.active = row !== undefined;
    ui.numSpr.active = held(this.chosen) > 0;
    if (!row) return;
    ResMgr.loadSpf(`myGui/item/${row.iconId}`, ui.itemIcon);
    ResMgr.loadSpf(`ui/cell-${row.quality}`, ui.itemKuang.get(Sprite));
    bindUnder(ui.numSpr, 'num', Label).text = reg.arith.getCostStrUnitNumber(held(this.chosen));
  }

  private offer(node: Node, id: number | undefined): void {
    node.active = id !== undefined;
    if (!id) return;
    const [reward] = entriesOf(`${id}=${held(id)}`);
    addCommonGoodInfo({ node, reward, isHaveFrame: true, fun: () => this.pick(id) });
  }

  private get festival() {
    return reg.db.FestivalDB[reg.userMgr.festivalTypeId];
  }

  private get goods(): number[] {
    return (this.festival?.item ?? '').split(',').filter(Boolean).map(Number).slice(0, SLOTS.length);
  }

  private pick(id: number): void {
    this.chosen = id;
    this.isPicked = true;
    this.ui.choosePanel.active = false;
    this.draw();
  }

  private use(): void {
    const { commonUi, net, pb, userMgr } = reg;
    if (!this.chosen) {
      commonUi.createShowTipInfo('先选择使用的道具');
      return;
    }
    const entry = userMgr.getItemByType(this.chosen);
    const count = num(entry?.num);
    if (!entry || count <= 0) {
      commonUi.createItemNotEnoughLay({ itemId: this.chosen, currCount: 0, targetCount: 1 });
      return;
    }
    const itemNum = this.ui.tenTog.checked ? Math.min(count, MOST_AT_ONCE) : 1;
    net.sendPbMsg(pb.M_ID_USE_ITEM, { itemId: entry.itemId, itemNum, param1: 0 }, null, pb.M_ID_USE_ITEM);
    const { effect } = this.festival ?? {};
    if (effect) {
      const action = { path: `huodong/${effect}`, actionName: effect, timeScale: 0.5, name: 'effect' };
      addNodeAndCreateSpineAction({ node: this.node, pos: { x: 0, y: 200 }, ...action });
    }
  }
}
