import { reg } from '../core/registry';
import { Button, Component, Node, RichText, TouchEvt, type Vec2 } from '../engine';
import { bind } from '../ui/bind';
import { getGameWinSize, rootPosition } from '../ui/common/fit';
import type { Told } from '../ui/common/setups';
import { spareFinger, spareFingerOnTop } from '../ui/common/taps';
import { NoviceGuideMgr, type ShownStep } from './NoviceGuideMgr';

declare module '../core/registry' {
  interface Screens {
    ngLay: NoviceGuideLay;
  }
}

/** Between the finger and the bubble above it. */
const GAP = 20;
/** Where the butler speaks in the town: below his own figure, which greets the player from the map. */
const [TOWN, BELOW] = ['mainBuildLay', -260];
/** How far from its middle the bubble's tip can stand between the round corners. */
const TIP_REACH = 255;

/** The visible half of a guide: a finger on the target and a few words. Only a tap on the target gets through. */
export class NoviceGuideLay extends Component implements Told<'NoviceGuideLay'> {
  static readonly key = 'ngLay';
  private step: ShownStep | null = null;
  private readonly ui = bind(this, {
    fingerLay: Node,
    talkBgSpr: Node,
    talkRit: RichText,
    tipSpr: Node,
    hintBgSpr: Node,
  });

  initData(step: ShownStep | null): void {
    this.step = step;
    this.node.active = step !== null;
    const { parent, zOrder } = this.node;
    // Words that any tap would lay aside have to be read first.
    if (step && !this.area && parent) spareFinger(parent, zOrder);
    if (this.loaded) this.place();
  }

  /** Another screen lies over the target, and wants its taps for itself. */
  setCovered(isCovered: boolean): void {
    this.node.active = this.step !== null && !isCovered;
  }

  override onLoad(): void {
    reg.ui.main?.removeFingers();
    this.node.on('touchstart', event => this.pass(event));
    this.node.on('touchend', event => this.pass(event));
    this.place();
  }

  override onDestroy(): void {
    delete reg.ui.ngLay;
  }

  /** The target moves with its popup, the map and the window, and has no place before its screen is laid out. */
  override onAlign(): void {
    this.place();
  }

  private get area(): { x: number; y: number; w: number; h: number } | null {
    const { comp, rect } = this.step ?? {};
    if (!comp) return rect ?? null;
    const { anchorX, anchorY, width, height } = comp;
    const low = comp.toWorld({ x: -anchorX * width, y: -anchorY * height });
    const high = comp.toWorld({ x: (1 - anchorX) * width, y: (1 - anchorY) * height });
    return { x: low.x, y: low.y, w: high.x - low.x, h: high.y - low.y };
  }

  private place(): void {
    const { step, ui, area } = this;
    if (!step) return;
    ui.talkBgSpr.active = step.content !== '';
    if (ui.talkRit.text !== step.content) ui.talkRit.text = step.content;
    ui.fingerLay.active = ui.tipSpr.active = area !== null;
    ui.hintBgSpr.active = area === null;
    if (!area) {
      Object.assign(ui.talkBgSpr, { x: 0, y: step.targetLayName === TOWN ? BELOW : 0 });
      return;
    }
    const finger = rootPosition({ x: area.x + area.w / 2, y: area.y + area.h / 2 });
    Object.assign(ui.fingerLay, finger);
    Object.assign(ui.talkBgSpr, this.bubblePlace(step, finger));
    const isBelow = ui.talkBgSpr.y < finger.y;
    ui.tipSpr.active = !isBelow;
    ui.tipSpr.x = Math.min(TIP_REACH, Math.max(-TIP_REACH, finger.x - ui.talkBgSpr.x));
  }

  /** Just above the finger, or in the middle when that is near the top; a step may know a better place. */
  private bubblePlace({ disX, disY }: ShownStep, finger: Vec2): Vec2 {
    if (disY) return { x: disX, y: finger.y + disY };
    const { height } = getGameWinSize();
    const isHigh = finger.y + height / 2 >= (2 * height) / 3;
    const { fingerLay, talkBgSpr } = this.ui;
    return { x: 0, y: isHigh ? 0 : finger.y + fingerLay.height / 2 + talkBgSpr.height / 2 + GAP };
  }

  private pass(event: TouchEvt): void {
    const { step } = this;
    if (!step || !this.holds(event.location)) return;
    const target = step.comp?.valid ? step.comp : null;
    const isButton = target?.get(Button) != null;
    if (target && !isButton) target.dispatch(event);
    if (event.type !== 'touchend') return;
    // The second half of a double tap would open whatever the words lay over.
    if (!this.area) spareFingerOnTop();
    this.initData(null);
    if (target && isButton) target.emit('click', new TouchEvt('click', target, event.location, event.startLocation));
    NoviceGuideMgr.removeNGData(step);
  }

  /** Without a target a tap anywhere goes on. */
  private holds({ x, y }: Vec2): boolean {
    const { area } = this;
    return !area || (x >= area.x && x <= area.x + area.w && y >= area.y && y <= area.y + area.h);
  }
}
