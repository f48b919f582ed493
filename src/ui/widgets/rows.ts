import { reg } from '../../core/registry';
import { Button, Component, Label, ProgressBar, Sprite, type Vec2 } from '../../engine';
import { type Num, num } from '../../player/values';
import { bind } from '../bind';
import { onTap } from '../common/taps';
import { ResMgr } from '../ResMgr';
import { PrizeSlots } from './PrizeSlots';
import { showClaim } from './states';

/** "第1名", "第4~10名", "参与奖": whom a tier of rewards is for. */
export function tierLabel(first: number, last: number): string {
  if (last < 0) return reg.lang.get('common_rank_title2');
  return first === last ? `第${first}名` : `第${first}~${last}名`;
}

export interface Progress {
  title: string;
  prizes?: string;
  /** A value with "-" is no number: it is shown as it came. */
  value: Num;
  target: Num;
  state: 'open' | 'claimable' | 'claimed';
  /** Claims, with the place from which the prize flies, or leads to where the task is done. */
  tap: ((from: Vec2) => void) | null;
}

/**
 * A task or a tier of rewards: what is asked, how far it is, what it gives. Prizes, bar, "goBut" and "doneSpr" are parts
 * that a row may lack: without the last two the claim button waits there in grey, and stays when all is taken.
 */
export class ProgressRow extends Component {
  private readonly ui = bind(this, { ground: Sprite, titleLab: Label, barLab: Label, claimBut: Button });

  show({ title, prizes, value, target, state, tap }: Progress): void {
    const { ui, node } = this;
    ui.titleLab.text = title;
    this.showProgress(value, target);
    node
      .child('prizes')
      ?.get(PrizeSlots)
      ?.show(prizes, state === 'claimed');
    ResMgr.loadSpf(state === 'claimable' ? 'ui/row-1' : 'ui/row', ui.ground);
    this.showButton(state, tap);
  }

  private showProgress(value: Num, target: Num): void {
    const { arith } = reg;
    const isNumber = !String(value).includes('-');
    const isReached = isNumber && arith.isBigSame(value, target);
    const shown = isNumber ? arith.getCostStrUnitNumber(isReached ? target : value) : value;
    this.ui.barLab.text = `${shown} / ${arith.getCostStrUnitNumber(target)}`;
    const bar = this.node.child('progress')?.get(ProgressBar);
    if (bar) bar.progress = isReached ? 1 : isNumber ? num(arith.div(value, target)) : 0;
  }

  private showButton(state: Progress['state'], tap: Progress['tap']): void {
    const { claimBut } = this.ui;
    const [go, done] = [this.node.child('goBut'), this.node.child('doneSpr')];
    const isClaimable = state === 'claimable';
    const isTaken = state === 'claimed';
    claimBut.node.active = isClaimable || !(isTaken ? done : go);
    showClaim(claimBut, isClaimable, isTaken);
    onTap(claimBut.node, isClaimable && tap ? () => tap(claimBut.node.worldPosition) : null);
    if (done) done.active = isTaken;
    if (!go) return;
    go.active = state === 'open' && tap !== null;
    onTap(go, tap && (() => tap(go.worldPosition)));
  }
}
