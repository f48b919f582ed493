import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import type { Goods, Mall } from '../data/rows';
import { offerOf, UNION_SHOPS } from '../player/prices';
import { num } from '../player/values';

/** A way to goods that the player lacks. */
export interface Way {
  kind: 'use' | 'buy' | 'go';
  desc: string;
  /** 0 is a line to read. */
  gotoId: number;
  param?: string;
  /** What is used or bought. */
  goodStatic?: Goods;
  mallStatic?: Mall;
}

const { USE_ITEM, ITEM_BUY, MALL_GOOD_BUY, MISSION, UNION_SHOP } = systemGoToId;
const KINDS: Record<number, Way['kind']> = { [USE_ITEM]: 'use', [ITEM_BUY]: 'buy', [MALL_GOOD_BUY]: 'buy' };
/** Not to be named on one shop's review edition. */
const PRIVILEGES = '特权卡';

/** Some missions bring a vehicle, when they are cleared and never again. After the last one there is nothing to win. */
function hasBrought(goodsId: number): boolean {
  const missions = Object.values(reg.db.MissionDB);
  const cleared = missions.filter(mission => reg.userMgr.isMissionPassed(mission));
  return (
    cleared.length === missions.length ||
    cleared.some(({ unlockbuilding }) => Number.parseInt(unlockbuilding, 10) === goodsId)
  );
}

/** A union sells more as it grows. */
function isSoldByUnion(goodsId: number): boolean {
  const { union } = reg.userMgr;
  const offers = Object.values(reg.db.MallDB).filter(({ shoptype }) => UNION_SHOPS.includes(shoptype));
  return union !== null && offers.some(offer => offer.goodsId === goodsId && offer.unionLv <= union.lv);
}

function parse(entry: string, goodsId: number): Way | null {
  const { GoodsDB, MallDB } = reg.db;
  const [desc = '', id, param] = entry.split('=');
  const gotoId = Number.parseInt(id ?? '', 10) || 0;
  const kind = KINDS[gotoId] ?? 'go';
  const way: Way = { kind, desc, gotoId, param };
  if (gotoId === MISSION && hasBrought(goodsId)) return null;
  if (gotoId === UNION_SHOP && !isSoldByUnion(goodsId)) return null;
  if (kind === 'go') return reg.fun.isWayOpen(gotoId) ? way : null;
  if (kind === 'use') {
    const isHeld = num(reg.userMgr.getItemNumByType(Number(param))) > 0;
    return isHeld ? { ...way, goodStatic: GoodsDB[Number(param)] } : null;
  }
  const offer = gotoId === ITEM_BUY ? offerOf(reg.userMgr, goodsId) : MallDB[Number(param)];
  return offer ? { ...way, mallStatic: offer, goodStatic: GoodsDB[offer.goodsId] } : null;
}

/** What is left of a festival's goods lights nothing until the next one, and the mansion gives no more. */
const NEXT_FESTIVAL: Way = { kind: 'go', desc: '等下次节日再攒', gotoId: 0 };

/** First what the player can use, then where he can go. What he has in his bag is not sold to him. */
export function waysTo(goodsId: number): Way[] {
  if (goodsId === reg.goods.PRIZE_FESTIVAL_SCORE && !reg.userMgr.isFestivalOn()) return [NEXT_FESTIVAL];
  const { getWay = '0' } = reg.db.GoodsDB[goodsId] ?? {};
  const entries = getWay === '0' ? [] : getWay.split(';').filter(Boolean);
  const ways = entries
    .filter(entry => !reg.config.isIosTiSheng || !entry.includes(PRIVILEGES))
    .map(entry => parse(entry, goodsId))
    .filter(way => way !== null);
  const of = (kind: Way['kind']) => ways.filter(way => way.kind === kind);
  const uses = of('use');
  return uses.length ? [...uses, ...of('go')] : [...of('go'), ...of('buy')];
}
