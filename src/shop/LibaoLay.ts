/*
 * Shows the name, picture and contents of one gift pack. The id comes in through setData, and
 * onLoad does all the drawing from the tables in reg.db.
 */
import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { ResMgr } from '../ui/ResMgr';

declare module '../core/registry' {
  interface Screens {
    libaoLay: LibaoLay;
  }
}

const SLOTS = 8;

/** A gift pack in the light, and what is inside. */
export class LibaoLay extends Component implements Told<'LibaoLay'> {
  static readonly key = 'libaoLay';
  private giftBagId = 0;
  private readonly ui = bind(this, { Lab: Label, packSpr: Sprite });

  /**
   * Only stores the id. Nothing is drawn again from here, so it has to be called before onLoad.
   */
  setData(giftBagId: number): void {
    this.giftBagId = giftBagId;
  }

  override onLoad(): void {
    const { db } = reg;
    const { name, iconId } = db.GoodsDB[this.giftBagId] ?? {};
    this.ui.Lab.text = name ?? '';
    ResMgr.loadSpf(`myGui/item/${iconId}`, this.ui.packSpr);
    const contents = db.getDbListBySearch(db.GoodsBoxDB, { giftId: this.giftBagId });
    // With three contents Spr1 to Spr3 are filled and Spr4 to Spr8 hidden; a ninth content would
    // not be shown.
    for (let index = 0; index < SLOTS; index++) {
      const slot = bindUnder(this.node, `Spr${index + 1}`, Node);
      const content = contents[index];
      slot.active = content !== undefined;
      if (!content) continue;
      // entriesOf takes prizes as text, so item 12 with num 5 is written as `12=5` and the single
      // entry taken back out.
      const [reward] = entriesOf(`${content.itemId}=${content.num}`);
      addCommonGoodInfo({ node: slot, reward, isHaveFrame: true, isShowInfo: true });
    }
  }
}
