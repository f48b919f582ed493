/*
 * Shows what a thing is composed of and sends the order to compose it once or as often as the
 * parts allow. setData stores the goods id, and everything else is derived from it and the bag at
 * each drawing, so nothing has to be kept in step. Both buttons pass through isReady before a
 * request goes out. The replies may arrive after the popup is gone, so they check valid before
 * touching its nodes.
 */
import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import { Component, Label, Node, RichText } from '../engine';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { addNodeAndCreateSpineAction } from '../ui/common/effects';
import { nodeOf } from '../ui/common/layers';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { color } from '../ui/kit/look';
import { request } from '../ui/request';
import { canPay } from '../ui/widgets/prices';

/**
 * Lets nodeOf and reg.ui know the popup by name; it has to equal the static key below.
 */
declare module '../core/registry' {
  interface Screens {
    itemComposeLay: ItemComposeLay;
  }
}

/** Components that are shown. */
const SLOTS = 2;

/** Smaller things rise and become a better one. */
export class ItemComposeLay extends Component implements Told<'ItemComposeLay'> {
  static readonly key = 'itemComposeLay';
  private itemType = 0;
  private readonly ui = bind(this, {
    daojuSpr: Node,
    nameLab: Label,
    xiaoguoRit: RichText,
    hechengBut: Node,
    hechengallBut: Node,
  });

  setData(goodsId: number): void {
    this.itemType = goodsId;
    // Before loading, the id is only stored, and onLoad does the first drawing.
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    const { hechengBut, hechengallBut } = this.ui;
    // Without its neighbour the button moves to the middle by itself.
    hechengallBut.active = !reg.config.isBanShu;
    onTap(hechengBut, () => this.compose());
    onTap(hechengallBut, () => this.composeAll());
    this.updateUiInfo();
  }

  /** After every change of the bag. */
  updateData(): void {
    this.updateUiInfo();
  }

  private get goods() {
    return reg.db.GoodsDB[this.itemType];
  }

  private get parts(): PrizeEntry[] {
    return entriesOf(this.goods?.composeConsume);
  }

  updateUiInfo(): void {
    const { goods, parts, ui } = this;
    // An id that the table doesn't know leaves the popup as it is.
    if (!goods) return;
    const [reward] = entriesOf(`${goods.goodsId}=1`);
    addCommonGoodInfo({ node: ui.daojuSpr, reward, isHaveFrame: true, isShowInfo: true });
    ui.nameLab.text = goods.name;
    ui.xiaoguoRit.text = goods.introduct;
    // Node names count from 1 and parts from 0. With a single part, parts[1] is undefined and the
    // second slot is hidden.
    for (let index = 0; index < SLOTS; index++) this.showPart(index + 1, parts[index]);
  }

  private showPart(number: number, part: PrizeEntry | undefined): void {
    const slot = bindUnder(this.node, `partLay${number}`, Node);
    slot.active = part !== undefined;
    if (!part) return;
    // Searched beneath the slot and not in the class-wide bind, because both slots contain labels
    // of the same names.
    const cell = bindUnder(slot, `daojuSpr${number}`, Node);
    addCommonGoodInfo({ node: cell, reward: part, isHaveFrame: true, isShowInfo: true });
    bindUnder(slot, 'daojumingLab', Label).text = part.name;
    const held = num(reg.userMgr.getItemNumByType(part.typeId));
    const count = bindUnder(slot, 'countLab', Label);
    count.text = `${held}/${part.count}`;
    // Holding 1 of 2 reads "1/2" in the bad colour; exactly 2 already counts as enough.
    count.node.color = held < num(part.count) ? color.bad.onDark : color.good.onDark;
  }

  /** Whoever lacks a component is shown where to get it. */
  private isReady(): boolean {
    // Asked at the tap, so it sees the bag as it is now. On false the popup is already destroyed,
    // and the caller must return at once.
    const isReady = canPay(...this.parts);
    if (!isReady) this.node.destroy();
    return isReady;
  }

  private compose(): void {
    if (!this.isReady()) return;
    request(reg.pb.M_ID_ITEM_COMPOSE, { goodId: this.itemType }, () => {
      // The message doesn't need the popup, so it comes even if the player has closed it
      // meanwhile; only the animation needs the node.
      this.tell(1);
      reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_UPGRAD_SMALL);
      if (this.valid) addNodeAndCreateSpineAction({ node: this.ui.daojuSpr, path: 'ui005/ui005', actionName: 'ui005' });
      nodeOf('itemNotEnoughPropLay')?.destroy();
    });
  }

  /** As many as the scarcest component allows. */
  private composeAll(): void {
    if (!this.isReady()) return;
    // Parts needed 2 and 3 times, with 7 of each held, give 3.5 and 2.33; the smaller one rounded
    // down makes 2.
    const counts = this.parts.map(({ typeId, count }) => num(reg.userMgr.getItemNumByType(typeId)) / num(count));
    const count = Math.floor(Math.min(...counts));
    request(reg.pb.M_ID_ITEM_COMPOSE, { goodId: this.itemType, count }, () => {
      this.tell(count);
      // Unlike a single composing, this closes the popup.
      if (this.valid) this.node.destroy();
    });
  }

  private tell(count: number): void {
    reg.commonUi.createShowTipInfo(`合成[${this.goods?.name}X${count}]成功`);
    reg.ui.bag?.updateState();
  }
}
