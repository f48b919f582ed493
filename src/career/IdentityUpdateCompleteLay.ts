/*
 * Plays the screen for a rung of StatusDB and, once it is tapped away, passes on what the rung
 * unlocks as a reward. The rung's id has to be set before onLoad, which fills in the texts and
 * starts the entrance at once. onLoad also keeps the server time, against which close measures
 * whether a tap comes too early.
 */
import { reg } from '../core/registry';
import { backOut, Component, delay, fadeTo, Label, moveTo, Node, parallel, RichText, sequence } from '../engine';
import { bind } from '../ui/bind';
import { getGameWinSize } from '../ui/common/fit';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';

/** Seconds for which it can't be closed by a tap that was meant for something else. */
const READING = 1;

/** A night for whoever has risen: the new badge, what it brings, and who comes with it. */
export class IdentityUpdateCompleteLay extends Component implements Told<'IdentityUpdateCompleteLay'> {
  private identityId = 0;
  private startTime = 0;
  private readonly ui = bind(this, {
    yanhuaSpi: Node,
    caidaiSpi: Node,
    guangSpr: Node,
    shoufuSpr: Node,
    groundSpr: Node,
    iconSpr: Node,
    identityLay: Node,
    identityLab: Label,
    descRit: RichText,
    tipsLab: Node,
  });

  setData(identityId: number): void {
    this.identityId = identityId;
  }

  override onLoad(): void {
    const { ui } = this;
    const { action, audioMgr, fun, time } = reg;
    this.startTime = time.getServerTime();
    fun.addNodeAndCreateSpineAction({ node: ui.caidaiSpi, path: 'caidai/caidai' });
    fun.addNodeAndCreateSpineAction({ node: ui.yanhuaSpi, path: 'yanhua2/yanhua', isloop: true });
    audioMgr.playSFX(audioMgr.SOUND_PATH_THUMBS_UP);
    action.setNodeRotation(ui.guangSpr);
    onTap(this.node, () => this.close());
    this.show();
    this.enter();
  }

  private show(): void {
    const { ui, identityId } = this;
    const { commonUi, db, userMgr } = reg;
    const rung = db.StatusDB[identityId];
    // For an unknown id the prefab's own texts stay; close copes with the missing row too, and
    // then gives no reward.
    if (!rung) return;
    ui.identityLab.text = userMgr.getPlayerIdentityName(rung);
    ui.descRit.text = `${rung.description}`;
    commonUi.updateIndetitySprByData(identityId, ui.groundSpr, ui.iconSpr);
  }

  private enter(): void {
    const { identityLay, shoufuSpr, tipsLab } = this.ui;
    const place = { x: identityLay.x, y: identityLay.y };
    // Outside the left edge: a window 720 wide and a panel of 640 give -680. The resting place has
    // to be read before this, since the tween returns to it.
    identityLay.x = -Math.floor(getGameWinSize().width / 2 + identityLay.width / 2);
    identityLay.run(moveTo(1, place).ease(backOut));
    const badge = { x: shoufuSpr.x, y: shoufuSpr.y };
    Object.assign(shoufuSpr, { y: badge.y - 100, opacity: 0 });
    // 0.2 and 0.8 seconds add up to the panel's one, so both settle together.
    shoufuSpr.run(sequence(delay(0.2), parallel(moveTo(0.8, badge).ease(backOut), fadeTo(0.8, 255))));
    tipsLab.opacity = 0;
    // The hint waits out the same second in which close ignores taps.
    tipsLab.run(sequence(delay(1), fadeTo(0.2, 255)));
  }

  private close(): void {
    if (reg.time.getServerTime() - this.startTime < READING) return;
    // A talent of 7 goes out as "7=1"; a rung without one just closes.
    const talent = reg.db.StatusDB[this.identityId]?.unlockTalent;
    this.node.destroy();
    if (talent) reg.commonUi.careteMissionBattleGetReward({ missionStatic: { unlockbuilding: `${talent}=1` } });
  }
}
