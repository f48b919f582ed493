import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import {
  Component,
  delay,
  fadeTo,
  forever,
  moveBy,
  Node,
  type Skeleton,
  Sprite,
  scaleTo,
  sequence,
  type Vec2,
} from '../engine';
import { bind } from '../ui/bind';
import { getShowGoodComp } from '../ui/common/cells';
import { createItemRecevEffect } from '../ui/common/effects';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { placesFor } from './rewardPlaces';

/** Seconds between two prizes, and until one has grown. */
const [PAUSE, GROWTH] = [0.15, 0.5];
const GROWN = 1.2;
/** Seconds after which nobody is kept before an open gift that is still empty. */
const PATIENCE = 3;
/** The gift stands below them. */
export const PRIZES_Y = 70;
const GLOW = 210;
/** Up to so many prizes are shown larger. */
const FEW = 4;
/** That many fly to the top bar, however many there are. */
const FLYING = 8;

/** A gift comes down and opens, and its contents rise out of it. */
export class CommonRewardLay extends Component implements Told<'CommonRewardLay'> {
  private rewards: PrizeEntry[] = [];
  private funcCab: (() => void) | null = null;
  private skeleton: Skeleton | null = null;
  private isOpen = false;
  private readonly ui = bind(this, { giftSpi: Node, openSpr: Node, prizeLay: Node, tipLab: Node, shadeBut: Node });

  /** From the opener. `done` is called once they rise. */
  showRewardInfo(rewards: string | PrizeEntry[], done?: () => void): void {
    this.rewards = entriesOf(rewards);
    this.funcCab = done ?? null;
  }

  override onLoad(): void {
    const { giftSpi, shadeBut } = this.ui;
    onTap(shadeBut, () => this.showInfo());
    // They come while the gift does, or talents and cars would rise out of it as empty frames.
    for (const { icon } of this.rewards) ResMgr.loadSpf(icon);
    ResMgr.loadSpine('lihe/lihe', giftSpi, skeleton => {
      this.skeleton = skeleton;
      skeleton.onComplete(action => this.onGiftSpineComplete(action));
      skeleton.play('animation', false);
    });
  }

  /** Whoever can't wait opens the gift with a tap. */
  showInfo(): void {
    if (!this.rewards.length) this.node.destroy();
    else this.open('animation2');
  }

  onGiftSpineComplete(action: string): void {
    if (action === 'animation') this.open('animation1');
  }

  private open(action: string): void {
    if (this.isOpen) return;
    this.isOpen = this.rewards.length > 0;
    this.skeleton?.play(action, false);
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_THUMBS_UP);
    const { openSpr } = this.ui;
    Object.assign(openSpr, { active: true, opacity: 0 });
    openSpr.run(fadeTo(0.3, 255));
    getShowGoodComp(this.rewards, cells => this.showReward(cells));
    this.scheduleOnce(() => this.showReward(), PATIENCE);
  }

  /** Without cells the prizes only fly to the top bar, once he closes the gift. Late ones rise all the same. */
  showReward(cells: Node[] = []): void {
    if (!this.valid || !this.rewards.length) return;
    for (const [index, place] of placesFor(cells.length).entries()) {
      const holder = this.hold(cells[index]!, place);
      this.scheduleOnce(() => this.raise(holder), PAUSE * (index + 1));
    }
    this.scheduleOnce(() => this.allowClosing(), PAUSE * cells.length + GROWTH);
    this.funcCab?.();
    this.funcCab = null;
  }

  /** The prize before its light, hidden until its turn comes. */
  private hold(cell: Node, place: Vec2): Node {
    const holder = new Node('prize');
    const glow = new Node('glow');
    const sprite = glow.addComponent(Sprite);
    sprite.sizeMode = 'custom';
    Object.assign(glow, { width: GLOW, height: GLOW, opacity: 120 });
    ResMgr.loadSpf('myGui/common/common_other_15', sprite);
    holder.add(glow);
    holder.add(cell);
    cell.scale = this.rewards.length > FEW ? 0.7 : 1;
    Object.assign(holder, place, { active: false, scale: 0.1 });
    this.ui.prizeLay.add(holder);
    return holder;
  }

  private raise(holder: Node): void {
    holder.active = true;
    reg.action.setNodeRotation(holder.children[0]!);
    const bob = forever(sequence(moveBy(0.5, { x: 0, y: 5 }), moveBy(0.51, { x: 0, y: -5 })));
    holder.run(sequence(scaleTo(GROWTH, GROWN), bob));
  }

  private allowClosing(): void {
    const { shadeBut, tipLab } = this.ui;
    if (tipLab.active) return;
    shadeBut.active = false;
    tipLab.active = true;
    tipLab.run(forever(sequence(fadeTo(1, 0), fadeTo(1, 255), delay(0))));
  }

  /** Before a tap closes the popup. */
  showItemGetEffect(): void {
    const places = placesFor(Math.min(FLYING, this.rewards.length));
    createItemRecevEffect(
      this.rewards,
      places.map(({ x, y }) => ({ x, y: y + PRIZES_Y })),
    );
  }
}
