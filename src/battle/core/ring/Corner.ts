import { reg } from '../../../core/registry';
import { backOut, Component, fadeTo, Label, moveBy, Node, ProgressBar, parallel, sequence } from '../../../engine';
import { bind } from '../../../ui/bind';
import { CompAction } from '../../../ui/CompAction';
import { comeIn, stepAside } from '../entries';
import type { Contestant } from './Contestant';

const LUNGE = 46;

/** One side of the ring: who stands there, his vehicle, and what he has left. */
export class Corner extends Component {
  isRival = false;
  private readonly ui = bind(this, {
    rencaiSpr: Node,
    vehicleSpr: Node,
    nameLab: Label,
    hp: ProgressBar,
    hpLab: Label,
    damageLab: Label,
    talkBgSpr: Node,
  });

  /** Own talents come from the right, rivals from the left. */
  private get side(): number {
    return this.isRival ? -1 : 1;
  }

  clear(): void {
    const { rencaiSpr, vehicleSpr, hp, nameLab, talkBgSpr, damageLab } = this.ui;
    for (const node of [rencaiSpr, vehicleSpr, hp.node, talkBgSpr, damageLab.node.parent!]) node.active = false;
    nameLab.text = '';
  }

  /** Somebody steps up, with his vehicle when he is to fight. */
  enter({ appear, name, caption, drive }: Contestant, fights: boolean, pace: number, done?: () => void): void {
    const { rencaiSpr: figure, vehicleSpr: vehicle, nameLab } = this.ui;
    nameLab.text = fights ? caption : name;
    stepAside(figure, this.side);
    figure.opacity = 255;
    comeIn(figure, done, pace);
    appear(figure, pace);
    if (fights && drive?.(vehicle)) {
      stepAside(vehicle, -this.side);
      comeIn(vehicle, undefined, pace);
    } else vehicle.active = false;
  }

  /** Shows what is called out. */
  say(text: string, seconds: number, done: () => void): void {
    CompAction.talkFrameShake(this.ui.talkBgSpr, done, seconds, text);
  }

  showPlayerBlood(value: number, full: number): void {
    const { hp, hpLab } = this.ui;
    hp.node.active = true;
    hp.progress = full > 0 ? value / full : 0;
    hpLab.text = `能力：${reg.arith.getCostStrUnitNumber(value)}`;
  }

  /** Goes for the other side, and takes the blow that comes back. */
  strike(damage: number, pace: number): void {
    const { rencaiSpr, damageLab } = this.ui;
    const lunge = { x: -LUNGE * this.side, y: LUNGE * this.side };
    rencaiSpr.run(sequence(moveBy(0.1 / pace, lunge), moveBy(0.2 / pace, { x: -lunge.x, y: -lunge.y }).ease(backOut)));
    damageLab.text = `-${reg.arith.getCostStrUnitNumber(damage)}`;
    CompAction.shuToBigShuToSmall({ node: damageLab.node.parent, time: 0.3 / pace });
  }

  fall(pace: number): void {
    this.ui.rencaiSpr.run(parallel(fadeTo(0.3 / pace, 0), moveBy(0.3 / pace, { x: 60 * this.side, y: -60 })));
  }
}
