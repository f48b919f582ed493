import { reg } from '../../core/registry';
import { Button, Component, Label, Node, Outline, ProgressBar, Sprite } from '../../engine';
import { bind, bindUnder } from '../bind';
import { onTap } from '../common/taps';
import { color } from '../kit/look';
import { ResMgr } from '../ResMgr';
import { PlayerCard, type PlayerLook } from './PlayerCard';
import { PrizeSlots } from './PrizeSlots';

/** "第1名", "第4-10名", "参与奖": whom a tier of rewards is for. */
export function tierLabel(first: number, last: number): string {
  if (last < 0) return reg.lang.get('common_rank_title2');
  return first === last ? `第${first}名` : `第${first}-${last}名`;
}

export interface Progress {
  title: string;
  prizes: string;
  value: number;
  target: number;
  state: 'open' | 'claimable' | 'claimed';
  /** Claims, or leads to where the task is done. */
  tap: (() => void) | null;
}

/** A task or a tier of rewards: what is asked, how far it is, what it gives. */
export class ProgressRow extends Component {
  private readonly ui = bind(this, {
    titleLab: Label,
    barLab: Label,
    progress: ProgressBar,
    prizes: PrizeSlots,
    claimBut: Button,
    goBut: Button,
    doneSpr: Node,
  });

  show({ title, prizes, value, target, state, tap }: Progress): void {
    const { ui } = this;
    ui.titleLab.text = title;
    ui.barLab.text = `${Math.min(value, target)}/${target}`;
    ui.progress.progress = target ? value / target : 1;
    ui.prizes.show(prizes, state === 'claimed');
    ui.claimBut.node.active = state === 'claimable';
    ui.goBut.node.active = state === 'open' && tap !== null;
    ui.doneSpr.active = state === 'claimed';
    for (const button of [ui.claimBut, ui.goBut]) onTap(button.node, tap);
  }
}

const MEDALS = 3;

/** A place on a board: medal or number, the player, and what he is ranked by. */
export class RankRow extends Component {
  private readonly ui = bind(this, {
    ground: Sprite,
    medalSpr: Sprite,
    rankLab: Label,
    valueLab: Label,
    card: PlayerCard,
  });

  show(rank: number, player: PlayerLook, value: string | number, isOwn: boolean): void {
    const { ground, medalSpr, rankLab, valueLab, card } = this.ui;
    const hasMedal = rank >= 1 && rank <= MEDALS;
    medalSpr.node.active = hasMedal;
    if (hasMedal) ResMgr.loadSpf(`ui/medal-${rank}`, medalSpr);
    ResMgr.loadSpf(`ui/${isOwn ? 'row-own' : hasMedal ? `row-${rank}` : 'row'}`, ground);
    rankLab.text = rank < 1 ? reg.lang.get('HD_rank_without') : rank;
    rankLab.fontSize = hasMedal ? 30 : 38;
    rankLab.node.y = hasMedal ? 10 : 0;
    rankLab.node.color = hasMedal ? color.text.onDark : isOwn ? color.good.onLight : color.text.onLightSoft;
    bindUnder(this.node, 'rankLab', Outline).enabled = hasMedal;
    valueLab.text = value;
    valueLab.node.color = isOwn ? color.good.onLight : color.quality[4].deep;
    card.show(player);
  }
}
