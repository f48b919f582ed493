/*
 * Lets a player use an item, open a pack or compose goods from a recipe. Use and opening first
 * find the stack through stack, which refuses when too little is held. An effect is then looked up
 * in the uses table by item type, and it runs before the item is paid for. Packs and the surprise
 * item both get their rewards from contents. Besides answering requests, the feature sends the
 * depot on greeting and refreshes the gold speed of absent players whose boost has ended.
 */
import { ids, prize } from '../../assets/tables/ids';
import { wishType } from '../../src/core/enums/social';
import { reg } from '../../src/core/registry';
import type { Goods } from '../../src/data/rows';
import type { itemTemp } from '../../src/net/records';
import { findRow } from '../../src/player/tables';
import { festivalAt } from '../calendar';
import { bookGold, goldSpeed, tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import type { Player } from '../player';
import { count } from '../progress';
import { change, earn, pay } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { wish } from '../wishes';
import { givePoints } from './festival';
import { addTaps } from './invest';

/**
 * As a non-empty string this is truthy, so composing has to compare against it besides testing
 * that a recipe exists.
 */
const NO_RECIPE = '0';

/** What an item does, with its row, how many are used and on whom; the answer is the reward that floats up. */
type Use = (session: Session, item: Goods, count: number, target: number) => string | undefined;

const income: Use = (session, { param1 }, count) => {
  bookGold(session.player, session.game.now());
  const gold = reg.arith.mul(session.player.goldSpeed, param1 * count);
  return grant(session, prize({ gold: reg.arith.getNumberRemoveDian(gold) }));
};

/** Lit at any other time it would be gone before the next ranking begins. */
const festive: Use = (session, { param1 }, count) => {
  demand(festivalAt(session.game.now()), refusals.noFestival);
  givePoints(session, param1 * count);
  // Only for show: givePoints has already credited the points, so this doesn't go through grant.
  return prize({ festivalPoints: param1 * count });
};

/**
 * Keyed by item type. A type without an entry is refused as not usable, even if it has a row in
 * the goods table.
 */
const uses: Record<number, Use | undefined> = {
  [ids.leaflets]: income,
  [ids.purse]: income,
  [ids.moneyBag]: income,
  /** Worth so many investment taps: it keeps pace with the company. */
  [ids.seedCapital]: (session, { param1 }, count) => {
    const { StatusDB, InvestTeamLvDb } = reg.db;
    const { addTalentExp } = InvestTeamLvDb[StatusDB[session.player.identityId]!.investmentId]!;
    return grant(session, prize({ talentExp: addTalentExp * param1 * count }));
  },
  // Without an open company addTaps refuses, and the card stays with the player.
  [ids.investCard]: (session, { param1 }, count) => {
    addTaps(session, param1 * count);
    return undefined;
  },
  [ids.surprise]: (session, { goodsId }, count) => grant(session, contents(goodsId, count)),

  [ids.sparkler]: festive,
  [ids.lantern]: festive,
  [ids.rocket]: festive,
  [ids.fireworks]: festive,

  [ids.earningsCard]: (session, { param1, param2 }, count) => {
    const { player, game } = session;
    bookGold(player, game.now());
    // A running boost is lengthened, an expired one starts from now. With now 5000, param2 300 and
    // two cards, an end of 5600 becomes 6200, and an end of 4000 becomes 5600. The value is set
    // and not added up, so more cards last longer but don't boost more.
    const begin = Math.max(player.goldSpeedAddEndTime, game.now());
    change(session, { goldSpeedAddValue: 1000 + param1, goldSpeedAddEndTime: begin + param2 * count });
    tellGoldSpeed(session);
    return undefined;
  },

  [ids.rumourCard]: (session, _row, _count, hostId) => {
    wish(session, hostId, wishType.RUMOUR);
    return undefined;
  },

  [ids.likeCard]: (session, { param1 }, count) => {
    change(session, { likeTimes: session.player.likeTimes + param1 * count });
    return undefined;
  },
};

const answers: Answers = {
  M_ID_USE_ITEM(session, { itemId, itemNum, param1 }) {
    const { itemType } = stack(session.player, itemId, itemNum);
    const row = reg.db.GoodsDB[itemType];
    const use = uses[itemType];
    // A useMax of zero or none means no limit on how many are used at once.
    demand(row && use && (!row.useMax || itemNum <= row.useMax), refusals.notUsable);
    // Before paying, so that a refusal inside the effect costs no item. The request's param1 is
    // the target here, unlike the row's param1 that the effects read.
    const reward = use(session, row, itemNum, param1);
    pay(session, `${itemType}=${itemNum}`);
    count(session, 'itemsUsed', itemNum, itemType);
    return { itemType, itemNum, reward };
  },

  M_ID_OPEN_ITEM_GIFT(session, { itemId, itemNum }) {
    const { itemType } = stack(session.player, itemId, itemNum);
    demand(isPack(itemType), refusals.notUsable);
    pay(session, `${itemType}=${itemNum}`);
    return { gift: grant(session, contents(itemType, itemNum)) };
  },

  M_ID_ITEM_COMPOSE(session, { goodId, count: wanted }) {
    const recipe = reg.db.GoodsDB[goodId]?.composeConsume;
    const made = wanted ?? 1;
    demand(recipe && recipe !== NO_RECIPE && made > 0, refusals.notUsable);
    pay(session, recipe, made);
    earn(session, `${goodId}=${made}`);
    return {};
  },
};

export const isPack = (giftId = 0): boolean =>
  Boolean(findRow(reg.db.GoodsBoxDB, { giftId }) ?? findRow(reg.db.GiftBagItemDB, { giftId }));

/** What comes out of a pack. */
export function contents(giftId: number, packs: number): string {
  const { db, goods } = reg;
  // Fixed contents are multiplied by the packs: a row with num 3 gives 6 for two packs.
  const fixed = db.getDbListBySearch(db.GoodsBoxDB, { giftId }).map(row => `${row.itemId}=${row.num * packs}`);
  const drawn = goods.getGiftsContentByGiftId(giftId, packs)?.map(prize => `${prize.typeId}=${prize.count}`) ?? [];
  return goods.getSameTypeByReward([...fixed, ...drawn].join(';')) ?? '';
}

export function grant(session: Session, reward: string): string {
  earn(session, reward);
  return reward;
}

function stack(player: Player, itemId: number, count: number): itemTemp & { itemType: number } {
  const item = player.items.find(other => other.itemId === itemId);
  // A count of zero or less would pass the comparison with item.num, so it is ruled out
  // separately.
  demand(item && count > 0 && item.num >= count, refusals.noItems);
  return item;
}

export const items: Feature = {
  answers,
  greet(session) {
    session.push('M_ID_DEPOT_DATA', { items: session.player.items });
  },
  /** Whoever is away when his doubling card ends doesn't stand doubled on the boards until he comes back. */
  pulse(game, since) {
    const now = game.now();
    for (const { goldSpeedAddEndTime: end, playerId } of game.players.all) {
      // Picks ends after since and up to now: between 100 and 110, an end at 110 counts and one at
      // 100 doesn't.
      if (since >= end || end > now || game.online(playerId)) continue;
      const player = game.players.get(playerId)!;
      player.goldSpeed = goldSpeed(player, now);
    }
  },
};
