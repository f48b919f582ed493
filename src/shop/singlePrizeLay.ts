/*
 * Shows prizes in a grid, lets them grow, and ends with an effect and a sound as its node is
 * destroyed. showRewardInfo has to come before onLoad, which takes the icons from the list, loads
 * the item prefab and leaves it to whenDrawn to call showAni. The last prize's animation or a tap
 * on the shade ends it through leave.
 */
import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import { Component, call, type Easing, engine, Label, Node, type Prefab, Sprite, scaleTo, sequence } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { createItemRecevEffect } from '../ui/common/effects';
import { rootPosition } from '../ui/common/fit';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { whenDrawn } from '../ui/common/whenDrawn';
import { ResMgr } from '../ui/ResMgr';

const COLUMNS = 3;
const STEP = 200;
const SECONDS = 0.8;

/** Swings further out than popups do. */
const swing: Easing = t => 1 + 4 * (t - 1) ** 3 + 3 * (t - 1) ** 2;

/** Prizes that show themselves for a moment and fly home. */
export class singlePrizeLay extends Component implements Told<'singlePrizeLay'> {
  private goodList: PrizeEntry[] = [];
  private readonly ui = bind(this, { prizeLay: Node, shadeBut: Node });

  showRewardInfo(prizes: string | PrizeEntry[]): void {
    this.goodList = entriesOf(prizes);
  }

  override onLoad(): void {
    onTap(this.ui.shadeBut, () => this.leave());
    const icons = this.goodList.map(({ icon }) => icon);
    const show = (prefab: Prefab) => {
      if (this.valid) whenDrawn(this, icons, () => this.showAni(prefab));
    };
    // Without the prefab there is no grid to show, so the same prizes float up instead.
    const lost = () => {
      if (!this.valid) return;
      this.node.destroy();
      reg.commonUi.createRewardFloatEffect(this.goodList);
    };
    ResMgr.loadPre('prefabs/singlePrizeItem', show, lost);
  }

  showAni(prefab: Prefab): void {
    const { goodList } = this;
    // An empty list has no last prize to call leave, so the node goes here and the loop does
    // nothing.
    if (!goodList.length) this.node.destroy();
    // Seven prizes make 3 rows, so top is 300 and the rows stand at 300, 100 and −100.
    const top = (Math.ceil(goodList.length / COLUMNS) / 2) * STEP;
    for (const [index, prize] of goodList.entries()) {
      const item = engine.instantiate(prefab);
      ResMgr.loadSpf(prize.icon, bindUnder(item, 'imgSpf', Sprite));
      bindUnder(item, 'numberLab', Label).text = prize.count;
      const column = index % COLUMNS;
      // How many stand in this row, to centre a short one: of 5 prizes, index 4 is in column 1 of
      // 2, and x is −100 + 200 = 100.
      const columns = Math.min(COLUMNS, goodList.length - index + column);
      item.x = (STEP * (1 - columns)) / 2 + column * STEP;
      item.y = top - STEP * Math.floor(index / COLUMNS);
      item.scale = 0.1;
      this.ui.prizeLay.add(item);
      const grow = scaleTo(SECONDS, 1).ease(swing);
      item.run(
        index < goodList.length - 1
          ? grow
          : sequence(
              grow,
              call(() => this.leave()),
            ),
      );
    }
  }

  private leave(): void {
    // Comes before destroy, because the effect starts from the places of the items.
    this.showItemGetEffect();
    this.node.destroy();
  }

  showItemGetEffect(): void {
    const places = this.ui.prizeLay.children.map(item => rootPosition(item.worldPosition));
    createItemRecevEffect(this.goodList, places);
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_GET_REWARD);
  }
}
