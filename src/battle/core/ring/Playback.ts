import { privilegeTipsType } from '../../../core/enums/town';
import { reg } from '../../../core/registry';
import { Component, Label, Node } from '../../../engine';
import type { FinanceFightDetailTemp } from '../../../net/records';
import type { Caller } from '../../../player/calls';
import { areCardsSold } from '../../../player/cards';
import { bind } from '../../../ui/bind';
import { nodeOf } from '../../../ui/common/layers';
import { onTap } from '../../../ui/common/taps';
import { whenDrawn } from '../../../ui/common/whenDrawn';
import { Calls } from './Calls';
import { type Contestant, picturesOf } from './Contestant';
import { Music } from './Music';
import { hasWeekCard } from './Pace';
import { Ring } from './Ring';

/** A fight of two teams whose end is known. The player's own stands first. */
interface Show {
  /** Who the rivals are. */
  title: string;
  teams: [Contestant[], Contestant[]];
  callers: [Caller[], Caller[]];
  duels: FinanceFightDetailTemp[];
  /** Once, when all has been shown or the player has seen enough. */
  ended(): void;
}

/** Shows what both teams call out, then one duel after another. Whoever has a week card may leave before the end. */
export class Playback extends Component {
  private show: Show | null = null;
  private readonly ui = bind(this, { playerNameLab: Label, tiaoguoBut: Node, tiaoguoTips: Node });

  override onLoad(): void {
    const { tiaoguoBut, tiaoguoTips } = this.ui;
    const isSold = areCardsSold();
    tiaoguoBut.active = isSold || hasWeekCard();
    const showTip = () => {
      tiaoguoTips.active = isSold && !hasWeekCard();
    };
    showTip();
    // The way to the card is a tap away.
    this.schedule(showTip, 1);
    onTap(tiaoguoBut, () => {
      if (hasWeekCard()) this.showBattlePlayEnd();
      else reg.commonUi.createPrivilegeTipsLay(privilegeTipsType.BATTLE_ESCAPE);
    });
  }

  play(show: Show): void {
    const { callers, duels, teams, title } = show;
    const ring = this.node.get(Ring)!;
    this.show = show;
    this.ui.playerNameLab.text = title;
    ring.seat(...teams);
    whenDrawn(this, picturesOf(teams.flat()), () =>
      this.node.get(Calls)!.playTalentEffectStartAction(teams, callers, () => {
        if (!this.show) return;
        ring.seat(...teams);
        ring.playBattleStartAction(duels, () => this.showBattlePlayEnd());
      }),
    );
  }

  private showBattlePlayEnd(): void {
    const { show } = this;
    if (!show) return;
    this.show = null;
    this.node.get(Ring)!.stop();
    this.node.get(Music)!.end();
    // Whoever reads how to skip a battle has nothing left to skip.
    nodeOf('privilegeTipsLay')?.destroy();
    show.ended();
  }
}
