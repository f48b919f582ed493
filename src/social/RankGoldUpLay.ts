import { rankGoldSpeedType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Component, call, engine, fadeTo, Label, moveTo, Node, parallel, Sprite, scaleTo, sequence } from '../engine';
import type { Num } from '../player/values';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import type { GoldSpeedUp } from '../ui/openers/ranks';
import { showHead } from '../ui/widgets/heads';

declare module '../core/registry' {
  interface Screens {
    rankGoldUpLay: RankGoldUpLay;
  }
}

/** Frames in which the number counts up; a slow phone leaves some out, since the toast goes by the clock. */
const maxIndex = 30;
/** In seconds from the last rise, should an effect never end. */
const LIFE_TIME = 5;
/** From the upper edge: below the gold, which whoever hires keeps an eye on. */
const TOP = 200;
const FLASH = {
  path: 'tubiao/UItubiaotexiao5',
  actionName: 'UItubiaotexiao5',
  name: 'shan',
  scale: 0.8,
  pos: { x: -35, y: 10 },
  timeScale: 0.5,
  zIndex: -1,
};
const BURST = {
  path: 'tubiao/UItubiaotexiao4',
  actionName: 'UItubiaotexiao4',
  name: 'end',
  timeScale: 0.7,
  zIndex: -1,
};

/** Counts up to a higher gold speed or rank, near the top of the screen. What rises meanwhile joins the count. */
export class RankGoldUpLay extends Component implements Told<'RankGoldUpLay'> {
  static readonly key = 'rankGoldUpLay';
  private readonly queue: GoldSpeedUp[] = [];
  private current: GoldSpeedUp | null = null;
  private shown: Num = 0;
  private step: Num = 0;
  private isCounting = false;
  private isFlashOver = false;
  private readonly ui = bind(this, {
    rankLay: Node,
    touxiangSpr2: Sprite,
    paimingLab: Label,
    rankRiseLab: Label,
    goodSpeedLay: Node,
    suduLab: Label,
    addLab: Label,
  });

  setData(change: GoldSpeedUp): void {
    this.queue.push(change);
    if (this.loaded && !this.current) this.updateData();
  }

  override onLoad(): void {
    this.updateData();
  }

  override update(dt: number): void {
    if (!this.isCounting || !this.current) return;
    this.joinQueue(this.current);
    const { curValue } = this.current;
    this.shown = reg.arith.add(this.shown, reg.arith.mul(this.step, dt * engine.frameRate));
    if (reg.arith.isBigSame(this.shown, curValue)) {
      this.shown = curValue;
      this.isCounting = false;
      this.playActionGoOut();
    }
    this.showNumber();
  }

  private get isRank(): boolean {
    return this.current?.state === rankGoldSpeedType.RANK_UP;
  }

  private get panel(): Node {
    return this.isRank ? this.ui.rankLay : this.ui.goodSpeedLay;
  }

  /** The next change; the last one takes the toast with it. */
  private updateData(): void {
    this.current = this.queue.shift() ?? null;
    if (this.current) this.updateUiInfo(this.current);
    else this.node.destroy();
  }

  private updateUiInfo({ lastValue, curValue }: GoldSpeedUp): void {
    const { ui, panel, isRank } = this;
    const { arith, commonUi, userMgr } = reg;
    const rise = arith.sub(curValue, lastValue);
    ui.rankLay.active = isRank;
    ui.goodSpeedLay.active = !isRank;
    ui.rankRiseLab.text = rise;
    ui.addLab.text = `+${arith.getCostStrUnitNumber(rise)}`;
    if (isRank) showHead(ui.touxiangSpr2, userMgr.headUrl);
    Object.assign(panel, { scale: 0.5, opacity: 20, y: commonUi.getGameWinSize().height / 2 - TOP });
    panel.run(parallel(scaleTo(0.2, 1), fadeTo(0.2, 255)));
    this.shown = lastValue;
    this.showNumber();
    this.startValueUpdate(curValue);
  }

  private showNumber(): void {
    const label = this.isRank ? this.ui.paimingLab : this.ui.suduLab;
    label.text = reg.arith.getCostStrUnitNumber(this.shown);
  }

  private startValueUpdate(goal: Num): void {
    this.unschedule(this.leave);
    this.scheduleOnce(this.leave, LIFE_TIME);
    this.step = reg.arith.div(reg.arith.sub(goal, this.shown), maxIndex) ?? 0;
    this.isCounting = true;
    this.isFlashOver = false;
    reg.fun.addNodeAndCreateSpineAction({ node: this.ui.goodSpeedLay, ...FLASH, fun: () => this.ShanEnd() });
  }

  private joinQueue(current: GoldSpeedUp): void {
    const same = this.queue.filter(({ state }) => state === current.state);
    for (const change of same) {
      this.queue.splice(this.queue.indexOf(change), 1);
      current.curValue = change.curValue;
      this.startValueUpdate(change.curValue);
    }
  }

  private readonly leave = () => this.node.destroy();

  private playActionGoOut(): void {
    const { panel } = this;
    panel.stopActions();
    if (hasOwnEffects()) {
      const away = { x: panel.x, y: panel.y + 100 };
      const next = call(() => this.updateData());
      panel.run(sequence(parallel(scaleTo(0.2, 0.5), fadeTo(0.2, 20), moveTo(0.2, away)), next));
    } else if (this.isFlashOver) this.updateData();
  }

  private ShanEnd(): void {
    if (hasOwnEffects()) {
      this.isFlashOver = true;
      return;
    }
    const { panel } = this;
    panel.active = false;
    reg.fun.addNodeAndCreateSpineAction({
      node: this.node,
      ...BURST,
      pos: { x: panel.x, y: panel.y },
      fun: () => this.updateData(),
    });
  }
}

/** Battles and the garage are busy enough. */
const hasOwnEffects = () => Boolean(reg.ui.missionBattleLay || reg.ui.vehicleLay);
