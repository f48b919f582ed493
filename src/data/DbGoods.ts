import { reg } from '../core/registry';
import type { GiftBagItem, Goods, Prize, Talent } from './rows';

declare module '../core/registry' {
  interface Registry {
    goods: typeof DbGoods;
  }
}

/** One piece of a prize text. */
interface PrizeCount {
  typeId: number;
  /** An amount as text, or a plain number of 0 and below where only picture and name are wanted. */
  count: string | number;
  /** One of the `ITEM_BIG_TYPE`s. */
  bigType: number;
}

/** A prize as a screen shows it. */
export interface PrizeEntry extends PrizeCount {
  frameIcon: string;
  icon: string;
  name: string;
  desc: string;
  /** Price shown beside it; hidden at 0. */
  sell: number;
  param1: number;
  static?: Goods | Talent;
}

type Look = Omit<PrizeEntry, keyof PrizeCount>;

const UNKNOWN: Look = {
  frameIcon: 'myGui/item/00001',
  icon: 'ui/item/100001',
  name: '默认名字',
  desc: '默认描述',
  sell: 0,
  param1: 0,
};

/** Rewards and prices, written as "type=count" pairs joined by ";". */
export class DbGoods {
  static readonly PRIZE_GOLD_ID = 100001;
  static readonly PRIZE_DIAMOND_ID = 100002;
  static readonly PRIZE_INVEST_EXP = 100003;
  static readonly PRIZE_CONSORTIUM_EXP = 100004;
  static readonly PRIZE_FINANCE = 100005;
  static readonly PRIZE_TALENT_EXP = 100006;
  static readonly PRIZE_CONSORTIUM_CURRENCY = 100007;
  static readonly PRIZE_CONSORTIUM_POINTS = 100008;
  static readonly PRIZE_UNION_CONTRIBUTION = 100009;
  static readonly PRIZE_UNION_EXP = 100010;
  static readonly PRIZE_UNION_MONEY = 100011;
  static readonly PRIZE_TALENT_STUDY_EXP = 100012;
  static readonly PRIZE_PARTY_SOCRE = 100013;
  static readonly PRIZE_CONSORTIUM_BOSS = 100014;
  static readonly PRIZE_FESTIVAL_SCORE = 100015;
  static readonly PRIZE_TRADEWAR_CURRENCY = 100016;
  static readonly GOODS_ID_PROTECT_CARD = 370079;
  static readonly ITEM_BIG_TYPE_RES = 1;
  static readonly ITEM_BIG_TYPE_BUILD = 2;
  static readonly ITEM_BIG_TYPE_GOOD = 3;
  static readonly ITEM_BIG_TYPE_VEHICLE = 4;
  static readonly ITEM_BIG_TYPE_TALENT = 5;

  /** One of the `ITEM_BIG_TYPE`s: the hundred thousands of an id. */
  static bigTypeOf(typeId: number): number {
    return Math.floor(typeId / 100_000);
  }

  static CreatePrize(prizes?: Prize | null, multiplier: string | number = 1): PrizeCount[] {
    return pieces(prizes).map(([id, count]) => {
      const typeId = Number.parseInt(id, 10);
      return { typeId, count: times(count, multiplier), bigType: DbGoods.bigTypeOf(typeId) };
    });
  }

  /**
   * The prizes with picture, name and description; nothing for an empty text. Entries of one's own follow behind, and
   * are completed in place.
   */
  static getResPathByPrizes(
    prizes?: Prize | null,
    extra?: (PrizeCount & Partial<Look>)[] | null,
    multiplier: string | number = 1,
  ): PrizeEntry[] | undefined {
    if (!prizes && !extra) return undefined;
    return [...DbGoods.CreatePrize(prizes, multiplier), ...(extra ?? [])].map(complete);
  }

  /** Adds up equal types, in rising order. */
  static getSameTypeByReward(prizes?: Prize | null): Prize | undefined {
    if (!prizes) return undefined;
    const sums: Record<number, string> = {};
    for (const { typeId, count } of DbGoods.CreatePrize(prizes)) sums[typeId] = reg.arith.add(sums[typeId], count);
    return Object.entries(sums)
      .map(pair => pair.join('='))
      .join(';');
  }

  /** Opens a gift: one weighted pick, or a roll for each of its rows. */
  static getGiftsContentByGiftId(giftId: number, times = 1): PrizeEntry[] | undefined {
    return gift(giftId, times, rows => (rows[0]?.isSelect === 1 ? pick(rows) : rows.filter(isRolled)));
  }

  /** All that a gift can hold. */
  static getGiftByGiftId(giftId: number, times = 1): PrizeEntry[] | undefined {
    return gift(giftId, times, rows => rows);
  }

  static getGooldNameList(prizes?: Prize | null, join?: boolean): string | string[] {
    const names = pieces(prizes).map(([id]) => reg.db.GoodsDB[id]?.name ?? UNKNOWN.name);
    return join && names.length ? names.join('、') : names;
  }

  static arrayToGoodsStr(goods: { typeId: number; num: string | number }[]): string | undefined {
    return goods.length ? goods.map(({ typeId, num }) => `${typeId}:${num}`).join('&') : undefined;
  }
}

/** Id and count of each piece; a piece without a separator is no prize. */
function pieces(prizes?: Prize | null): [id: string, count: string][] {
  return (prizes ?? '')
    .split(';')
    .map(piece => piece.split(piece.includes('=') ? '=' : ':'))
    .filter((parts): parts is [string, string] => parts.length > 1);
}

function times(count: string, multiplier: string | number): string | number {
  const whole = Number.parseInt(count, 10) || 0;
  return whole > 0 ? reg.arith.mul(count, multiplier) : whole * Number(multiplier);
}

function complete(prize: PrizeCount & Partial<Look>): PrizeEntry {
  const known = lookOf(prize) ?? { frameIcon: UNKNOWN.frameIcon };
  const look = Object.assign(prize, known);
  return look.name ? (look as PrizeEntry) : Object.assign(look, UNKNOWN);
}

function lookOf({ typeId, bigType }: PrizeCount): Look | undefined {
  const frame = (quality: number) => `myGui/item/0000${quality}`;
  if (bigType === DbGoods.ITEM_BIG_TYPE_TALENT) {
    const row = reg.db.TalentDB?.[typeId];
    if (!row) return undefined;
    const { name, icon, quality } = row;
    return { frameIcon: frame(quality), icon: `myGui/item/${icon}`, name, desc: name, sell: 0, param1: 0, static: row };
  }
  const row = bigType === DbGoods.ITEM_BIG_TYPE_BUILD ? undefined : reg.db.GoodsDB?.[typeId];
  if (!row) return undefined;
  const { name, iconId, quality, introduct, param1 } = row;
  return {
    frameIcon: frame(quality),
    icon: `myGui/item/${iconId}`,
    name,
    desc: introduct,
    sell: 0,
    param1,
    static: row,
  };
}

function gift(giftId: number, times: number, draw: (rows: GiftBagItem[]) => GiftBagItem[]): PrizeEntry[] | undefined {
  const rows = giftId ? reg.db.getDbListBySearch(reg.db.GiftBagItemDB, { giftId }) : [];
  const drawn = Array.from({ length: times }, () => draw(rows)).flat();
  return DbGoods.getResPathByPrizes(drawn.map(row => `${row.itemId}:${row.num}`).join(';'));
}

function pick(rows: GiftBagItem[]): GiftBagItem[] {
  const total = rows.reduce((sum, row) => sum + row.chance, 0);
  let left = reg.tool.getRandom(total + 1);
  const picked = rows.find(row => {
    left -= row.chance;
    return left <= 0;
  });
  return picked ? [picked] : [];
}

/** The chance is per mille. */
const isRolled = (row: GiftBagItem) => reg.tool.getRandom(1001) <= row.chance;
