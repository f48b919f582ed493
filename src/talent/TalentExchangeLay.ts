import { itemIdType, shelfType } from '../core/enums/goods';
import { profession } from '../core/enums/town';
import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import type { Mall, Talent } from '../data/rows';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { priceOf } from '../player/prices';
import { bind, bindUnder } from '../ui/bind';
import { nodeOf } from '../ui/common/layers';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { pay } from '../ui/features/purchases';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { canPay } from '../ui/widgets/prices';
import { enableButton } from '../ui/widgets/states';
import { Tabs } from '../ui/widgets/Tabs';
import { showTalentCard } from '../ui/widgets/talentCard';

declare module '../core/registry' {
  interface Screens {
    talentExchangeLay: TalentExchangeLay;
  }
}

interface Offer {
  good: Mall;
  talent: Talent;
}

const { ALL } = profession;

/** A market where talents are had for exchange cards, and some for money. */
export class TalentExchangeLay extends Component {
  static readonly key = 'talentExchangeLay';
  private filter = ALL;
  private offers: Offer[] = [];
  private readonly ui = bind(this, {
    countLab: Label,
    cardSpr: Sprite,
    cardLab: Label,
    tabs: Tabs,
    offers: ScrollViewEx,
  });

  override onLoad(): void {
    const { ui } = this;
    const card = reg.db.GoodsDB[itemIdType.TALENT_EXCHANGE_CARD];
    ResMgr.loadSpf(`myGui/item/${card?.iconId}`, ui.cardSpr);
    ui.tabs.onChange = tab => this.setState(tab || ALL);
    fillList(ui.offers, {
      columns: 3,
      records: () => this.offers,
      fill: (cell, offer) => this.fill(cell, offer),
      tap: ({ talent }) =>
        reg.commonUi.createShowTalentInfo(
          talent.Id,
          this.filter,
          this.offers.map(offer => offer.talent),
        ),
    });
    this.setState(ALL);
  }

  override onDestroy(): void {
    // It led here, and waits.
    const pool = nodeOf('luckPoolLay');
    if (pool) pool.active = true;
  }

  setState(filter: number): void {
    if (!filter) return;
    this.filter = filter;
    this.updateUiByState();
    this.ui.offers.scrollToTop();
  }

  /** Whoever has joined stands behind those who can still be won. The player state calls it when somebody joins. */
  updateUiByState(): void {
    const { db, userMgr } = reg;
    const isHeld = ({ talent }: Offer) => Number(userMgr.talentList[talent.Id] !== undefined);
    this.offers = Object.values(db.MallDB)
      .filter(({ shoptype }) => shoptype === shelfType.TALENT_EXCHANGE)
      .map(good => ({ good, talent: db.TalentDB[good.goodsId]! }))
      .filter(({ talent }) => talent && (this.filter === ALL || talent.type === this.filter))
      .sort((a, b) => isHeld(a) - isHeld(b) || b.good.sort - a.good.sort);
    this.updateUiInfo();
  }

  updateItemUiInfo(): void {
    this.updateUiInfo();
  }

  private updateUiInfo(): void {
    const { ui } = this;
    const { userMgr } = reg;
    ui.countLab.text = Object.keys(userMgr.talentList).length;
    ui.cardLab.text = userMgr.getItemNumByType(itemIdType.TALENT_EXCHANGE_CARD);
    ui.offers.reloadData();
  }

  private fill(cell: Node, { good, talent }: Offer): void {
    const card = bindUnder(cell, 'card', Node);
    const button = bindUnder(cell, 'anniuBut', Button);
    const isHeld = reg.userMgr.talentList[talent.Id] !== undefined;
    const price = costOf(good);
    showTalentCard(card, talent, FOR_SALE);
    bindUnder(card, 'levelLab', Label).text = '';
    ResMgr.loadSpf(`myGui/talent/talent_other_0${talent.quality}`, bindUnder(card, 'titleSpr', Sprite));
    enableButton(button, !isHeld, '已经拥有该人才');
    const label = bindUnder(button.node, 'priceLab', Label);
    const cost = bindUnder(button.node, 'costSpr', Sprite);
    cost.node.active = !isHeld && !good.priceRMB && price !== undefined;
    label.node.x = cost.node.active ? 22 : 0;
    if (isHeld) label.text = reg.lang.get('CJ_rencaiduihuanLay_anniuBut_yongyouLab');
    else label.text = good.priceRMB ? `${good.priceRMB}元` : (price?.count ?? '');
    if (price) ResMgr.loadSpf(price.icon, cost);
    onTap(button.node, isHeld ? null : () => this.buy(good, price));
  }

  private buy(good: Mall, price: PrizeEntry | undefined): void {
    const fun = (isPaid: boolean) => {
      const missionStatic = { unlockbuilding: `${good.goodsId}=1` };
      if (isPaid) reg.commonUi.careteMissionBattleGetReward({ missionStatic });
    };
    if (good.priceRMB) globalThis.sdk?.payStart({ ...good, fun });
    else if (price && canPay(price)) pay({ id: good.id, num: 1, fun });
  }
}

/** Nobody on the market has a level or stars yet, and all stand there in colour. */
const FOR_SALE = { level: 0, star: 1 };

/** What the next one costs, with its icon. */
function costOf(offer: Mall): PrizeEntry | undefined {
  const first = entriesOf(offer.price)[0];
  return first && { ...first, count: priceOf(reg.userMgr, offer) };
}
