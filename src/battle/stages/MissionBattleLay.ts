/*
 * Runs the fights of a stage one after another on a single screen. ready takes the next wave and
 * lets Faceoff bring both sides in; offer then shows the button or, in automatic mode, sends by
 * itself. send asks the server, fight reads the outcome from the progress that came back and lets
 * both bars run down, and end opens the result, whose closing leads to ready again. The circle
 * stops when no wave is left or the screen is closed. Speed and automatic mode live in userMgr and
 * so outlast the screen.
 */
import { battleResultType, battleType } from '../../core/enums/rivals';
import { privilegeTipsType } from '../../core/enums/town';
import { reg } from '../../core/registry';
import { Component, Label, Node, ProgressBar, Sprite } from '../../engine';
import { areCardsSold } from '../../player/cards';
import type { Changed } from '../../player/screens/traits';
import { type Num, num } from '../../player/values';
import { bind } from '../../ui/bind';
import { onTap, spareFingerOnTop } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { showHead } from '../../ui/widgets/heads';
import { tintPlate } from '../../ui/widgets/looks';
import { heldAndNeeded } from '../../ui/widgets/prices';
import { fetchResult } from '../core/fetchResult';
import { Round } from '../core/Round';
import { Faceoff } from './Faceoff';
import { costTier, fetchGround, groundOf, nextWave, shareOf, type Wave } from './wave';

/**
 * Makes the screen known to the registry's types under the same name as its key.
 */
declare module '../../core/registry' {
  interface Screens {
    missionBattleLay: MissionBattleLay;
  }
}

const { LOST, PASS, WIN } = battleResultType;
/** Frames in which the bars run down, and after which an automatic result closes. */
const maxBaseIndex = 40;
/**
 * Both are divisors of time, for the entries in Faceoff as well as for the frames of a fight.
 */
const [SLOW, FAST] = [1, 3];

/** The player's gold against a rival's market: they meet, they talk, and the server says who gives in. */
export class MissionBattleLay extends Component {
  static readonly key = 'missionBattleLay';
  private wave!: Wave;
  /** Gold that it takes to win. */
  private cost: Num = 0;
  /** Nothing has been decided yet. */
  private isReady = false;
  private readonly ui = bind(this, {
    bgSpr: Sprite,
    battleLay: Faceoff,
    closeBut: Node,
    titleLab: Label,
    boLab: Label,
    duishouLab: Label,
    duishouAttriLab: Label,
    jinPrb2: ProgressBar,
    jinLab2: Label,
    headSpr: Sprite,
    nameLab: Label,
    attriLab: Label,
    costTypeLab: Label,
    costGoldLab: Label,
    jinPrb: ProgressBar,
    jinLab: Label,
    pkBut: Node,
    zidongBut: Node,
    zidongButLab: Label,
    zidongLab: Node,
    suduBut: Node,
    suduLab: Label,
    tequanBut: Node,
  });

  private get round(): Round {
    return this.node.get(Round)!;
  }

  /**
   * showSpeed must run before ready, because the entries begun there already use the pace that it
   * sets.
   */
  override onLoad(): void {
    const { commonUi, userMgr } = reg;
    const { ui } = this;
    userMgr.resetMissionSelectTalentId();
    showHead(ui.headSpr, userMgr.headUrl);
    onTap(ui.closeBut, () => this.node.destroy());
    onTap(ui.pkBut, () => this.ifMeant(costTier(this.wave.strength).isBig, () => this.send()));
    onTap(ui.zidongBut, () => {
      spareFingerOnTop();
      if (userMgr.gateAuto) this.setAuto(false);
      // A fight under way is paid for, and the next one is asked about when it comes.
      else this.ifMeant(ui.pkBut.active && this.isDear, () => this.goOnAlone());
    });
    onTap(ui.suduBut, () => {
      spareFingerOnTop();
      userMgr.gateSpeed = userMgr.gateSpeed === SLOW ? FAST : SLOW;
      this.showSpeed();
    });
    onTap(ui.tequanBut, () => commonUi.createPrivilegeTipsLay(privilegeTipsType.BATTLE_SPEED_UP));
    this.showSpeed();
    this.ready();
    fetchResult();
  }

  updateAttriUiInfo({ vipLevel }: Changed): void {
    if (vipLevel) this.showSpeed();
  }

  /** Gold comes in while the player waits. */
  override update(): void {
    if (this.isReady) this.showStake();
  }

  /** The next rival, or the same once more. */
  private ready(): void {
    const { userMgr } = reg;
    const wave = nextWave();
    // The index counts from 0, so an index equal to count lies behind the last wave.
    if (!wave || wave.index >= wave.count) {
      this.node.destroy();
      return;
    }
    this.wave = wave;
    // Set before showAuto, which offers closeBut only in this state.
    this.isReady = true;
    const { ui } = this;
    ResMgr.loadSpf(groundOf(wave), ui.bgSpr);
    ui.pkBut.active = false;
    this.showRival(wave);
    this.showOwn(wave);
    this.showAuto();
    ui.battleLay.begin(wave, userMgr.getMissionSelectTalentId(true), () => this.offer());
  }

  private showRival({ stage, index, count, name, strength, market, taken }: Wave): void {
    const { ui } = this;
    ui.titleLab.text = stage.name;
    ui.boLab.text = `${index + 1}/${count}`;
    ui.duishouLab.text = name;
    ui.duishouAttriLab.text = `总属性：${reg.arith.getCostStrUnitNumber(strength)}`;
    this.showMarket(reg.arith.sub(market, taken));
  }

  private showOwn({ strength }: Wave): void {
    const { arith, userMgr } = reg;
    const { ui } = this;
    const tier = costTier(strength);
    ui.nameLab.text = userMgr.playerName;
    ui.attriLab.text = arith.getCostStrUnitNumber(userMgr.getAllTalentAllAttriValue());
    ui.costTypeLab.text = tier.name;
    tintPlate(ui.costTypeLab.node, tier.quality);
    this.cost = userMgr.getCurMissionCostValue();
    this.showStake();
  }

  /** Whoever lacks a little of what it costs loses all that he has, so he reads it. */
  private showStake(): void {
    const { lang, userMgr } = reg;
    const [gold, cost] = heldAndNeeded(userMgr.gold, this.cost);
    this.ui.costGoldLab.text = lang.get('GK_zhandouLay_costGoldLab', cost);
    // Gold is measured against itself here, so the bar stays full until a fight begins.
    this.showGold(userMgr.gold, userMgr.gold, gold);
  }

  private showGold(gold: Num, full: Num, text = reg.arith.getCostStrUnitNumber(gold)): void {
    this.ui.jinPrb.progress = shareOf(gold, full);
    this.ui.jinLab.text = reg.lang.get('GK_zhandouLay_jinPrb_jinLab', text);
  }

  /** What the rival still has; the bar shows what was taken from him. */
  private showMarket(left: Num): void {
    const { market } = this.wave;
    // With a market of 1000 and 750 left the share is 0.25, shown as 25%. Rounding down keeps 100%
    // for a rival who has lost everything.
    const share = shareOf(reg.arith.sub(market, left), market);
    this.ui.jinPrb2.progress = share;
    this.ui.jinLab2.text = reg.lang.get('GK_zhandouLay_jinPrb_jinLab2', `${Math.floor(share * 100)}%`);
  }

  private showAuto(): void {
    const { lang, db, userMgr } = reg;
    const { ui } = this;
    // The threshold itself is not enough: at 10 the button appears from 11 on.
    const isOpen = num(userMgr.missionPassId) > num(db.AUTO_BATTLE_UNLOCK);
    ui.zidongBut.active = isOpen;
    ui.zidongLab.active = !isOpen;
    ui.zidongButLab.text = lang.get(`GK_zhandouLay_zidongBut_${userMgr.gateAuto ? 'quxiao' : 'zidong'}Lab`);
    // Leaving automatic mode during a fight does not bring closeBut back, as isReady is false by
    // then; the next ready does.
    ui.closeBut.active = this.isReady && !userMgr.gateAuto;
  }

  private showSpeed(): void {
    const { userMgr } = reg;
    const { ui } = this;
    ui.suduBut.active = num(userMgr.vipLevel) >= 1;
    ui.tequanBut.active = num(userMgr.vipLevel) < 1 && areCardsSold();
    ui.suduLab.text = `速度X${userMgr.gateSpeed === SLOW ? 1 : 8}`;
    ui.battleLay.pace = userMgr.gateSpeed;
  }

  private setAuto(isOn: boolean): void {
    reg.userMgr.gateAuto = isOn;
    this.showAuto();
  }

  private goOnAlone(): void {
    // The mode comes first, so that even without a button to press the next offer sends by itself.
    this.setAuto(true);
    if (this.ui.pkBut.active) this.send();
  }

  /** Nobody loses all his gold because he has looked away. */
  private get isDear(): boolean {
    const { arith, userMgr } = reg;
    return arith.isBig(userMgr.getCurMissionCostValue(), userMgr.gold) || costTier(this.wave.strength).isBig;
  }

  /** The rival has spoken. */
  private offer(): void {
    // The button is there before the question, so whoever declines can still start by hand.
    this.ui.pkBut.active = true;
    if (!reg.userMgr.gateAuto) return;
    this.ifMeant(
      this.isDear,
      () => this.send(),
      () => this.setAuto(false),
    );
  }

  private ifMeant(isDear: boolean, go: () => void, stay?: () => void): void {
    if (!isDear) {
      go();
      return;
    }
    // The answer is only noted here and acted on once the dialog is gone. However else it closes,
    // that counts as staying, and nothing happens if the screen has closed meanwhile.
    let isMeant = false;
    reg.commonUi.createDialogInfo({
      title: reg.lang.get('GK_Tip'),
      content: reg.lang.get('GK_Tip_Message'),
      leftFun: () => {},
      rightFun: () => {
        isMeant = true;
      },
      gone: () => {
        if (this.valid) (isMeant ? go : stay)?.();
      },
    });
  }

  private send(): void {
    const { pb, userMgr } = reg;
    const { ui } = this;
    ui.battleLay.hush();
    // Hidden until the answer, so that a second tap cannot pay for the same fight twice.
    ui.pkBut.active = false;
    this.round.ask(
      pb.M_ID_MISSION_BATTLE,
      null,
      reply => {
        // The progress is kept even if the screen has been closed; only the show depends on it.
        userMgr.syncMissonData(reply);
        if (this.valid) this.fight();
      },
      () => {
        // A failed request ends automatic mode, or it would go on without anybody watching, and
        // gives the button back for another try.
        this.setAuto(false);
        ui.pkBut.active = true;
      },
    );
  }

  /** The server has decided; the gold that this has cost is booked behind its answer. */
  private fight(): void {
    const { arith, userMgr } = reg;
    const { passId, index, count, isBoss, market, taken } = this.wave;
    // The outcome is read from how far the progress has moved. If it stands still, the fight is
    // lost; one step at index 2 of 5 is WIN, and at index 4 it is PASS, since 4 + 1 reaches the
    // count.
    const won = num(userMgr.missionPassId) - passId;
    const result = won <= 0 ? LOST : index + won >= count ? PASS : WIN;
    const isLost = result === LOST;
    const { gold } = userMgr;
    // From here update leaves the gold bar alone, which would otherwise jump back to full in each
    // frame.
    this.isReady = false;
    fetchGround();
    // It is back when the answer came late.
    this.ui.pkBut.active = false;
    this.ui.battleLay.clash(isBoss);
    // Each pair runs from its first value to its second. On a loss the gold falls to 0 and the
    // rival keeps the rest: with a market of 1000, 200 taken before and 500 now, he goes from 800
    // to 500.
    this.round.fight(
      this.frames,
      [
        [gold, isLost ? 0 : arith.sub(gold, userMgr.selfRemoveMoney)],
        [arith.sub(market, taken), isLost ? arith.sub(market, userMgr.missionRemoveBlood) : 0],
      ],
      (own, rival) => {
        this.showGold(own, gold);
        this.showMarket(rival);
      },
      () => this.end(result),
    );
  }

  private get frames(): number {
    // 40 frames at the slow pace, and 13 at the fast one, as 40 / 3 is cut off.
    return Math.trunc(maxBaseIndex / reg.userMgr.gateSpeed);
  }

  private end(resultType: number): void {
    const { userMgr } = reg;
    const { stage, reward } = this.wave;
    const isLost = resultType === LOST;
    // Must precede the result, which reads the mode: after a loss it does not close by itself.
    if (isLost) this.setAuto(false);
    reg.commonUi.createBattleResultLay({
      maxIndex: this.frames,
      state: battleType.MISSION,
      reward: isLost ? '' : reward,
      resultType,
      missionStatic: stage,
      isAuto: userMgr.gateAuto,
      fun: () => this.valid && this.ready(),
    });
  }
}
