import { reg } from '../core/registry';
import { backOut, EditBox, engine, liesStill, type Node, scaleTo } from '../engine';
import { isAnnounced, isUnasked } from './common/announcements';
import { fitWidthHeightReset } from './common/fit';
import { KeyHolder } from './common/keys';
import type { SetUps } from './common/setups';
import { GLANCE, onTap, spareFinger } from './common/taps';
// At hand for the first popup already, so that nobody taps through. Its one picture comes with every scene.
import cover from './prefabs/uiBgLay.prefab';

/** What a popup does differently from the others. */
export interface PopupSettings {
  /** 0: a tap outside does nothing. */
  isClose?: number;
  /** 1: a tap outside destroys the popup; else it only hides it. */
  isDestroy?: number;
  isAnimeShow?: boolean;
  bgOpacity?: number;
}

/** Makes a screen a popup: dims what lies beneath, pops in, closes by a tap outside its panel. */
export class UiEx extends KeyHolder {
  isClose = 1;
  isDestroy = 1;
  isAnimeShow = true;
  bgOpacity = 178;
  /** The panel; without it the first child. */
  touchBgNode: Node | null = null;
  /** What pops in; without it the whole popup. */
  animNode: Node | null = null;
  /** Closes the popup, unless the screen gives it something else to do. */
  closeBut: Node | null = null;
  private uiName: string | null = null;
  /** Lies under the panel, so that a tap there is none beside it. */
  private shadeLay: Node | null = null;
  /** It has come by itself, and a finger beside it still means the town. */
  private isSudden = false;

  /** The key under which the opener registered the popup. */
  setUiName(key: string): void {
    this.uiName = key;
  }

  override onLoad(): void {
    super.onLoad();
    EditBox.leave();
    fitWidthHeightReset();
    if (this.closeBut) onTap(this.closeBut, () => this.node.destroy());
    this.touchBgNode ??= this.node.children[0] ?? this.node;
    this.dim(engine.instantiate(cover));
    this.spareFinger();
    this.isSudden = isUnasked() || isAnnounced(this.uiName);
    this.scheduleOnce(() => (this.isSudden = false), GLANCE);
  }

  override start(): void {
    if (!this.isAnimeShow || reg.ngm?.isHaveNovice()) return;
    const node = this.animNode ?? this.node;
    node.scale = 0.5;
    node.run(scaleTo(0.3, 1).ease(backOut));
  }

  override onDestroy(): void {
    super.onDestroy();
    this.spareFinger();
  }

  /** Some panels grow or shrink with what they show. By now their size is known. */
  override update(): void {
    const { shadeLay, touchBgNode } = this;
    if (!shadeLay || !touchBgNode) return;
    const { width, height, x, y, anchorX, anchorY } = touchBgNode;
    Object.assign(shadeLay, { width, height, x, y, anchorX, anchorY });
  }

  private dim(shade: Node): void {
    this.node.add(shade, -1);
    shade.opacity = this.bgOpacity;
    if (this.isClose === 0) return;
    this.shadeLay = shade.child('shadeLay');
    // Whoever scrolls a list with his thumb at the rim of a phone often begins beside the panel.
    reg.front.addSingleButtonFun(shade, ({ startLocation, location }) => {
      if (!this.isSudden && liesStill(startLocation, location)) this.closeByTap();
    });
  }

  private spareFinger(): void {
    const { parent, zOrder } = this.node;
    if (parent) spareFinger(parent, zOrder);
  }

  private closeByTap(): void {
    // On a phone that is how its keyboard goes away, and what was typed is not saved yet.
    if (EditBox.leave()) return;
    // A screen that answers false asks the player first.
    const { _closeCallback } = this.node;
    if (typeof _closeCallback === 'function' && _closeCallback() === false) return;
    if (this.isDestroy !== 1) {
      this.node.active = false;
      return;
    }
    if (this.uiName === 'commonRewardLay') {
      (this.node.get('CommonRewardLay') as unknown as SetUps['CommonRewardLay'] | null)?.showItemGetEffect();
    }
    this.node.destroy();
  }
}
