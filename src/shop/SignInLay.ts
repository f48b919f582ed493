/*
 * Runs the daily sign-in from three counters in reg.userMgr: the day that can be signed, the days
 * signed so far, and the day of the last box taken. onLoad sets up the list, and updateUiInfo
 * redraws the bar, the boxes and the rows from those counters. Tapping a due day or the next box
 * sends a request; the handlers here change no counter themselves. The rewards are played once the
 * request calls back.
 */
import { reg } from '../core/registry';
import type { SignInBox } from '../data/rows';
import { Button, Component, Label, Node, ProgressBar, ScrollView, Sprite } from '../engine';
import { BOX_EVERY } from '../player/tasks';
import { bind, bindUnder } from '../ui/bind';
import { addNodeAndCreateSpineAction, removeNodeAndCreateSpineAction } from '../ui/common/effects';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { tintPlate } from '../ui/widgets/looks';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { enableButton } from '../ui/widgets/states';

declare module '../core/registry' {
  interface Screens {
    signInLay: SignInLay;
  }
}

/** The length of the bar, and the days for which it stands. */
export const BAR = 404;
/**
 * Days on one bar. Together with BAR it turns a day into a place.
 */
const SEGMENT = 15;

const DAYS_SHOWN = 11;
/** The current day is the fourth row. The first days are all in view. */
const DAYS_BEFORE = 3;

/** By the picture of a box, what plays while it waits, and while it shines after it was opened. */
const CLOSED: Record<string, string> = {
  register_icon_02: 'liwu3',
  register_icon_03: 'liwu2',
  register_icon_04: 'liwu1',
};
/**
 * A picture not listed above falls back to liwu4.
 */
const closedAction = (icon: string) => CLOSED[icon] ?? 'liwu4';

/** Signing in: the days around today, and the three boxes of this fortnight. */
export class SignInLay extends Component {
  static readonly key = 'signInLay';
  /** Days whose box was opened while the screen is open. */
  private readonly opened = new Set<number>();
  /**
   * Set by the first reload, so that later ones leave the list where the player has moved it.
   */
  private isScrolled = false;
  private readonly ui = bind(this, { tianLab: Label, tianPrB: ProgressBar, days: ScrollViewEx });

  /**
   * fillList has to come first, since updateUiInfo reloads the list. The records are a function,
   * so that the rows can follow signRewardDay: at 7 they are days 4 to 14.
   */
  override onLoad(): void {
    const records = () => Array.from({ length: DAYS_SHOWN }, (_, index) => this.firstDay + index);
    fillList(this.ui.days, { records, fill: (cell, day) => this.showDay(cell, day) });
    this.updateUiInfo();
  }

  /** After everything that the server tells about signing in. */
  updateUiInfo(): void {
    const { signCompletedDay } = reg.userMgr;
    const { ui } = this;
    ui.tianLab.text = signCompletedDay;
    // With 12 days signed and no box taken the bar stands at 12 / 15 = 0.8. With 17 signed and the
    // box of day 15 taken it starts anew, at 2 / 15.
    ui.tianPrB.progress = (signCompletedDay - this.segment) / SEGMENT;
    this.showBoxes();
    ui.days.reloadData(() => this.scrollToToday());
  }

  /**
   * Day 7 gives 4, with three days before it. Days 1 to 4 all give 1, so the list never starts
   * below the first day.
   */
  private get firstDay(): number {
    return Math.max(1, reg.userMgr.signRewardDay - DAYS_BEFORE);
  }

  /** The day before the first one of the bar. */
  private get segment(): number {
    const { signGetGiftDay } = reg.userMgr;
    // Goes by the boxes taken, not by the days signed: 10 gives 0, while 15 and 20 give 15. A new
    // bar thus begins only when the last box of the old one has been opened.
    return signGetGiftDay - (signGetGiftDay % SEGMENT);
  }

  /**
   * Brings the current day to the top, once per opening. At day 7 the list starts with day 4, so
   * it moves down by three rows, measured by the height of the model cell.
   */
  private scrollToToday(): void {
    if (this.isScrolled) return;
    this.isScrolled = true;
    if (reg.userMgr.signCompletedDay < DAYS_BEFORE) return;
    const before = reg.userMgr.signRewardDay - this.firstDay;
    const height = bindUnder(this.ui.days.node, 'models', Node).children[0]!.height;
    bindUnder(this.ui.days.node, 'scroll', ScrollView).scrollToOffset({ x: 0, y: before * height });
  }

  private showBoxes(): void {
    const { segment } = this;
    // The lower end is left out and the upper one included: after segment 15 come days 16 to 30,
    // and day 15 stays with the bar before.
    const inView = ({ cumulativeDays }: SignInBox) => cumulativeDays > segment && cumulativeDays <= segment + SEGMENT;
    const boxes = Object.values(reg.db.SignInBoxsDB).filter(inView);
    const { signCompletedDay, signGetGiftDay } = reg.userMgr;
    // The one box that can be opened now. With 12 days signed and none taken, days 5 and 10 are
    // both reached, but only the first match in the table counts as next.
    const next = boxes.find(({ cumulativeDays: day }) => day > signGetGiftDay && day <= signCompletedDay);
    for (const number of [1, 2, 3]) {
      const node = bindUnder(this.node, `box${number}`, Node);
      const box = boxes[number - 1];
      // A bar with fewer than three boxes in the table hides the rest.
      node.active = box !== undefined;
      if (box) this.showBox(node, box, box === next);
    }
  }

  /**
   * A box is in one of four states: not reached or still behind another, next in turn, just
   * opened, or taken earlier. Next in turn plays the waiting animation in place of the picture,
   * just opened plays the glow in place of it, and taken earlier shows it faded with a tick.
   */
  private showBox(node: Node, box: SignInBox, isNext: boolean): void {
    const { cumulativeDays: day, icon } = box;
    const isTaken = day <= reg.userMgr.signGetGiftDay;
    // Needs both: the tap on this screen, and the counter that says the box is really taken.
    const isShining = isTaken && this.opened.has(day);
    // Measured from the middle of the bar. Day 5 gives 134 - 202 = -68, day 10 gives 67, and day
    // 15 gives 202, the right end.
    node.x = Math.floor((BAR * (day - this.segment)) / SEGMENT) - BAR / 2;
    bindUnder(node, 'tianshuLab', Label).text = `第${day}天`;
    const picture = bindUnder(node, 'bgSpr', Sprite);
    ResMgr.loadSpf(`myGui/register/${icon}`, picture);
    picture.node.active = !isNext && !isShining;
    picture.node.opacity = isTaken ? 130 : 255;
    bindUnder(node, 'gouSpr', Node).active = isTaken && !isShining;
    bindUnder(node, 'redSpr', Node).active = isNext;
    const shake = bindUnder(node, 'shakeLay', Node);
    const action = closedAction(icon);
    play(shake, 'animate', isNext && { path: 'qiandaolihe/liwu', actionName: action });
    // The glow has the same number as the box's own action: liwu3 becomes liwuguangxiao3.
    const glow = { path: 'qiandaolihe/liwuguangxiao', actionName: action.replace('liwu', 'liwuguangxiao') };
    play(shake, 'guangxiao', isShining && glow);
    onTap(node, () => this.tapBox(node, box));
  }

  /**
   * Boxes have to be opened in order, because the request names no day. Taken boxes give a short
   * notice, and boxes not yet reached show their prize. With days 5 and 10 both open, a tap on day
   * 10 only points to the unclaimed one, as it lies more than one BOX_EVERY past the last box
   * taken.
   */
  private tapBox(node: Node, { cumulativeDays: day, isSpecialBox, prize }: SignInBox): void {
    const { commonUi, pb, userMgr } = reg;
    const { signCompletedDay, signGetGiftDay } = userMgr;
    if (day <= signGetGiftDay) commonUi.createShowTipInfo('已领取');
    else if (day > signCompletedDay) {
      commonUi.createDialogInfo({
        title: isSpecialBox === 1 ? '神秘宝箱奖励' : '签到宝箱奖励',
        content: `<color=#925A40>签到天数达到<color=#925A40>${day}<color=#925A40>可领取`,
        reward: prize,
      });
    } else if (day - signGetGiftDay !== BOX_EVERY) commonUi.createShowTipInfo('有未领取宝箱');
    else {
      // Noted before the answer comes, so that the redraw after it can already show the glow. If
      // the request fails the box stays untaken, and the note alone lights nothing.
      this.opened.add(day);
      request(pb.M_ID_GET_GIFT_DAY, null, () => commonUi.createCommonRewardEffect(prize, node.worldPosition));
    }
  }

  /**
   * Fills one row for a day that is signed, due or still to come. Each part is set for every case,
   * because a redraw may turn a due day into a signed one.
   */
  private showDay(cell: Node, day: number): void {
    const { signCompletedDay, signRewardDay } = reg.userMgr;
    const prizes = reg.db.SIGN_IN_PRIZE.split(',');
    // Days count from 1, and the list of prizes starts over at its end: with 7 prizes, day 8 gives
    // index 0 again.
    const prize = prizes[(day - 1) % prizes.length]!;
    const isSigned = day <= signCompletedDay;
    // Once the day is signed, signRewardDay may still point to it, as with 12 and 12; then no row
    // is due.
    const isDue = day === signRewardDay && !isSigned;
    ResMgr.loadSpf(isDue ? 'ui/row-1' : 'ui/row', bindUnder(cell, 'ground', Sprite));
    const tone = isDue ? 4 : isSigned ? 1 : 0;
    const dayLab = bindUnder(cell, 'tian', Label);
    dayLab.text = `第${day}天`;
    tintPlate(dayLab.node, tone);
    bindUnder(cell, 'todayLab', Node).active = isDue;
    bindUnder(cell, 'prizes', PrizeSlots).show(prize, isSigned);
    bindUnder(cell, 'Spr', Node).active = isSigned;
    const button = bindUnder(cell, 'anniuBut', Button);
    button.node.active = !isSigned;
    // The text tells how many days are needed, for a day that is not due yet.
    enableButton(button, isDue, `累计签到${day}天才能领取`);
    bindUnder(button.node, 'anniuLab', Label).text = isDue ? '领取' : '未完成';
    bindUnder(button.node, 'redSpr', Node).active = isDue;
    onTap(button.node, () => this.sign(button.node, prize));
  }

  private sign(button: Node, prize: string): void {
    // Taken before the request, since the list may be redrawn and the cell moved by the time the
    // answer arrives.
    const { worldPosition } = button;
    request(reg.pb.M_ID_GET_SIGN_REWARD, null, () => reg.commonUi.createRewardFloatEffect(prize, worldPosition));
  }
}

/**
 * Starts a looping animation under a name, or removes the one of that name when given false.
 * Waiting and glow use different names on the same node, so each can be switched without touching
 * the other.
 */
function play(node: Node, name: string, animation: false | { path: string; actionName: string }): void {
  if (animation) addNodeAndCreateSpineAction({ node, name, isloop: true, ...animation });
  else removeNodeAndCreateSpineAction(node, name);
}
