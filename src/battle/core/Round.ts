import { reg } from '../../core/registry';
import { Component } from '../../engine';
import type { BodyOf, ReplyOf } from '../../net/messages';
import type { Num } from '../../player/values';
import { type Answered, request } from '../../ui/request';

/** Seconds after which an answer may be lost. The cover over the screen stays until that is known. */
const PATIENCE = 16;

/** What one side has before the fight, and after it. */
type Bar = readonly [from: Num, to: Num];

/**
 * One turn against a rival whose fight the server decides: the player asks for it, both sides' bars run down to the
 * outcome frame by frame, and the screen is ready for the next turn.
 */
export class Round extends Component {
  private isAsking = false;
  private drain: { frames: number; step: (isLast: boolean) => void; over: () => void } | null = null;

  get isFighting(): boolean {
    return this.drain !== null;
  }

  /** `decided` comes even when the screen has closed meanwhile. `failed` gives the buttons back, also after a lost request. */
  ask<I extends Answered>(id: I, body: BodyOf<I>, decided: (reply: ReplyOf<I>) => void, failed: () => void): void {
    if (this.isAsking || this.isFighting) return;
    this.isAsking = true;
    const end = () => {
      this.isAsking = false;
      this.unschedule(doubt);
    };
    const giveUp = () => {
      end();
      if (this.valid) failed();
    };
    const doubt = () => {
      if (isAwaited()) this.scheduleOnce(doubt, 1);
      else giveUp();
    };
    this.scheduleOnce(doubt, PATIENCE);
    request(
      id,
      body,
      reply => {
        end();
        decided(reply);
      },
      giveUp,
    );
    const isAwaited = reg.net.watchAnswers();
  }

  /** `draw` gets what each side has left; `over` follows one frame after the last step. */
  fight(frames: number, bars: readonly Bar[], draw: (...left: Num[]) => void, over: () => void): void {
    const { arith } = reg;
    let left = bars.map(([from]) => from);
    const steps = bars.map(([from, to]) => arith.div(arith.sub(from, to), frames) ?? 0);
    const step = (isLast: boolean) => {
      // Steps are rounded, and a little would be left of a rival who has lost.
      left = bars.map(([, to], side) => (isLast ? to : arith.sub(left[side], steps[side])));
      draw(...left);
    };
    this.drain = { frames, step, over };
  }

  override update(): void {
    const { drain } = this;
    if (!drain) return;
    if (drain.frames-- > 0) {
      drain.step(drain.frames === 0);
      return;
    }
    this.drain = null;
    drain.over();
  }
}
