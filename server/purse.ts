import { ids } from '../assets/tables/ids';
import { INTRODUCTION_FEES } from '../assets/tables/joining';
import { reg } from '../src/core/registry';
import type { Prize } from '../src/data/rows';
import { ATTRIBUTES } from '../src/player/profile';
import { LARGEST } from '../src/player/values';
import { bookGold, tellGoldSpeed } from './earnings';
import { announceLegend } from './news';
import type { Player } from './player';
import { demand, refusals } from './refusals';
import { employs, newTalent, newVehicle, seatFights } from './roster';
import type { Session } from './Session';
import { enrich, tellMember } from './unions';

type Amount = string | number;

/** Fields of the player that are spent and earned. */
type Currency =
  | 'gold'
  | 'diamond'
  | 'finance'
  | 'talentExp'
  | 'consortiumCurrency'
  | 'curScore'
  | 'businessCoin'
  | 'boxIntegral'
  | 'bussinessBossScore'
  | 'contribution';

/** By the goods that stand for them in prices and prizes. */
const CURRENCIES: Record<number, Currency> = {
  [ids.gold]: 'gold',
  [ids.diamonds]: 'diamond',
  [ids.finance]: 'finance',
  [ids.talentExp]: 'talentExp',
  [ids.warCoins]: 'consortiumCurrency',
  [ids.festivalPoints]: 'curScore',
  [ids.trialCoins]: 'bussinessBossScore',
  [ids.tradeCoins]: 'businessCoin',
  [ids.boxPoints]: 'boxIntegral',
  [ids.contribution]: 'contribution',
};

const keyOf = new Map(Object.entries(ATTRIBUTES).map(([key, field]) => [field as string, Number(key)]));

/** Sets fields that the client keeps as attributes, and tells it. */
export function change(session: Session, fields: Partial<Player>): void {
  Object.assign(session.player, fields);
  // The coins of the trials travel with the trials, and what a member has done with his membership.
  const { bussinessBossScore, contribution, ...others } = fields;
  if (bussinessBossScore !== undefined) session.push('M_ID_CONSORTIUM_BOSS_DATA', { bussinessBossScore });
  if (contribution !== undefined) tellMember(session);
  const attrs = Object.entries(others).map(([field, value]) => ({
    key: keyOf.get(field)!,
    value: typeof value === 'boolean' ? String(Number(value)) : String(value),
  }));
  if (attrs.length) session.push('M_ID_ATTRIUTE_ARR', { attrs });
}

export function held(player: Player, typeId: number): Amount {
  const currency = CURRENCIES[typeId];
  return currency ? player[currency] : (player.items.find(item => item.itemType === typeId)?.num ?? 0);
}

/**
 * Takes a price, or refuses and takes nothing. `ret` replaces the code that says what is lacking. Nobody has to pay parts
 * of a coin, or the last one would leave him with less than nothing.
 */
export function pay(session: Session, price: Prize, times: Amount = 1, ret?: number): void {
  const { player, game } = session;
  bookGold(player, game.now());
  const costs = reg.goods.CreatePrize(price, times);
  for (const { typeId, count } of costs) {
    const isEnough = reg.arith.isBigSame(held(player, typeId), count);
    demand(isEnough, ret ?? lacking(typeId), typeId === ids.gold ? tellGoldSpeed : undefined);
  }
  for (const { typeId, count } of costs) add(session, typeId, `-${reg.arith.getNumberRemoveDian(count)}`);
}

function lacking(typeId: number): number {
  if (typeId === ids.gold) return refusals.noGold;
  if (typeId === ids.diamonds) return refusals.noDiamonds;
  return CURRENCIES[typeId] ? refusals.noCurrency : refusals.noItems;
}

export function earn(session: Session, prize: Prize, times: Amount = 1): void {
  bookGold(session.player, session.game.now());
  for (const { typeId, count } of reg.goods.CreatePrize(prize, times)) add(session, typeId, count);
}

function add(session: Session, typeId: number, count: Amount): void {
  const { player } = session;
  const { ITEM_BIG_TYPE_GOOD, ITEM_BIG_TYPE_VEHICLE, ITEM_BIG_TYPE_TALENT } = reg.goods;
  const bigType = reg.goods.bigTypeOf(typeId);
  const currency = CURRENCIES[typeId];
  if (typeId === ids.finance) noteFinance(player, count);
  if (typeId === ids.contribution) player.member.totalContribution += Math.max(0, Number(count));
  if (typeId === ids.unionExp || typeId === ids.unionWealth) enrich(session.game, player, typeId, Number(count));
  else if (currency) {
    const sum = reg.arith.add(player[currency], count);
    change(session, { [currency]: typeof player[currency] === 'number' ? Math.min(Number(sum), LARGEST) : sum });
  } else if (bigType === ITEM_BIG_TYPE_GOOD) addItems(session, typeId, Number(count));
  else if (bigType === ITEM_BIG_TYPE_VEHICLE) addVehicles(session, typeId, Number(count));
  else if (bigType === ITEM_BIG_TYPE_TALENT) addTalent(session, typeId);
}

/** A race counts what the seats bring, also to those who are away. */
export function noteFinance({ deeds }: Player, count: Amount): void {
  deeds.finance = (deeds.finance ?? 0) + Math.max(0, Number(count));
}

/** But not what they had brought before it began. */
export function passOver({ deeds }: Player, early: Amount): void {
  deeds.finance = (deeds.finance ?? 0) - Number(early);
}

function addItems(session: Session, itemType: number, count: number): void {
  const { player } = session;
  let item = player.items.find(other => other.itemType === itemType);
  if (!item) {
    const itemId = Math.max(0, ...player.items.map(other => other.itemId)) + 1;
    item = { itemId, itemType, num: 0, isExist: true };
    player.items.push(item);
  }
  item.num = Math.min(item.num + count, LARGEST);
  item.isExist = item.num > 0;
  player.items = player.items.filter(other => other.isExist);
  session.push('M_ID_SYNC_ITEM_DATA', { items: [item] });
}

function addVehicles(session: Session, typeId: number, count: number): void {
  for (let bought = 0; bought < count; bought++) {
    const vehicle = newVehicle(session.player, typeId);
    session.player.vehicles.push(vehicle);
    session.push('M_ID_SYNC_VEHICLE', vehicle);
  }
}

/** Nobody joins twice: who is there already is worth what the market asks for him. */
function addTalent(session: Session, talentId: number): void {
  const { game, player } = session;
  if (employs(player, talentId)) {
    addItems(session, ids.exchangeCard, INTRODUCTION_FEES[reg.db.TalentDB[talentId]!.quality - 1]!);
    return;
  }
  const talent = { ...newTalent(talentId), richareaFightTimes: seatFights(player, game.now()) };
  player.talents.push(talent);
  session.push('M_ID_SYNC_TALENT_LIST', { list: [talent] });
  announceLegend(game, player, talentId);
  tellGoldSpeed(session);
}
