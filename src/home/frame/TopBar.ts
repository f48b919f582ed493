import { MINUTE } from '../../core/CommonTime';
import { rankType } from '../../core/enums/social';
import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite, scaleTo, sequence } from '../../engine';
import { hasMoved } from '../../player/profile';
import type { UserMgr } from '../../player/UserMgr';
import type { Num } from '../../player/values';
import { bind } from '../../ui/bind';
import { speedText } from '../../ui/features/speed';
import { showVip } from '../../ui/widgets/heads';
import { doublingPercent } from './doubling';
import { showHearts } from './hearts';
import { showRed } from './showRed';

/** Characters that still have room to swell beside their icon. */
const ROOMY = 9;

/** The player's money, speed and person. */
export class TopBar extends Component {
  private readonly last = new Map<Label, Num>();
  /** What he earned when his place was told last, and when he asked for it. */
  private ranked: { goldSpeed: string; time: number } | null = null;
  private readonly ui = bind(this, {
    headSpf: Node,
    headSpr: Node,
    vipSpr: Sprite,
    nameLab: Label,
    rankLab: Label,
    goldLab: Label,
    diamondLab: Label,
    addBut: Node,
    speedLab: Label,
    jinbiSpr: Node,
    addPerLab: Label,
    xinBg: Node,
  });

  /** Everything about the player that doesn't come with the first tick. */
  showPlayer(): void {
    this.showPlayerName();
    this.showPlayerRank();
    this.showGoldNum();
    this.showGoldSpeed();
    this.showHeartNum();
    this.showDiamondNum();
    this.showAddGoldPer();
    this.updatePlayerHeadUi();
    this.updatePlayerDingWeiRed();
    this.updateChargeStatus();
    this.ui.jinbiSpr.active = !reg.config.isBanShu;
  }

  showField(field: keyof UserMgr): void {
    if (field === 'gold') this.showGoldNum();
    else if (field === 'diamond') this.showDiamondNum();
    else if (field === 'vipLevel') this.showVipLevel();
    else if (field === 'heartNum') this.showHeartNum();
  }

  /** With the gold of taps that the server has not confirmed yet. */
  showGoldNum(extra?: Num): void {
    reg.userMgr.gold ||= '0';
    const { gold } = reg.userMgr;
    this.showBalance(this.ui.goldLab, extra ? reg.arith.add(gold, extra) : gold);
  }

  /** What a lottery gives is counted once it has been shown: it would tell where the wheel stops. */
  showDiamondNum(): void {
    const { diamondLab } = this.ui;
    const { diamond } = reg.userMgr;
    const isSecret = reg.ui.luckPoolLay?.showPlayerEffect && reg.arith.isBig(diamond, this.last.get(diamondLab));
    if (!isSecret) this.showBalance(diamondLab, diamond);
  }

  showHeartNum(): void {
    showHearts(this.ui.xinBg, reg.userMgr.heartNum);
  }

  showVipLevel(): void {
    showVip(this.ui.vipSpr, reg.userMgr.vipLevel);
  }

  showGoldSpeed(): void {
    this.ui.speedLab.text = speedText(reg.userMgr.goldSpeed);
  }

  /** Nobody has a name while he logs in anew, with the town still behind the dialog. */
  showPlayerName(): void {
    this.ui.nameLab.text = reg.userMgr.playerName || this.ui.nameLab.text;
  }

  /** Nothing while nobody has ranked him. */
  showPlayerRank(): void {
    const { rank } = reg.userMgr;
    this.ui.rankLab.text = rank;
    this.ui.rankLab.node.parent!.active = rank > 0;
  }

  /** Whoever earns more overtakes others; once a minute he hears whom. */
  askForPlayerRank(): void {
    const { time, userMgr } = reg;
    const { goldSpeed } = userMgr;
    const now = time.getServerTime();
    this.ranked ??= { goldSpeed, time: 0 };
    if (goldSpeed === this.ranked.goldSpeed || now < this.ranked.time + MINUTE) return;
    this.ranked = { goldSpeed, time: now };
    userMgr.sendRankMsg(rankType.GOLD_SPEED);
  }

  showAddGoldPer(): void {
    this.ui.addPerLab.text = `x${doublingPercent()}%`;
  }

  updatePlayerHeadUi(): void {
    reg.fun.updatePlayerHeadImgByData(reg.userMgr.headUrl, this.ui.headSpr);
  }

  /** While nobody knows the player's city, his head asks for it until he has seen where he can tell. */
  updatePlayerDingWeiRed(): void {
    const { dingweiTime = Number.POSITIVE_INFINITY } = reg.front.getStaticUserData();
    const isUnknown = reg.data.latitude === undefined && !hasMoved(reg.userMgr);
    showRed(this.ui.headSpf, isUnknown && dingweiTime >= reg.time.getZeroTimeIn(1));
  }

  /** Some channels say late whether they take money, or change their mind. */
  updateChargeStatus(): void {
    this.showVipLevel();
    this.ui.addBut.active = !reg.config.isBanShu && reg.config.canPay;
  }

  /** Swells when there is more than before, unless it fills its place already. */
  private showBalance(label: Label, amount: Num): void {
    const last = this.last.get(label);
    this.last.set(label, amount);
    const text = reg.arith.getStrUnitNumber(amount, 5);
    label.text = text;
    const isFull = label.drawn.fontSize < label.fontSize;
    if (isFull || !reg.arith.isBig(amount, last)) return;
    label.node.stopActions();
    const isLong = text.length > ROOMY;
    label.node.run(sequence(scaleTo(0.1, isLong ? 1.05 : 1.3), scaleTo(0.1, 1)));
  }
}
