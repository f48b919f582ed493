import { prize } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import { hasParadedToday, mayParade, PARADE_TIME } from '../../src/player/parades';
import { sum } from '../../src/player/values';
import { rankByIncome } from '../boards';
import { takenAt } from '../day';
import { draw, odds } from '../draws';
import type { Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { announce, townNews } from '../news';
import { between, happens } from '../people/whims';
import type { Player } from '../player';
import { change, earn } from '../purse';
import { demand, refusals } from '../refusals';
import { titlePlace } from '../titles';
import { formulas } from '../world';

declare module '../commons' {
  interface Commons {
    parades: { last: number; underWay: Parade[] };
  }
}

interface Parade {
  id: number;
  owner: number;
  end: number;
  /** Who has had his red packet. */
  viewers: number[];
  /** Diamonds in all of them. */
  scattered: number;
}

/** The most vehicles that come along, the best first. */
const MOST = 36;
/** Of the made-up people, so many at most stand at the road. */
const CROWD = 60;
/** A made-up owner of a fleet has a turn every few minutes, and sends it out at one in so many. */
const RESERVE = 100;

function mayStart(game: GameServer, person: Player): boolean {
  if (hasParadedToday(person, game.now())) return false;
  return mayParade(formulas(person), rankByIncome(game, person));
}

/** Everybody who is online sees it. */
export function startParade(game: GameServer, owner: Player): void {
  const { parades } = game.commons;
  const starOf = (typeId: number) => reg.db.VehicleDB[typeId]!.star;
  const { playerId, playerName, headUrl, identityId } = owner;
  const id = ++parades.last;
  parades.underWay.push({ id, owner: playerId, end: game.now() + PARADE_TIME, viewers: [], scattered: 0 });
  owner.looseMoneyTime = takenAt(game.now());
  announce(game, owner, townNews.PARADE);
  game.broadcast('M_ID_SYNC_LOOSE_MONEY', {
    vehicleListId: id,
    playerId,
    playerName,
    headUrl,
    titleId: identityId,
    titleName: titlePlace(owner),
    list: owner.vehicles.toSorted((a, b) => starOf(b.typeId) - starOf(a.typeId)).slice(0, MOST),
  });
}

/** The vehicles are home: their owner hears who has looked, and what they scattered. */
function end(game: GameServer, { owner: ownerId, viewers, scattered }: Parade): void {
  const owner = game.find(ownerId);
  if (!owner) return;
  const crowd = Array.from({ length: Math.ceil(CROWD * between(0.5, 1)) }, () => draw(odds.redPacket));
  const diamonds = scattered + sum(crowd);
  const looseMoneyReward = reg.arith.add(owner.looseMoneyReward, diamonds);
  const session = game.online(ownerId);
  if (!session) {
    owner.looseMoneyReward = looseMoneyReward;
    return;
  }
  change(session, { looseMoneyReward });
  session.push('M_ID_NOTICE_VEHICLE_COME', {
    playerNum: viewers.length + crowd.length,
    reward: prize({ diamonds }),
  });
}

export const parade: Feature = {
  found: () => ({ parades: { last: 0, underWay: [] } }),

  answers: {
    M_ID_LOOSE_MONEY(session) {
      const { game, player } = session;
      demand(mayStart(game, player), refusals.notNow);
      // At once: the next request may come before the vehicles are on their way.
      player.looseMoneyTime = takenAt(game.now());
      session.afterwards(() => startParade(game, player));
      return { looseMoneyTime: player.looseMoneyTime };
    },

    /** One red packet for each who has watched to the end; some are empty. Who was busy for too long finds none. */
    M_ID_GET_LOOSE_MONEY_REWARD(session, { vehicleListId }) {
      const { game, player } = session;
      const watched = game.commons.parades.underWay.find(({ id }) => id === vehicleListId);
      if (!watched) return { reward: '' };
      demand(watched.owner !== player.playerId, refusals.notNow);
      demand(!watched.viewers.includes(player.playerId), refusals.alreadyTaken);
      const diamonds = draw(odds.redPacket);
      watched.viewers.push(player.playerId);
      watched.scattered += diamonds;
      if (!diamonds) return { reward: '' };
      const reward = prize({ diamonds });
      earn(session, reward);
      return { reward };
    },
  },

  pulse(game) {
    const { parades } = game.commons;
    const over = parades.underWay.filter(({ end: time }) => time <= game.now());
    if (!over.length) return;
    parades.underWay = parades.underWay.filter(parade => !over.includes(parade));
    for (const parade of over) end(game, parade);
  },

  act(game, person) {
    if (happens(1 / RESERVE) && mayStart(game, person)) startParade(game, person);
  },
};
