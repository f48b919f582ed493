import { itemInputType, shelfType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Mall } from '../data/rows';
import { Button, Component, Label, Node, RichText, Sprite } from '../engine';
import { type ActivityEntry, activities, FESTIVAL_TASKS, shownActivities } from '../player/activities';
import { isOnSale } from '../player/prices';
import { bind, bindUnder } from '../ui/bind';
import { showWare } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { showPicture } from '../ui/showPicture';
import { enableButton } from '../ui/widgets/states';
import { recordsOf, showTiers } from './tiers';

declare module '../core/registry' {
  interface Screens {
    activityFestivalShopLay: ActivityFestivalShopLay;
  }
}

const SLOTS = [1, 2];
const OVER = '活动时间已结束';
/** Where a price stands beside its currency. */
const BESIDE_ICON = 20;

/** A stall with the festival's two packs, and its tasks. */
export class ActivityFestivalShopLay extends Component {
  static readonly key = 'activityFestivalShopLay';
  private tasks: ActivityEntry | null = null;
  private isOver = false;
  private readonly ui = bind(this, { guanbiBut: Node, time: Label, list: ScrollViewEx });

  override onLoad(): void {
    onTap(this.ui.guanbiBut, () => this.node.destroy());
    this.updateState();
    this.showShopItem();
  }

  /** The server's list has come, or something was claimed. */
  updateState(): void {
    const { festivalTypeId } = reg.userMgr;
    const tasks = activities(festivalTypeId).find(({ childType }) => childType === FESTIVAL_TASKS);
    this.tasks =
      shownActivities(festivalTypeId).find(({ activityId }) => activityId === tasks?.activityId) ?? this.tasks;
    showTiers(this.ui.list, this.tasks ? recordsOf(this.tasks) : []);
    this.loopUpdate();
  }

  /** Also after each purchase. */
  showShopItem(): void {
    const { festivalTypeId } = reg.userMgr;
    const packs = reg.db
      .getDbListBySearch(reg.db.MallDB, { shoptype: shelfType.FESTIVAL_PACKS, festivalType: festivalTypeId })
      .filter(({ priceRMB }) => !priceRMB || reg.config.canPay);
    for (const slot of SLOTS) {
      const place = bindUnder(this.node, `shopItem${slot}`, Node);
      const pack = packs[slot - 1];
      place.active = pack !== undefined;
      if (pack) showPack(place, pack);
    }
  }

  /** Once a second. */
  loopUpdate(): void {
    if (!this.tasks) return;
    const left = this.tasks.static.endTime - reg.time.getServerTime();
    this.ui.time.text = left > 0 ? reg.time.getTimeStrByEndTimeDHMS(left) : OVER;
    if (this.isOver === left <= 0) return;
    this.isOver = left <= 0;
    this.showShopItem();
  }
}

function showPack(place: Node, pack: Mall): void {
  const { arith, commonUi } = reg;
  const { id, goodsId, goodsName, num, price, priceRMB } = pack;
  showWare(bindUnder(place, 'tubiaoSpr', Node), pack, num);
  const button = bindUnder(place, 'anniuBut', Node);
  const [currency] = entriesOf(price);
  const label = bindUnder(button, 'anniuLab', Label);
  showPicture(bindUnder(button, 'priceSpr', Sprite), currency?.icon);
  label.text = currency ? arith.getCostStrUnitNumber(currency.count, null, 3) : `¥ ${priceRMB}`;
  label.node.x = currency ? BESIDE_ICON : 0;
  const count = currency ? `×${arith.getCostStrUnitNumber(num, null, 3)}` : '';
  bindUnder(place, 'goumaiLab', RichText).text = goodsName + count;
  commonUi.updateShopBuyTimeInfo(id, bindUnder(place, 'lab', Node), button);
  // Prizes still wait for a while, but nothing is sold any more.
  if (!isOnSale(reg.userMgr, pack)) enableButton(bindUnder(place, 'anniuBut', Button), false, OVER);
  onTap(button, () => {
    if (priceRMB) globalThis.sdk?.payStart({ ...pack });
    else commonUi.createItemUseLay({ goodId: goodsId, mallId: id, itemState: itemInputType.ITEM_BUY, isMulti: true });
  });
}
