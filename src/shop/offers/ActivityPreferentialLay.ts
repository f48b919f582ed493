import { shelfType } from '../../core/enums/goods';
import { sysRule } from '../../core/enums/home';
import { reg } from '../../core/registry';
import type { Activity, Mall } from '../../data/rows';
import { Component, Label, Node, Sprite } from '../../engine';
import { activities, activityKind, DISCOUNT_PACKS, isShown } from '../../player/activities';
import type { Changed } from '../../player/screens';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { PrizeSlots } from '../../ui/widgets/PrizeSlots';
import { Tabs } from '../../ui/widgets/Tabs';
import { write } from '../../ui/write';
import { timeOf } from '../timeOf';
import { buyOpened, contentsOf, payFor } from './packs';

declare module '../../core/registry' {
  interface Screens {
    preferentialLay: ActivityPreferentialLay;
  }
}

const SHELVES = [shelfType.DISCOUNTS, shelfType.VIP_PACKS];
/** Of the packs for VIPs one sees those of the own level and the next two. */
const AHEAD = 2;

interface Pack {
  offer: Mall;
  /** The VIP level that it takes. */
  level: number;
}

/** Packs at a better price, for everybody and for VIPs. */
export class ActivityPreferentialLay extends Component {
  static readonly key = 'preferentialLay';
  private readonly ui = bind(this, {
    tabs: Tabs,
    ruleBut: Node,
    diamondLab: Label,
    timeBtLab: Label,
    timeLab: Label,
    packs: ScrollViewEx,
  });

  override onLoad(): void {
    const { packs, ruleBut, tabs } = this.ui;
    onTap(ruleBut, () => reg.commonUi.createRuleLay(sysRule.DISCOUNT_PACKS_RULE));
    tabs.onChange = () => {
      this.updateUiInfo();
      packs.scrollToTop();
    };
    fillList(packs, { records: () => this.packs, fill: (cell, pack) => this.showPack(cell, pack) });
    this.updateUiInfo();
    this.loopUpdate();
  }

  /** After each purchase. */
  updateUiInfo(): void {
    this.ui.diamondLab.text = reg.userMgr.diamond;
    this.ui.packs.reloadData();
  }

  updateAttriUiInfo({ diamond }: Changed): void {
    if (diamond) this.ui.diamondLab.text = reg.userMgr.diamond;
  }

  loopUpdate(): void {
    const { activity } = this;
    if (!activity) return;
    const { title, time } = timeOf(activity);
    this.ui.timeBtLab.text = title;
    this.ui.timeLab.text = time;
  }

  private get activity(): Activity | undefined {
    return activities(activityKind.WELFARE).find(row => row.childType === DISCOUNT_PACKS && isShown(row));
  }

  private get packs(): Pack[] {
    const { activityId } = this.activity ?? {};
    const isForVips = this.ui.tabs.chosen === 1;
    const own = Object.values(reg.db.ActivityConditionDB ?? {})
      .filter(tier => tier.activityId === activityId)
      .map(({ param1, param3 }) => ({ offer: reg.db.MallDB[num(param1)]!, level: num(param3) }))
      .filter(({ offer }) => offer?.shoptype === SHELVES[Number(isForVips)]);
    if (!isForVips) return own;
    const reached = own.filter(({ level }) => level <= num(reg.userMgr.vipLevel)).length;
    return own.slice(0, Math.max(AHEAD + 1, reached + AHEAD));
  }

  private showPack(cell: Node, { offer, level }: Pack): void {
    const { commonUi, goods, userMgr } = reg;
    const isForVips = this.ui.tabs.chosen === 1;
    const isLocked = isForVips && level > num(userMgr.vipLevel);
    const price = num(goods.CreatePrize(offer.price)[0]?.count);
    const isForMoney = offer.priceRMB > 0;
    ResMgr.loadSpf(`myGui/preferential/flhd_${isForVips ? 'vipdi' : 'qmdi'}`, bindUnder(cell, 'bg', Sprite));
    write(cell, {
      nameLab: offer.goodsName,
      yuanjiaLab: offer.Originalprice,
      xianjiaLab: isForMoney ? `¥${offer.priceRMB}` : price,
    });
    const discount = bindUnder(cell, 'zhekouSpr', Node);
    bindUnder(discount, 'lab', Label).text = `${Math.floor((10 * price) / num(offer.Originalprice))}折`;
    bindUnder(cell, 'items', PrizeSlots).show(contentsOf(offer));
    bindUnder(cell, 'bottom', Node).active = !isLocked;
    const notice = bindUnder(cell, 'noticeLab', Label);
    notice.node.active = isLocked;
    notice.text = `VIP${level}可购买`;
    const button = bindUnder(cell, 'buyBut', Node);
    commonUi.updateShopBuyTimeInfo(offer.id, bindUnder(cell, 'limitLab', Node), button);
    onTap(button, () => (isForMoney ? payFor(offer) : buyOpened(offer, true)));
  }
}
