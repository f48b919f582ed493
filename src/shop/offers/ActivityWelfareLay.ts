/*
 * Shows the welfare screen with its six tabs, of which the month card and, while its activity is
 * open, the discounts can be chosen. It keeps the chosen tab and the card state it last drew;
 * updateUiInfo redraws from these and from the player's data. Taps arrive through setType and
 * tapCard, while loopUpdate compares the live card state with the drawn one, so a change seen
 * there leads to a full redraw.
 */
import { cardStateType, cardType } from '../../core/enums/goods';
import { reg } from '../../core/registry';
import { Button, Component, Label, Node, Sprite } from '../../engine';
import { activityKind, DISCOUNT_PACKS } from '../../player/activities';
import { cardOf, welfareOf } from '../../player/cards';
import { bind, bindUnder } from '../../ui/bind';
import { onTap, spareFingerOnTop } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { enableButton, toneButton } from '../../ui/widgets/states';

declare module '../../core/registry' {
  interface Screens {
    ActivityWelfareLay: ActivityWelfareLay;
  }
}

const { NOBUY, CAN_GET_REWARD } = cardStateType;
const { MONTH_CARD } = cardType;
const TABS = 6;
/** What is sold there stands on the tab with the number of its kind. */
const [MONTH, DISCOUNTS] = [1, DISCOUNT_PACKS];
const PICTURES = 'myGui/common/';

const isOpen = (childType: number): boolean =>
  reg.userMgr.isActiveOpen({ activeType: activityKind.WELFARE, childType });

/** The month card, and what is cheaper this week. Other tabs are still empty. */
export class ActivityWelfareLay extends Component {
  static readonly key = 'ActivityWelfareLay';
  private tab: number = MONTH;
  /**
   * What the button was last drawn for. It must change only together with the drawing, since
   * tapCard trusts it to know what the player saw.
   */
  private cardState = 0;
  private readonly ui = bind(this, {
    monthLay: Node,
    preferentialLay: Node,
    buyFrame: Node,
    buySpr: Sprite,
    everydaySpr: Sprite,
    dayFrame: Node,
    dayLab: Label,
    monthCardBut: Button,
    closeBut: Node,
  });

  override onLoad(): void {
    onTap(this.ui.closeBut, () => this.node.destroy());
    onTap(this.ui.monthCardBut.node, () => this.tapCard());
    for (let tab = 1; tab <= TABS; tab++) {
      const isMonth = tab === MONTH;
      // Chosen once, on load: tab 1 gets its own picture, the discounts theirs only if open at
      // that moment, and the rest share one.
      const picture = isMonth ? 'ydfl' : tab === DISCOUNTS && isOpen(tab) ? 'qmth' : 'jqqd';
      ResMgr.loadSpf(`${PICTURES}flhd_btn_${picture}`, bindUnder(this.tabOf(tab), 'spr', Sprite));
      onTap(this.tabOf(tab), () => this.setType(tab));
    }
    this.updateUiInfo();
  }

  /** Whenever something about a card changes. */
  updateUiInfo(): void {
    const { monthLay, preferentialLay } = this.ui;
    const isMonth = this.tab === MONTH;
    for (let tab = 1; tab <= TABS; tab++) bindUnder(this.tabOf(tab), 'selectSpr', Node).active = tab === this.tab;
    monthLay.active = isMonth;
    preferentialLay.active = !isMonth;
    const { userMgr, ui } = reg;
    // The dot needs all three: an open activity, a flag that setType has not cleared yet, and
    // nothing bought so far.
    const isNew = isOpen(DISCOUNTS) && ui.main?.FirstWelfare === true && !userMgr.isBuyPreferentialOnce();
    bindUnder(this.tabOf(DISCOUNTS), 'redSpr', Node).active = isNew;
    this.showMonthCard();
  }

  /** The card runs out, or a new day begins, while somebody looks on. */
  loopUpdate(): void {
    // The days are written below even if the state is the same, because the time left runs on
    // without changing it.
    if (reg.userMgr.getCardStateType(MONTH_CARD) !== this.cardState) this.updateUiInfo();
    this.showDays();
  }

  private tabOf(tab: number): Node {
    return bindUnder(this.node, `but${tab}`, Node);
  }

  /** What is not there yet says so, and the player stays where he is. */
  setType(tab: number): void {
    if (tab === this.tab) return;
    if (tab !== MONTH && !(tab === DISCOUNTS && isOpen(tab))) {
      reg.commonUi.createShowTipInfo('敬请期待');
      return;
    }
    this.tab = tab;
    // Cleared before the redraw, so that the red dot goes in the same step.
    if (tab === DISCOUNTS && reg.ui.main) reg.ui.main.FirstWelfare = false;
    this.updateUiInfo();
  }

  private showMonthCard(): void {
    const { ui } = this;
    const card = cardOf(MONTH_CARD)!;
    const state = reg.userMgr.getCardStateType(MONTH_CARD);
    // Where it was bought the day's reward is claimed.
    if (state !== this.cardState) spareFingerOnTop();
    // Stored only after the comparison above, which would otherwise never find a change.
    this.cardState = state;
    // Two flags give three buttons: not owned shows the price, claimable offers the claim, and
    // owned but not claimable is disabled until the state changes.
    const [isOwned, isClaimable] = [state !== NOBUY, state === CAN_GET_REWARD];
    const [atOnce, daily] = welfareOf(card);
    ResMgr.loadSpf(`${PICTURES}flhd_font_${atOnce}`, ui.buySpr);
    ResMgr.loadSpf(`${PICTURES}flhd_font_${daily}`, ui.everydaySpr);
    ui.buyFrame.active = !isOwned;
    ui.dayFrame.active = isOwned;
    this.showDays();
    const price = `¥${reg.db.MallDB[card.mallId]?.priceRMB} 购买`;
    bindUnder(ui.monthCardBut.node, 'lab', Label).text = isClaimable ? '领取' : isOwned ? '已领取' : price;
    bindUnder(ui.monthCardBut.node, 'redSpr', Node).active = isClaimable;
    enableButton(ui.monthCardBut, isClaimable || !isOwned, '今日奖励已领取，请明天再来');
    toneButton(ui.monthCardBut, isClaimable ? 'green' : 'gold');
  }

  private showDays(): void {
    this.ui.dayLab.text = reg.time.getTianStrByEndTime(reg.userMgr.monthCardEndTime);
  }

  /** Who wanted to claim must not find himself buying. */
  private tapCard(): void {
    const { userMgr } = reg;
    // The state is asked anew at the tap. If the card ran out after the claim button was drawn,
    // the tap only redraws, and buying takes another one.
    if (userMgr.getCardStateType(MONTH_CARD) === this.cardState) {
      userMgr.btnCallBack(MONTH_CARD, this.ui.monthCardBut.node);
    } else this.updateUiInfo();
  }
}
