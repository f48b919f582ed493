import { reg } from '../../core/registry';
import { Button, Component, Label, Node } from '../../engine';
import type { ForumMemberTemp, ForumTemp } from '../../net/records';
import { bind } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { experienceRate, minutesSince, showWho } from './faces';

/** One of the three seats before the chairman, with what the player can do about it. */
export class ForumSeat extends Component {
  onClaim: (() => void) | null = null;
  onProtect: (() => void) | null = null;
  private readonly ui = bind(this, {
    freeSpr: Node,
    guest: Node,
    experience: Node,
    experienceLab: Label,
    protection: Node,
    protectLab: Label,
    challengeBut: Button,
    warningSpr: Node,
    sitBut: Button,
    protectBut: Button,
  });

  override onLoad(): void {
    const { ui } = this;
    reg.action.setNodeUpDownAction(ui.experience, 0.8, 15);
    for (const node of [ui.freeSpr, ui.sitBut.node, ui.challengeBut.node]) onTap(node, () => this.onClaim?.());
    onTap(ui.protectBut.node, () => this.onProtect?.());
    onTap(ui.warningSpr, () => reg.commonUi.createShowTipInfo('身份不低于对方，才能抢座'));
  }

  /** Once the player has made for it, nothing more can be done about it until it is shown anew. */
  hold(): void {
    const { challengeBut, sitBut } = this.ui;
    challengeBut.node.active = sitBut.node.active = false;
  }

  show({ titleId }: ForumTemp, guest?: ForumMemberTemp): void {
    const { time, userMgr } = reg;
    const { ui } = this;
    const isProtected = guest !== undefined && guest.vipEndTs > time.getServerTime();
    const isOwn = guest?.member === userMgr.playerId;
    const mayClaim = userMgr.selfForumIndex() < 0;
    const isEqual = userMgr.identityId >= (guest?.titleId ?? 0);
    ui.guest.active = guest !== undefined;
    ui.freeSpr.active = ui.sitBut.node.active = !guest && mayClaim;
    ui.challengeBut.node.active = guest !== undefined && mayClaim && !isProtected && isEqual;
    ui.warningSpr.active = guest !== undefined && mayClaim && !isProtected && !isEqual;
    ui.protectBut.node.active = isOwn && !isProtected;
    ui.protection.active = isProtected;
    if (!guest) return;
    showWho(ui.guest, { ...guest, playerId: guest.member });
    ui.experienceLab.text = `论坛经验：${experienceRate(titleId) * minutesSince(guest.joinTs)}`;
    ui.protectLab.text = time.getTimeStrByEndTime(guest.vipEndTs);
  }
}
