import { prize } from '../../assets/tables/ids';
import { eventType } from '../../src/core/enums/town';
import { reg } from '../../src/core/registry';
import type { EventListTemp } from '../../src/net/records';
import type { Answers, Feature } from '../feature';
import { anyOf } from '../people/whims';
import type { Player } from '../player';
import { count } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import { formulas } from '../world';

declare module '../player' {
  interface Player {
    /** What happens in his streets. */
    events: EventListTemp;
  }
}

/** How many may still come today, from when on, and the seconds between two. */
const SHOP = { left: 'curDayRemainAddBuildCnt', next: 'nextAddBuildEventTs', pause: 600 } as const;
const VISITOR = { left: 'curDayRemainAddPersonCnt', next: 'nextAddPersonEventTs', pause: 180 } as const;
/** So often a day something happens in the shops, and so many visitors come. */
const [INCIDENTS, VISITORS] = [12, 30];

/** What happens in the streets. The client asks for more when it is time. */
const answers: Answers = {
  M_ID_RANDOM_ALL_EVENTS: ({ player }) => ({ eventList: player.events }),

  M_ID_RANDOM_ADD_EVENTS({ player, game }, { type }) {
    const { events } = player;
    const isShop = type === eventType.SHOP;
    const { left, next, pause } = isShop ? SHOP : VISITOR;
    demand(game.now() >= events[next], refusals.tooFast);
    events[next] = game.now() + pause;
    const id = events[left] > 0 && draw(player, isShop);
    if (id) {
      events.eventList.push(id);
      events[left]--;
    }
    return { event: events };
  },

  /** The answer to what happened in a shop, or 0 for what a visitor brings. */
  M_ID_RANDOM_GET_REWARD(session, { id, param }) {
    const { events } = session.player;
    const row = reg.db.RandomEvent[id];
    demand(row && events.eventList.includes(id), refusals.alreadyTaken);
    if (row.type === eventType.SHOP) {
      const factor = Number(row.K.split(',')[(param ?? 0) - 1]);
      demand(factor >= 0, refusals.notNow);
      const gold = reg.arith.mul(formulas(session.player).getSingleBuildGoldSpeed(row.attachId), factor);
      earn(session, prize({ gold: reg.arith.getNumberRemoveDian(gold) }));
    } else earn(session, row.K);
    events.eventList = events.eventList.filter(other => other !== id);
    count(session, 'events');
    return { event: events };
  },
};

/** In a shop that the player has, or at a spot where nobody waits yet. */
function draw({ buildings, events }: Player, isShop: boolean): number | undefined {
  const { RandomEvent } = reg.db;
  const placeOf = (id: number) => RandomEvent[id]?.attachId;
  const taken = new Set(events.eventList.map(placeOf));
  const possible = Object.keys(RandomEvent)
    .map(Number)
    .filter(id => (RandomEvent[id]?.type === eventType.SHOP) === isShop && !taken.has(placeOf(id)))
    .filter(id => !isShop || buildings.some(({ buildingId }) => buildingId === placeOf(id)));
  return anyOf(possible);
}

export const events: Feature = {
  answers,
  begin: now => ({
    events: {
      eventList: [],
      nextAddBuildEventTs: now,
      curDayRemainAddBuildCnt: 0,
      nextAddPersonEventTs: now,
      curDayRemainAddPersonCnt: 0,
    },
  }),
  dawn({ events }) {
    events.curDayRemainAddBuildCnt = INCIDENTS;
    events.curDayRemainAddPersonCnt = VISITORS;
  },
  /** More may happen again. */
  tellDay(session) {
    session.push('M_ID_RANDOM_SYNC_EVENT', { event: session.player.events });
  },
};
