import { reg } from '../../core/registry';
import type { Activity } from '../../data/rows';
import { Button, Component, Label, Node, Sprite, scaleTo } from '../../engine';
import type { activityConditionTemp } from '../../net/records';
import {
  activities,
  activityKind,
  DAILY_PACKS,
  IDENTITY_FUND,
  isShown,
  LOGIN_FUND,
  tierState,
} from '../../player/activities';
import { fundOffers } from '../../player/cards';
import { firstPrize } from '../../player/tables';
import { num, sum } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { delRedPoint } from '../../ui/common/redPoints';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { request } from '../../ui/request';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { PrizeSlots } from '../../ui/widgets/PrizeSlots';
import { enableButton, showClaim } from '../../ui/widgets/states';
import { Tabs } from '../../ui/widgets/Tabs';
import { contentsOf, payFor } from './packs';

declare module '../../core/registry' {
  interface Screens {
    activitySmallGiftLay: ActivitySmallGiftLay;
  }
}

const PICTURES = 'myGui/smallGif/';

interface Fund {
  name: string;
  mallId: number;
  ground: string;
  price: string;
}

const FUNDS: Record<number, Fund | undefined> = {
  [IDENTITY_FUND]: {
    name: '身份基金',
    mallId: 1510,
    ground: 'fl_hai_shenfen',
    price: 'fl_icon_168',
  },
  [LOGIN_FUND]: {
    name: '登录基金',
    mallId: 1511,
    ground: 'fl_hai_denglu',
    price: 'fl_icon_68',
  },
};

/** The stamp comes down on a fund that was just bought. */
const [HIGH, LANDED] = [1.5, 0.85];

/** Small packs for every day and every week, and two funds that pay as the player grows. */
export class ActivitySmallGiftLay extends Component {
  static readonly key = 'activitySmallGiftLay';
  /** The fund that is bought next gets its stamp before the player's eyes. */
  isBuying = false;
  /** The tabs are the kinds of packs: a `childType` each. */
  private tab: number = DAILY_PACKS;
  private bought: string | null = null;
  private readonly ui = bind(this, {
    tabs: Tabs,
    deliverySpr: Node,
    jijinLay: Node,
    bgSpr: Sprite,
    priceSpr: Sprite,
    goumaiBut: Button,
    yigouSpr: Node,
    dailyLay: Node,
    packs: ScrollViewEx,
    payments: ScrollViewEx,
  });

  override onLoad(): void {
    const { packs, payments, tabs } = this.ui;
    const first = activities(activityKind.PACKS).find(isShown);
    this.tab = first?.childType ?? DAILY_PACKS;
    tabs.chosen = this.tab - 1;
    tabs.onChange = index => this.changeBut(index + 1);
    fillList(packs, { records: () => this.conditions, fill: (cell, pack) => this.showPack(cell, pack) });
    fillList(payments, { records: () => this.payable, fill: (cell, tier) => this.showPayment(cell, tier) });
    this.updateUiInfo();
  }

  changeBut(tab: number): void {
    this.tab = tab;
    this.ui.tabs.chosen = tab - 1;
    this.updateUiInfo();
    this.ui.packs.scrollToTop();
    this.ui.payments.scrollToTop();
  }

  /** A fund is the player's as soon as its end time has come. */
  loopUpdate(): void {
    if (this.bought !== this.funds) this.updateUiInfo();
  }

  /** After each change of an activity. */
  updateUiInfo(): void {
    const { ui, fund } = this;
    this.bought = this.funds;
    this.showTabs();
    ui.deliverySpr.active = ui.packs.node.active = !fund;
    ui.jijinLay.active = ui.payments.node.active = fund !== undefined;
    ui.dailyLay.active = this.tab === IDENTITY_FUND;
    if (!fund) {
      ui.packs.reloadData();
      return;
    }
    this.showFund(fund);
    if (this.tab === IDENTITY_FUND) this.showDailyReward();
    ui.payments.reloadData();
  }

  private get fund(): Fund | undefined {
    return FUNDS[this.tab];
  }

  private get funds(): string {
    const { identityFundEndTime, isGetIdentityDailyReward, loginFundEndTime } = reg.userMgr;
    return `${[identityFundEndTime, loginFundEndTime, isGetIdentityDailyReward]}`;
  }

  private activityOf(tab: number): Activity | undefined {
    return activities(activityKind.PACKS).find(row => row.childType === tab && isShown(row));
  }

  private get conditions(): activityConditionTemp[] {
    const { activityId } = this.activityOf(this.tab) ?? {};
    const { userMgr } = reg;
    return activityId ? userMgr.getActivityListDefaultData(activityId, userMgr.activitys?.[activityId]) : [];
  }

  /** What has been paid out stands below. */
  private get payable(): activityConditionTemp[] {
    return reg.sort.activityRewardListSort(this.conditions);
  }

  private showTabs(): void {
    const { tabs } = this.ui;
    const { userMgr } = reg;
    for (const [index, node] of tabs.node.children.entries()) {
      const activity = this.activityOf(index + 1);
      node.active = activity !== undefined;
      const fund = FUNDS[index + 1];
      if (!activity || !fund) continue;
      const pays = isBought(fund) && userMgr.isActivityCanGetReward(userMgr.activitys?.[activity.activityId]);
      tabs.showRed(index, pays || (index + 1 === IDENTITY_FUND && userMgr.isGetIdentityDailyReward));
    }
  }

  private showPack(cell: Node, { conditionId, isGetReward }: activityConditionTemp): void {
    const { lang } = reg;
    const key = this.tab === DAILY_PACKS ? 'HD_xyuanlibaoLay_shijianLab' : 'HD_xyuanlibaoLay_shijianLab2';
    bindUnder(cell, 'shijianLab', Label).text = lang.get(key);
    const offer = reg.db.MallDB[num(reg.db.ActivityConditionDB[conditionId]?.param1)];
    bindUnder(cell, 'items', PrizeSlots).show(offer && contentsOf(offer));
    const button = bindUnder(cell, 'qianggouBut', Button);
    enableButton(button, !isGetReward, '已经购买过了');
    bindUnder(button.node, 'Lab', Label).text = isGetReward
      ? lang.get('HD_xyuanlibaoLay_qianggouBut_Lab1')
      : lang.get('HD_xyuanlibaoLay_qianggouBut_Lab', offer?.priceRMB ?? 0);
    onTap(button.node, () => payFor(offer));
  }

  private showFund(fund: Fund): void {
    const { bgSpr, goumaiBut, priceSpr, yigouSpr } = this.ui;
    const isOwned = isBought(fund);
    const isNew = isOwned && this.isBuying;
    ResMgr.loadSpf(PICTURES + fund.ground, bgSpr);
    ResMgr.loadSpf(PICTURES + fund.price, priceSpr);
    priceSpr.node.active = goumaiBut.node.active = !isOwned;
    yigouSpr.active = isOwned;
    yigouSpr.stopActions();
    yigouSpr.scale = isNew ? HIGH : LANDED;
    if (isNew) yigouSpr.run(scaleTo(0.3, LANDED));
    if (isOwned) this.isBuying = false;
    onTap(goumaiBut.node, () => this.buy(fund));
  }

  private buy({ mallId }: Fund): void {
    this.isBuying = true;
    payFor(reg.db.MallDB[mallId], isPaid => isPaid && reg.commonUi.createShowTipInfo('购买基金成功'));
  }

  private showDailyReward(): void {
    const { dailyLay } = this.ui;
    const { db, userMgr } = reg;
    const status = db.StatusDB[userMgr.identityId];
    bindUnder(dailyLay, 'shenfenLab', Label).text = status ? userMgr.getPlayerIdentityName(status) : '';
    bindUnder(dailyLay, 'items', PrizeSlots).show(db.STATUS_FUND_REWARD);
    const isDue = userMgr.isGetIdentityDailyReward;
    const isTaken = !isDue && isBought(FUNDS[IDENTITY_FUND]!);
    const button = bindUnder(dailyLay, 'lingquBut', Button);
    showClaim(button, isDue, isTaken, '购买身份基金后，每天都可以领取');
    onTap(button.node, () =>
      request(reg.pb.M_ID_IDENTITY_DAILY_REWARD, {}, () => {
        userMgr.isGetIdentityDailyReward = false;
        reg.commonUi.createRewardFloatEffect(db.STATUS_FUND_REWARD, button.node.worldPosition);
        this.updateUiInfo();
      }),
    );
  }

  private showPayment(cell: Node, { conditionId, isGetReward, value }: activityConditionTemp): void {
    const { arith, db, userMgr } = reg;
    const tier = db.ActivityConditionDB[conditionId]!;
    const { param3: target, reward, titie } = tier;
    const isCounted = !value.includes('-');
    const isReached = isCounted && arith.isBigSame(value, target);
    const isIdentity = this.tab === IDENTITY_FUND;
    const status = db.StatusDB[num(titie.replace(/\D/g, ''))];
    ResMgr.loadSpf(isReached && !isGetReward ? 'ui/row-1' : 'ui/row', bindUnder(cell, 'bg', Sprite));
    bindUnder(cell, 'titleLab', Label).text = isIdentity ? '身份达到' : titie;
    const identity = bindUnder(cell, 'shenfenLab', Label);
    identity.node.active = isIdentity;
    identity.text = isIdentity && status ? userMgr.getPlayerIdentityName(status) : '';
    const shown = isReached ? target : value;
    bindUnder(cell, 'jinduLab', Label).text =
      `${arith.getCostStrUnitNumber(shown)} / ${arith.getCostStrUnitNumber(target)}`;
    bindUnder(cell, 'items', PrizeSlots).show(reward, isGetReward);
    const button = bindUnder(cell, 'lingquBut', Button);
    showClaim(button, isReached, isGetReward);
    // Whoever lacks the fund is only offered it there.
    if (this.fund && !isBought(this.fund)) delRedPoint(button.node);
    onTap(button.node, () => this.claim(conditionId, reward, button.node));
  }

  private claim(conditionId: number, reward: string, button: Node): void {
    const { fund } = this;
    const { commonUi, db, userMgr } = reg;
    if (!fund) return;
    const { activityId } = db.ActivityConditionDB[conditionId]!;
    if (isBought(fund)) userMgr.sendActivityGetRewardMsg(activityId, conditionId, reward, button.worldPosition);
    else commonUi.createFundTipsLay(`购买${fund.name}即可领取${this.waiting}钻石`, db.MallDB[fund.mallId]!);
  }

  /** Diamonds that the fund would pay at once. */
  private get waiting(): number {
    const due = this.conditions.filter(record => tierState(record) === 'claimable');
    return sum(due.map(({ conditionId }) => num(firstPrize(reg.db.ActivityConditionDB[conditionId]?.reward)?.count)));
  }
}

const isBought = ({ mallId }: Fund): boolean => reg.time.getServerTime() <= reg.userMgr[fundOffers[mallId]!];
