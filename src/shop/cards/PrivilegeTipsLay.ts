/*
 * Tells which privilege is needed and offers the way to it. The type picks a row of PrivilegeTips,
 * which supplies the picture, the words and the target of the button.
 */
import { reg } from '../../core/registry';
import { Component, Node, RichText, Sprite } from '../../engine';
import { bind } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';

declare module '../../core/registry' {
  interface Screens {
    privilegeTipsLay: PrivilegeTipsLay;
  }
}

/** What the player reached for needs a privilege: what it is, and where to get it. */
export class PrivilegeTipsLay extends Component implements Told<'PrivilegeTipsLay'> {
  static readonly key = 'privilegeTipsLay';
  private type = 0;
  private readonly ui = bind(this, { titleImg: Sprite, text: RichText, gotoBtn: Node });

  /**
   * May come before or after loading. Before, it only stores the type and onLoad draws; after, it
   * redraws at once.
   */
  setData({ type }: { type: number }): void {
    this.type = type;
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    onTap(this.ui.gotoBtn, () => this.go());
    this.updateUiInfo();
  }

  private updateUiInfo(): void {
    const tip = reg.db.PrivilegeTips[this.type];
    // A type without a row leaves the popup as the prefab has it.
    if (!tip) return;
    ResMgr.loadSpf(tip.img, this.ui.titleImg);
    this.ui.text.text = tip.words;
  }

  /**
   * Closes the popup before opening the target. Without a row, or with gotoId 0, it only closes.
   */
  private go(): void {
    const { gotoId = 0, param1, param2 } = reg.db.PrivilegeTips[this.type] ?? {};
    this.node.destroy();
    if (gotoId) reg.fun.goToLayById(gotoId, param1, param2);
  }
}
