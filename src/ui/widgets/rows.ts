import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import { Button, Component, Label, Node, ProgressBar, Sprite, type Vec2 } from '../../engine';
import { type Num, num } from '../../player/values';
import { bind, bindUnder } from '../bind';
import { addCommonGoodInfo } from '../common/cells';
import { onTap } from '../common/taps';
import type { Tone } from '../kit/look';
import { ResMgr } from '../ResMgr';
import { PrizeSlots } from './PrizeSlots';
import { showClaim, toneButton } from './states';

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

export interface Entry {
  /** An item, which a tap explains, or the path of a picture. */
  picture?: PrizeEntry | string;
  title: string;
  /** Beside the title: a level, a count. */
  note?: string | number;
  /** Below it, the first line in green. */
  lines?: [string, string?];
  /** At the right, above the button. */
  value?: string | number;
  button?: { text: string; tap: () => void; tone?: Tone; isRed?: boolean } | null;
  /** A tick stands where the button was. */
  isDone?: boolean;
}

/** A line about anything. What it is not given leaves no gap. */
export class EntryRow extends Component {
  private readonly ui = bind(this, {
    cell: Node,
    titleLab: Label,
    noteLab: Label,
    detailLab: Label,
    hintLab: Label,
    valueLab: Label,
    but: Button,
    doneSpr: Node,
  });

  show({ picture, title, note, lines = [''], value, button, isDone = false }: Entry): void {
    const { ui } = this;
    this.showPicture(picture);
    write(ui.titleLab, title);
    write(ui.noteLab, note);
    write(ui.detailLab, lines[0]);
    write(ui.hintLab, lines[1]);
    write(ui.valueLab, value);
    ui.doneSpr.active = isDone;
    ui.but.node.active = Boolean(button) && !isDone;
    onTap(ui.but.node, button?.tap ?? null);
    if (!button) return;
    bindUnder(ui.but.node, 'lab', Label).text = button.text;
    bindUnder(ui.but.node, 'redSpr', Node).active = button.isRed ?? false;
    toneButton(ui.but, button.tone ?? 'gold');
  }

  private showPicture(picture: Entry['picture']): void {
    const { cell } = this.ui;
    cell.active = Boolean(picture);
    if (typeof picture === 'object') {
      addCommonGoodInfo({ node: cell, reward: picture, isHaveFrame: true, isShowInfo: true });
    } else if (picture) {
      onTap(cell, null);
      bindUnder(cell, 'bgSpr', Node).active = false;
      ResMgr.loadSpf('ui/cell-0', cell.get(Sprite));
      ResMgr.loadSpf(picture, bindUnder(cell, 'spr', Sprite));
    }
  }
}

function write(label: Label, text: string | number = ''): void {
  label.text = text;
  label.node.active = text !== '';
}
