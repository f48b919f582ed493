import { sysRule } from '../../core/enums/home';
import { reg } from '../../core/registry';
import type { Activity } from '../../data/rows';
import { Button, blink, Component, call, Label, Node, quartIn, quartOut, rotateTo, sequence } from '../../engine';
import { activities, activityKind, isShown, LUCKY_WHEEL } from '../../player/activities';
import type { Changed } from '../../player/screens';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { NoticeTicker } from '../../ui/widgets/NoticeTicker';
import { enableButton } from '../../ui/widgets/states';
import { timeOf } from '../timeOf';

declare module '../../core/registry' {
  interface Screens {
    luckyWheelLay: luckyWheelLay;
  }
}

const TURNS = 3600;
/** Seconds in which it speeds up, runs, and slows down. */
const [START, RUN, STOP] = [1, 2, 2];
const [DIM, LIT] = [163, 255];
const SHOWER = 10;

/** Diamonds go in, the wheel turns, and more of them come out. */
export class luckyWheelLay extends Component {
  static readonly key = 'luckyWheelLay';
  /** Of the field on which the wheel has stopped. */
  private rate: string | null = null;
  private readonly ui = bind(this, {
    closeBut: Node,
    ruleBut: Node,
    wheelSpr: Node,
    curDiamondsNumLab: Label,
    restTimeLab: Label,
    timeCountLab: Label,
    priceLay: Node,
    diamondsLab: Label,
    rollStartBut: Button,
    noTimesLab: Node,
    noticeBg: NoticeTicker,
    getRewardLay: Node,
    getRewardBut: Node,
    diamondsNumLab: Label,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.closeBut, () => reg.ui.luckPoolLay?.close());
    onTap(ui.ruleBut, () => reg.commonUi.createRuleLay(sysRule.LUCKY_WHEEL_RULE));
    onTap(ui.rollStartBut.node, () => this.spin());
    onTap(ui.getRewardLay, () => this.collect());
    onTap(ui.getRewardBut, () => this.collect());
    ui.noticeBg.next = () => {
      const history = reg.userMgr.luckyWheelHistorys;
      const news = history.shift();
      if (news) history.push(news);
      return news?.content ?? null;
    };
    for (const rate of Object.keys(reg.userMgr.luckyWheelRateToAngle())) this.light(rate, false);
    this.showNextNotice();
    this.draw();
  }

  /** What others win is told at any time; a wheel that turns goes on turning. */
  updateUiInfo(): void {
    if (!reg.ui.luckPoolLay?.showPlayerEffect) this.draw();
  }

  private draw(): void {
    const { ui } = this;
    if (this.rate) this.light(this.rate, false);
    this.rate = null;
    ui.getRewardLay.active = false;
    ui.curDiamondsNumLab.text = reg.userMgr.diamond;
    enableButton(ui.rollStartBut, true, '');
    this.showTime();
    this.showPrice();
  }

  loopUpdate(): void {
    this.showTime();
    if (!reg.ui.luckPoolLay?.showPlayerEffect) this.showPrice();
  }

  private showTime(): void {
    const { restTimeLab, timeCountLab } = this.ui;
    const activity = this.activity;
    const { title, time } = activity ? timeOf(activity) : { title: '', time: '活动时间已结束' };
    restTimeLab.text = title;
    timeCountLab.text = time;
  }

  /** The wheel may leave town while somebody looks at it. */
  private showPrice(): void {
    const { ui, price } = this;
    ui.diamondsLab.text = price ?? '';
    ui.priceLay.active = ui.rollStartBut.node.active = price !== undefined;
    ui.noTimesLab.active = price === undefined && this.activity !== undefined;
  }

  showNextNotice(): void {
    this.ui.noticeBg.showNextNotice();
  }

  updateAttriUiInfo({ diamond }: Changed): void {
    // What the wheel gives is counted when it is taken.
    if (diamond && !reg.ui.luckPoolLay?.showPlayerEffect) this.ui.curDiamondsNumLab.text = reg.userMgr.diamond;
  }

  private get activity(): Activity | undefined {
    return activities(activityKind.WELFARE).find(row => row.childType === LUCKY_WHEEL && isShown(row));
  }

  /** Of the next turn; none when all have been used, or when the wheel has left town. */
  private get price(): number | undefined {
    const { userMgr } = reg;
    const { activityId } = this.activity ?? {};
    if (!activityId) return undefined;
    const [progress] = userMgr.getActivityListDefaultData(activityId, userMgr.activitys?.[activityId]);
    return reg.db.LUCKY_WHEEL_COST.split(';').map(Number)[num(progress?.value)];
  }

  private spin(): void {
    const { price } = this;
    const pool = reg.ui.luckPoolLay;
    if (!pool || price === undefined) return;
    const itemType = reg.goods.PRIZE_DIAMOND_ID;
    if (!reg.userMgr.isEnoughItemNum({ itemType, num: price, isGoTo: true })) return;
    const before = num(reg.userMgr.diamond);
    pool.ask(reg.pb.M_ID_LUCKY_WHEEL, {}, ({ result, reward }) => {
      const { ui } = this;
      enableButton(ui.rollStartBut, false, '');
      ui.curDiamondsNumLab.text = before - price;
      this.turn(`${result}`.slice(0, 3), `${reward}`.split('.')[0]!);
    });
  }

  private turn(rate: string, reward: string): void {
    const { wheelSpr } = this.ui;
    const angle = reg.userMgr.luckyWheelRateToAngle()[rate];
    // A newer server may give what stands on no field here.
    const stopped = () => (angle === undefined ? this.give(reward) : this.stop(rate, reward));
    wheelSpr.stopActions();
    wheelSpr.rotation %= 360;
    wheelSpr.run(
      sequence(
        rotateTo(START, TURNS).ease(quartIn),
        rotateTo(RUN, 2 * TURNS),
        rotateTo(STOP, 3 * TURNS + (angle ?? 0)).ease(quartOut),
        call(stopped),
      ),
    );
  }

  /** Shows the field, and what it gives. */
  stop(rate: string, reward: string): void {
    this.rate = rate;
    const cover = this.light(rate, true);
    const show = () => {
      cover.active = true;
      this.give(reward);
    };
    cover.run(sequence(blink(2, 3), call(show)));
  }

  private give(reward: string): void {
    this.ui.diamondsNumLab.text = ` ${reward} `;
    this.ui.getRewardLay.active = true;
  }

  private light(rate: string, isLit: boolean): Node {
    const { wheelSpr } = this.ui;
    const field = bindUnder(wheelSpr, `multiple${rate}`, Node);
    for (const name of ['feedBack', 'diamondSpr']) bindUnder(field, name + rate, Node).opacity = isLit ? LIT : DIM;
    const cover = bindUnder(field, 'coverArea', Node);
    cover.active = isLit;
    return cover;
  }

  private collect(): void {
    const { getRewardBut, getRewardLay } = this.ui;
    if (!getRewardLay.active) return;
    reg.commonUi.createConsortiumGetRewardEffect(getRewardBut.worldPosition, null, SHOWER, this);
    reg.ui.luckPoolLay?.rest();
    this.updateUiInfo();
  }
}
