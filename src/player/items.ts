import type { Goods } from '../data/rows';
import type { itemTemp, smBuyShopCountTemp, smDepotData, smUserBuyShopCountList } from '../net/records';
import type { UserMgr } from './UserMgr';
import { type Num, toBuild } from './values';

export type BagEntry = itemTemp & { static?: Goods };

export interface ItemCheck {
  itemType: number;
  num: Num;
  /** A count that the caller knows already. */
  curNum?: Num;
  /** Items that are in use elsewhere; each entry takes one away. */
  disList?: Record<string, number>;
  /** 1 opens the way to more of them when they don't suffice. */
  isGoTo?: number;
  /** Opens the item's use popup when they suffice. */
  isUse?: boolean;
  useParam?: unknown;
}

/** The bag, the one count for everything that has a price, and what was bought of limited offers. */
export class Items {
  static readonly resets: (keyof Items)[] = ['backPackDatas', 'shopBuyGoods'];

  /** By `itemId`: several stacks may hold the same goods. */
  backPackDatas: Record<number, BagEntry> = {};
  /** By `MallDB` id. */
  shopBuyGoods: Record<number, smBuyShopCountTemp> = {};
  partyScore: Num = 0;

  updateDepotDataByMsg(this: UserMgr, _record: smDepotData, _refresh = false): void {}
  updateDepotItem(this: UserMgr, _item: itemTemp): void {}
  initUserBuyShopCount(this: UserMgr, _record: smUserBuyShopCountList): void {}
  syncBuyShopCount(this: UserMgr, _record: { shopData: smBuyShopCountTemp }): void {}

  getItemNumByType(this: UserMgr, _typeId: number): Num {
    return toBuild();
  }
  /** Opens popups when asked to, the only query here that does. */
  isEnoughItemNum(this: UserMgr, _check?: ItemCheck): boolean {
    return false;
  }
  getItemNumByTypeAndExpand(this: UserMgr, _typeId: number, _inUse?: Record<string, number>): number {
    return toBuild();
  }
  forBackpack(this: UserMgr, _visit: (itemId: string) => void, _typeId: number): void {}
  getItemByType(this: UserMgr, _typeId: number): BagEntry | null {
    return toBuild();
  }
  getItemData(this: UserMgr, _typeId: number): BagEntry | null {
    return toBuild();
  }
  getItemIdByType(this: UserMgr, _typeId: number): number | null {
    return toBuild();
  }
  isHaveItemByCategory(this: UserMgr, _category: number): boolean {
    return false;
  }
  getItemIdByCategory(this: UserMgr, _category: number): number {
    return toBuild();
  }
  getItemListByLevel(this: UserMgr, _level: number): BagEntry[] {
    return toBuild();
  }
  canCompose(this: UserMgr, _goodsId: number): boolean {
    return false;
  }
  isHasCompose(this: UserMgr): boolean {
    return false;
  }
  filterCompose(this: UserMgr, _input: { name: string }): boolean {
    return false;
  }
  isCanBuyMallGood(this: UserMgr, _mallId?: number): boolean {
    return true;
  }
}
