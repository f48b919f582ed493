import { itemInputType } from '../core/enums/goods';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { Goods } from '../data/rows';
import type { itemTemp, smBuyShopCountTemp, smDepotData, smUserBuyShopCountList } from '../net/records';
import { updateAllItemUiInfo } from './screens';
import type { UserMgr } from './UserMgr';
import { merge, type Num, num, sum } from './values';

export type BagEntry = itemTemp & { static?: Goods };

export interface ItemCheck {
  itemType: number;
  num: Num;
  /** A count that the caller knows already. */
  curNum?: Num;
  /** Items in use elsewhere, each entry one of them. */
  disList?: Record<string, number>;
  /** Shows ways to more of them when they don't suffice. */
  isGoTo?: boolean | number;
  /** Opens the item's use popup when they suffice. */
  isUse?: boolean;
  useParam?: unknown;
}

/** From here on a purchase limit is none. */
export const UNLIMITED = 999;
/** The class of goods that belong to an identity level. */
const LEVEL_GOODS = 33;

/** The bag, the one count for everything that has a price, and what was bought of limited offers. */
export class Items {
  static readonly resets: (keyof Items)[] = ['backPackDatas', 'shopBuyGoods'];

  /** By `itemId`: several stacks may hold the same goods. */
  backPackDatas: Record<number, BagEntry> = {};
  /** By `MallDB` id. */
  shopBuyGoods: Record<number, smBuyShopCountTemp> = {};
  partyScore: Num = 0;

  updateDepotDataByMsg(this: UserMgr, { items }: smDepotData, isChange = false): void {
    for (const item of items) this.updateDepotItem(item);
    if (!isChange) return;
    refresh('bag', 'updateState');
    refresh('expandSingleSelectCompose', 'updateUiInfo');
    refresh('expandCompose', 'updateState');
    refresh('staffSM', 'updateUiInfo');
    refresh('itemComposeLay', 'updateData');
    refresh('mansionUpdateLay', 'updateUiInfo');
    refresh('cooperationSelect', 'updateUiInfo');
    refresh('cooperationPublish', 'updateUiInfo');
    refresh('cooperationRole', 'updateUiInfo');
    refresh('staffSMUpdate', 'updateUiInfo');
    updateAllItemUiInfo(items);
  }

  updateDepotItem(this: UserMgr, item: itemTemp): void {
    if (!item.isExist) {
      delete this.backPackDatas[item.itemId];
      return;
    }
    const known = this.backPackDatas[item.itemId];
    if (known) merge(known, item);
    else this.backPackDatas[item.itemId] = { ...item, static: rowOf(item) };
  }

  /** After the login, and with each new day. */
  initUserBuyShopCount(this: UserMgr, { list }: smUserBuyShopCountList): void {
    this.shopBuyGoods = Object.fromEntries(list.map(bought => [bought.shopId, bought]));
    refreshShops();
  }

  syncBuyShopCount(this: UserMgr, { shopData }: { shopData: smBuyShopCountTemp }): void {
    this.shopBuyGoods[shopData.shopId] = shopData;
    refreshShops();
  }

  /** How many the player holds. Of currencies it knows fewer than `isEnoughItemNum` does. */
  getItemNumByType(this: UserMgr, typeId: number): Num {
    const { goods } = reg;
    switch (goods.bigTypeOf(typeId)) {
      case goods.ITEM_BIG_TYPE_GOOD:
        return sum(stacks(this, typeId).map(entry => num(entry.num)));
      case goods.ITEM_BIG_TYPE_VEHICLE:
        return this.getVehicleCount(typeId);
    }
    switch (typeId) {
      case goods.PRIZE_GOLD_ID:
        return this.gold;
      case goods.PRIZE_DIAMOND_ID:
        return this.diamond;
      case goods.PRIZE_FINANCE:
        return this.finance;
      case goods.PRIZE_TALENT_EXP:
        return this.talentExp;
      case goods.PRIZE_CONSORTIUM_CURRENCY:
        return this.consortiumCurrency;
      case goods.PRIZE_UNION_CONTRIBUTION:
        return this.selfUnionMemberData?.contribution ?? 0;
      default:
        return 0;
    }
  }

  /** Opens popups when the check asks for them; the only query here that does. */
  isEnoughItemNum(this: UserMgr, check?: ItemCheck): boolean {
    if (!check?.itemType) return false;
    const { itemType, curNum, isGoTo, isUse, useParam } = check;
    const held = curNum != null && num(curNum) >= 0 ? curNum : countForCheck(this, check);
    if (reg.arith.isSmall(held, check.num)) {
      const shortage = { itemId: itemType, currCount: held, targetCount: check.num, useParam };
      if (isGoTo) reg.commonUi.createItemNotEnoughLay(shortage);
      return false;
    }
    if (isUse && reg.goods.bigTypeOf(itemType) === reg.goods.ITEM_BIG_TYPE_GOOD) {
      reg.commonUi.createItemUseLay({ goodId: itemType, itemState: itemInputType.ITEM_USE, param1: useParam });
    }
    return true;
  }

  /** What is left of them beside those in use; below 0 when more are in use than held. */
  getItemNumByTypeAndExpand(this: UserMgr, typeId: number, inUse: Record<string, number> = {}): number {
    const held = num(this.getItemNumByType(typeId));
    return held > 0 ? held - Object.values(inUse).filter(used => used === typeId).length : held;
  }

  forBackpack(this: UserMgr, visit: (itemId: number) => void, typeId: number): void {
    for (const entry of stacks(this, typeId)) visit(entry.itemId);
  }

  getItemData(this: UserMgr, typeId: number): BagEntry | null {
    return stacks(this, typeId)[0] ?? null;
  }

  getItemByType(this: UserMgr, typeId: number): BagEntry | null {
    return this.getItemData(typeId);
  }

  /** Id of the smallest stack, so that it is used up first. */
  getItemIdByType(this: UserMgr, typeId: number): number | null {
    const [smallest] = stacks(this, typeId).sort((a, b) => num(a.num) - num(b.num));
    return smallest?.itemId ?? null;
  }

  isHaveItemByCategory(this: UserMgr, category: number): boolean {
    return this.getItemIdByCategory(category) !== 0;
  }

  /** Of what can be used now; 0 for none. */
  getItemIdByCategory(this: UserMgr, category: number): number {
    const isWanted = ({ static: row }: BagEntry) => row?.category === category && !this.isOutOfSeason(row.goodsId);
    return Object.values(this.backPackDatas).find(isWanted)?.itemId ?? 0;
  }

  getItemListByLevel(this: UserMgr, level: number): BagEntry[] {
    return Object.values(this.backPackDatas)
      .filter(entry => Math.floor(num(entry.itemType) / 10000) === LEVEL_GOODS && entry.static?.param1 === level)
      .map(entry => ({ ...entry }));
  }

  /** Whether the player holds all that the recipe asks for. */
  canCompose(this: UserMgr, goodsId: number): boolean {
    const inputs = reg.goods.getResPathByPrizes(reg.db.GoodsDB[goodsId]?.composeConsume) ?? [];
    return inputs.every(
      input => this.filterCompose(input) && num(this.getItemNumByType(input.typeId)) >= num(input.count),
    );
  }

  isHasCompose(this: UserMgr): boolean {
    return Object.values(reg.db.GoodsDB).some(row => row.composeConsume !== '0' && this.canCompose(row.goodsId));
  }

  /** Courses and money cards are never offered for composing. */
  filterCompose(this: UserMgr, { name }: { name: string }): boolean {
    return !name.includes('课程') && !name.includes('赚钱卡');
  }

  isCanBuyMallGood(this: UserMgr, mallId?: number): boolean {
    const limit = mallId ? reg.db.MallDB[mallId]?.buyUpLimit : undefined;
    if (!mallId || limit === undefined || limit >= UNLIMITED) return true;
    return (this.shopBuyGoods[mallId]?.count ?? 0) < limit;
  }
}

function rowOf({ itemType }: itemTemp): Goods | undefined {
  const row = reg.db.GoodsDB[num(itemType)];
  if (!row) console.log(`===GoodsDB not find itemID:${itemType}`);
  return row;
}

/** Each shows how much of an offer is left today. */
function refreshShops(): void {
  refresh('shopSingleLay', 'updateUiInfo');
  refresh('unionShopLay', 'updateUiInfo');
  refresh('shopLay', 'updateUiInfo');
  refresh('activityFestivalShopLay', 'showShopItem');
  refresh('preferentialLay', 'updateUiInfo');
}

const stacks = (player: UserMgr, typeId: number) =>
  Object.values(player.backPackDatas).filter(entry => entry.itemType === typeId);

/** Vehicles pay for nothing. */
function countForCheck(player: UserMgr, { itemType, disList }: ItemCheck): Num {
  if (reg.goods.bigTypeOf(itemType) === reg.goods.ITEM_BIG_TYPE_GOOD)
    return player.getItemNumByTypeAndExpand(itemType, disList);
  return reg.goods.bigTypeOf(itemType) === reg.goods.ITEM_BIG_TYPE_RES ? (heldOf(player, itemType) ?? 0) : 0;
}

/** The count of everything that has a price; null for what only a talent has, such as his own experience. */
export function heldOf(player: UserMgr, typeId: number): Num | null {
  const { goods } = reg;
  switch (typeId) {
    case goods.PRIZE_UNION_MONEY:
      return player.union?.wealth ?? 0;
    case goods.PRIZE_PARTY_SOCRE:
      return player.partyScore;
    case goods.PRIZE_CONSORTIUM_BOSS:
      return player.bussinessBossScore;
    case goods.PRIZE_FESTIVAL_SCORE:
      return player.curScore;
    case goods.PRIZE_TRADEWAR_CURRENCY:
      return player.businessCoin;
    case goods.PRIZE_TALENT_STUDY_EXP:
      return null;
    default:
      return player.getItemNumByType(typeId);
  }
}
