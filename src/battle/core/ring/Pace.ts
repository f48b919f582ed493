import { cardType } from '../../../core/enums/goods';
import { identityAddType } from '../../../core/enums/town';
import { reg } from '../../../core/registry';
import { Component, Label, Node } from '../../../engine';
import { hasCard } from '../../../player/cards';
import { bind } from '../../../ui/bind';
import { onTap } from '../../../ui/common/taps';

const [SLOW, FAST] = [1, 8];

export const hasWeekCard = () => hasCard(reg.userMgr, cardType.WEEK_CARD);

/** How fast a battle plays. Whoever has neither card nor rank for it reads what it takes. */
export class Pace extends Component {
  /** Divides the time of all that begins from now on. */
  curBei = SLOW;
  private readonly ui = bind(this, { jiasuBut: Node, jiasuButTips: Label, addSpeedLab: Label });

  override onLoad(): void {
    const { userMgr } = reg;
    const { jiasuBut, jiasuButTips } = this.ui;
    const first = userMgr.getFirstOpenByIdentityType(identityAddType.BATTLE_ADD_SPEED);
    jiasuButTips.text = `${userMgr.getPlayerIdentityName(first)}\n解锁${FAST}倍速`;
    onTap(jiasuBut, () => this.change(this.curBei === SLOW ? FAST : SLOW));
    this.change(SLOW);
    this.showRight();
    // The card can be bought in the middle of a fight.
    this.schedule(() => this.showRight(), 1);
  }

  private showRight(): void {
    const { db, userMgr } = reg;
    const { jiasuBut, jiasuButTips, addSpeedLab } = this.ui;
    const identity = db.StatusDB[userMgr.identityId] ?? db.StatusDB[0];
    const mayHurry = hasWeekCard() || userMgr.isCanAddByIdentityType(identity, identityAddType.BATTLE_ADD_SPEED);
    jiasuBut.active = addSpeedLab.node.active = mayHurry;
    jiasuButTips.node.active = !mayHurry;
  }

  private change(factor: number): void {
    this.curBei = factor;
    this.ui.addSpeedLab.text = `速度X${factor}`;
  }
}
