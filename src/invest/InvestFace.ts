import { cardType } from '../core/enums/goods';
import { sysRule } from '../core/enums/home';
import { privilegeTipsType } from '../core/enums/town';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, ProgressBar, Sprite } from '../engine';
import { areCardsSold, hasCard } from '../player/cards';
import { getCompanyScale, investingOf, mostTaps } from '../player/companies';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { speedText } from '../ui/features/speed';
import { ResMgr } from '../ui/ResMgr';
import { heldAndNeeded } from '../ui/widgets/prices';
import { toneButton } from '../ui/widgets/states';
import { InvestTaps } from './InvestTaps';

/** The only company that is shown. */
const INDEX = 1;
/** Seconds between two automatic taps. */
const AUTO_TAP = 0.1;
/** Coins that fly back when the server has refused them. */
const RETURNED = 5;

/** The company that the player is investing in. A tap anywhere on it puts gold into it. */
export class InvestFace extends Component {
  private isAuto = false;
  private taps!: InvestTaps;
  private readonly ui = bind(this, {
    helpBut: Node,
    touchLay: Button,
    companySpr: Sprite,
    nameLab: Label,
    expSpr: Node,
    expLab: Label,
    speedLab: Label,
    goldPrb: ProgressBar,
    goldLab: Label,
    rewardLay: Node,
    rewardLab: Label,
    scaleLay: Node,
    scaleLab: Label,
    identityLab: Label,
    mostLab: Label,
    gainLab: Label,
    timesLab: Label,
    anniuBut: Button,
    anniuSpr: Sprite,
    autoLab: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    this.taps = new InvestTaps(INDEX, (isTaken, isComplete) => this.answered(isTaken, isComplete));
    onTap(ui.helpBut, () => reg.commonUi.createRuleLay(sysRule.INVEST_RULE));
    // Coins ring here, not buttons.
    ui.touchLay.node.on('click', event => this.isInvesting && this.setOneInvestMsg(event.location));
    ui.anniuBut.node.on('click', () => this.press());
    onTap(ui.autoLab, () => reg.commonUi.createPrivilegeTipsLay(privilegeTipsType.AUTO_INVEST));
    this.updateUiBySelectIndex();
  }

  override onDisable(): void {
    this.stop();
  }

  /** What may have changed since the last look: the company, the player's identity, his cards. */
  updateUiBySelectIndex(): void {
    if (!this.loaded) return;
    const { company } = this.taps;
    const { ui } = this;
    ui.anniuBut.node.active = company !== undefined;
    this.showTaps();
    this.renderTouchBtnArea();
    if (!company) return;
    const { arith, db, userMgr } = reg;
    const { name, pic } = db.InvestCompanyDB[company.investmentId]!;
    const { singleGold, addTalentExp } = investingOf(userMgr) ?? {};
    ui.nameLab.text = company.name || name;
    ui.speedLab.text = speedText(company.getGoldSpeed);
    ui.scaleLab.text = getCompanyScale(company.getGoldSpeed);
    ui.rewardLay.active = this.isInvesting;
    ui.scaleLay.active = !this.isInvesting;
    ui.identityLab.text = userMgr.getPlayerIdentityName(num(userMgr.identityId));
    ui.mostLab.text = arith.getCostStrUnitNumber(singleGold);
    ui.gainLab.text = arith.getCostStrUnitNumber(addTalentExp);
    ResMgr.changeSpf(`${ResMgr.investFrontPath}${pic}-1`, ui.companySpr);
    this.showExp();
  }

  showExp(): void {
    this.ui.expLab.text = reg.arith.getCostStrUnitNumber(reg.userMgr.talentExp);
  }

  /** The caption tells what a tap does; who can't do it automatically reads how. */
  renderTouchBtnArea(): void {
    // Whoever came for the partners has not seen this face yet.
    if (!this.loaded) return;
    const { ui, hasAutomat, isInvesting } = this;
    ResMgr.loadSpf(`myGui/invest/img_hezuo_${isInvesting ? (hasAutomat ? 1 : 2) : 3}`, ui.anniuSpr);
    toneButton(ui.anniuBut, isInvesting ? 'gold' : 'green');
    ui.autoLab.active = areCardsSold() && !hasAutomat;
  }

  stop(): void {
    this.isAuto = false;
    this.unschedule(this.tapByItself);
  }

  /** The gold of each tap is seen at once, whatever the server is doing. */
  showTaps(): void {
    if (!this.loaded) return;
    const { ui, taps } = this;
    const { company, currentGold, times } = taps;
    if (!company) return;
    const { arith, db, time, userMgr } = reg;
    const total = company.totalGold;
    const { investmentCoolTime = 0 } = investingOf(userMgr) ?? {};
    ui.goldLab.text = heldAndNeeded(currentGold, total ?? 0).join('/');
    ui.goldPrb.progress = num(total) ? Math.min(1, num(currentGold) / num(total)) : 0;
    ui.rewardLab.text = arith.getCostStrUnitNumber(userMgr.getInvestAddGoldSpeed(db.INVESTMENT_GETMONEY_TIME));
    // While the last taps are under way, no other has begun to come back.
    ui.timesLab.text =
      company.investmentTimes > 0
        ? `${times}/${mostTaps(userMgr)}`
        : time.getTimeStrByEndTimeLong(company.coolTime + investmentCoolTime);
  }

  private get isInvesting(): boolean {
    const { company } = this.taps;
    return company !== undefined && reg.arith.isSmall(company.currentGold, company.totalGold);
  }

  private get hasAutomat(): boolean {
    return hasCard(reg.userMgr, cardType.LIFELONG_CARD);
  }

  private press(): void {
    if (!this.isInvesting) reg.commonUi.createCompanyRenameLay(INDEX);
    else if (!this.hasAutomat) this.tapButton();
    else if (this.isAuto) this.stop();
    else {
      this.isAuto = true;
      this.schedule(this.tapByItself, AUTO_TAP);
    }
  }

  private readonly tapButton = (): void => this.setOneInvestMsg(this.ui.anniuBut.node.worldPosition);

  /** The player may be at something else: what is lacking he reads once he is back. */
  private readonly tapByItself = (): void => {
    // What he waits for may be another rank, by which companies take other amounts.
    if (reg.commonUi.layerIsShow('waitLoading')) return;
    if (!this.taps.isShort) {
      this.tapButton();
      return;
    }
    this.stop();
    reg.commonUi.announce('itemUseBuy', () => {
      if (this.node.activeInTree && this.taps.isShort) this.tapButton();
    });
  };

  private setOneInvestMsg(from: { x: number; y: number }): void {
    const { ui } = this;
    const { action, commonUi, goods, userMgr } = reg;
    if (this.taps.isUnsure) return;
    const gold = this.taps.add();
    if (gold === null) {
      this.stop();
      return;
    }
    this.showTaps();
    // Coins would fly over whatever he has opened while the game taps for him.
    if (!commonUi.isHomeOnTop()) return;
    action.setNodeToUpAction(ui.companySpr.node);
    const exp = `${goods.PRIZE_TALENT_EXP}=${investingOf(userMgr)?.addTalentExp}`;
    commonUi.createInvestRewardFloatEffect(exp, ui.expSpr);
    commonUi.createInvestEffect(from, ui.anniuBut.node.worldPosition, gold);
  }

  /** Gold that was refused is seen to come back. A complete company asks for its name once the player has time for it. */
  private answered(isTaken: boolean, isComplete: boolean): void {
    if (!this.valid) return;
    if (!isTaken && this.node.activeInTree) {
      this.updateUiBySelectIndex();
      reg.commonUi.createConsortiumGetRewardEffect(this.ui.anniuBut.node.worldPosition, null, RETURNED);
    }
    if (isComplete) {
      this.stop();
      reg.commonUi.announce('companyRename', () => {
        if (!this.isInvesting) reg.commonUi.createCompanyRenameLay(INDEX);
      });
    }
  }
}
