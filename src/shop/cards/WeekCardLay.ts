import { cardStateType, cardType } from '../../core/enums/goods';
import { reg } from '../../core/registry';
import { Button, Component, Label, Node, RichText } from '../../engine';
import { cardOf, welfareOf } from '../../player/cards';
import { bind, bindUnder } from '../../ui/bind';
import { onTap, spareFingerOnTop } from '../../ui/common/taps';
import { enableButton, toneButton } from '../../ui/widgets/states';

declare module '../../core/registry' {
  interface Screens {
    WeekCardLay: WeekCardLay;
  }
}

const { NOBUY, CAN_GET_REWARD } = cardStateType;
const { WEEK_CARD, LIFELONG_CARD } = cardType;
const LINES = 8;

/** What each card is good for, in `SystemRuleDB`. */
const RULES = { [WEEK_CARD]: 3, [LIFELONG_CARD]: 4 };

/** The week card and the lifelong one: their price, or what they pay today. */
export class WeekCardLay extends Component {
  static readonly key = 'WeekCardLay';
  private states: number[] = [];
  private readonly ui = bind(this, { kabgSpr1: Node, kabgSpr2: Node });

  override onLoad(): void {
    this.updateUiInfo();
  }

  /** Whenever something about a card changes. */
  updateUiInfo(): void {
    const { kabgSpr1, kabgSpr2 } = this.ui;
    // Where the day's reward was claimed the next week is for sale.
    if (this.states.length) spareFingerOnTop();
    this.states = this.currentStates();
    this.showCard(kabgSpr1, WEEK_CARD);
    this.showCard(kabgSpr2, LIFELONG_CARD);
  }

  /** A card runs out, and a new day begins, while somebody looks on. */
  loopUpdate(): void {
    if (`${this.currentStates()}` !== `${this.states}`) this.updateUiInfo();
  }

  /** With the day: one day less is left, whether or not the last one's reward was taken. */
  private currentStates(): number[] {
    const { time, userMgr } = reg;
    return [time.getCurZeroTime(), ...[WEEK_CARD, LIFELONG_CARD].map(type => userMgr.getCardStateType(type))];
  }

  private showCard(node: Node, type: number): void {
    const card = cardOf(type)!;
    const state = reg.userMgr.getCardStateType(type);
    const isOwned = state !== NOBUY;
    const isClaimable = state === CAN_GET_REWARD;
    const isBuyable = !isOwned || (type === WEEK_CARD && !isClaimable);
    this.describe(node, RULES[type]!);
    const [atOnce, daily] = welfareOf(card);
    bindUnder(bindUnder(node, 'rewardSpr1', Node), 'lab', Label).text = atOnce ?? '';
    bindUnder(bindUnder(node, 'rewardSpr2', Node), 'lab', Label).text = daily ?? '';
    bindUnder(node, 'lingquSpr1', Node).active = isOwned;
    bindUnder(node, 'lingquSpr2', Node).active = isOwned && !isClaimable;
    const left = bindUnder(node, 'shengyuRiT', RichText);
    left.node.active = isOwned && type === WEEK_CARD;
    left.text = `剩余<color=#C25E10>${reg.time.getTianStrByEndTime(Number(reg.userMgr[card.end]))}</color>`;
    const button = bindUnder(node, 'lingquBut', Button);
    const price = `${reg.db.MallDB[card.mallId]?.priceRMB}元购买`;
    bindUnder(button.node, 'rit', Label).text = isClaimable ? '领　取' : isBuyable ? price : '已领取';
    bindUnder(button.node, 'redSpr', Node).active = isClaimable;
    enableButton(button, isBuyable || isClaimable, '今日奖励已领取，请明天再来');
    toneButton(button, isClaimable ? 'green' : 'gold');
    onTap(button.node, () => this.tap(type, state, button.node));
  }

  private describe(node: Node, rule: number): void {
    const lines = reg.db.SystemRuleDB[rule]?.desc.split(';') ?? [];
    for (let line = 0; line < LINES; line++) {
      bindUnder(node, `benefit${line + 1}`, Node).active = lines[line] !== undefined;
      bindUnder(node, `Lab${line + 1}`, Label).text = lines[line] ?? '';
    }
  }

  /** Who wanted to claim must not find himself buying. */
  private tap(type: number, shown: number, button: Node): void {
    if (reg.userMgr.getCardStateType(type) === shown) reg.userMgr.btnCallBack(type, button);
    else this.updateUiInfo();
  }
}
