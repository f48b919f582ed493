import type { Flag, List, Prize, Way } from './values';

export interface Goods {
  goodsId: number;
  name: string;
  iconId: string;
  /** 1 to 5. */
  quality: number;
  introduct: string;
  desc: string;
  /** A `goodsCategory`; there are others that nobody asks for. */
  category: number;
  param1: number;
  param2: number;
  /** 1 used in the dialog, 100 and more a navigation id. */
  canUse: number;
  /** Largest number used at once, 0 for any. */
  useMax: number;
  /** "0" where nothing is composed. */
  composeConsume: Prize;
  /** Text "=" navigation id, optionally "=" parameter, joined by ";"; "0" for none. */
  getWay: List;
  getWay1: Way;
  sort: number;
}

export interface GoodsBox {
  giftId: number;
  itemId: number;
  num: number;
}

export interface GiftBagItem extends GoodsBox {
  /** A weight where one is picked, else per mille. */
  chance: number;
  isSelect: Flag;
}

export interface Mall {
  id: number;
  /** A `shelfType`. */
  shoptype: number;
  /** Tab: 1 diamonds, 2 packs, 3 items. */
  category: number;
  sort: number;
  goodsId: number;
  goodsName: string;
  iconId: string;
  num: number;
  price: Prize;
  /** Added for each purchase of the day. */
  priceAdd: number;
  /** Yuan; above 0 it is paid for with money. */
  priceRMB: number;
  Originalprice: number;
  /** 999 is no limit. */
  buyUpLimit: number;
  /** Condition type of the activity that must run, 0 for always. */
  activeType: number;
  festivalType: number;
  unionLv: number;
  firstChargeDouble: Flag;
  isThree: Flag;
}

export interface InAppProduct {
  product_id: string;
}

export interface SignInBox {
  cumulativeDays: number;
  prize: Prize;
  icon: string;
  isSpecialBox: Flag;
}

export interface LuckyWheel {
  /** Six of multiple "=" weight. */
  rate: List;
}

export interface GetGood {
  goodName: string;
  /** Follows "数量不足，是否要". */
  describe1: string;
  getWay1: Way;
}
