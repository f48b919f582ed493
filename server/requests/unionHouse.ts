import { prize } from '../../assets/tables/ids';
import { HOUR } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { UnionBuildingTemp } from '../../src/net/records';
import { findRow } from '../../src/player/tables';
import { hasBuilt, unionLevel } from '../../src/player/union';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { lot } from '../people/whims';
import type { Player } from '../player';
import { count } from '../progress';
import { earn, pay } from '../purse';
import { demand, refusals } from '../refusals';
import { credit, news, report, tellMember, tellUnion, type Union, unionOf } from '../unions';
import { ledBy, ownUnion } from './union';

/** What the members build: something small each day, and four houses for ever. */

/** What each donation adds to a house. */
const DONATION = 100;
/** Seconds of the day by which all made-up members have begun. */
const LATEST = 21 * HOUR;

const answers: Answers = {
  M_ID_UNION_CONSTRUCTION(session, { constructionId }) {
    const { game, player } = session;
    const union = ownUnion(session);
    const option = reg.db.UnionConstruction[constructionId];
    demand(option, refusals.notNow);
    demand(!hasBuilt(player.member, game.now()), refusals.builtToday);
    pay(session, option.Cost);
    noteConstruction(game, union, player, constructionId);
    earn(session, option.Reward);
    count(session, 'unionBuilds');
    session.afterwards(() => tellUnion(game, union));
    return {};
  },

  /** The client shows the next price with the answer, so it must know the count by then. */
  M_ID_UNION_BUILDING(session, { buildingId }) {
    const { game, player } = session;
    const union = ownUnion(session);
    const building = find(union, buildingId);
    const cost = reg.db.unionBuildCosts[player.member.buildingTimes];
    demand(cost !== undefined, refusals.builtToday);
    pay(session, prize({ gold: cost }));
    player.member.totalBuildingMoney = reg.arith.add(player.member.totalBuildingMoney, cost);
    donate(game, union, player, building);
    earn(session, rowOf(building).Reward);
    count(session, 'unionBuilds');
    tellUnion(game, union);
    return { building };
  },

  M_ID_UNION_BUILDING_UPDATE(session, { buildingId }) {
    const union = ledBy(session);
    const building = find(union, buildingId);
    const { Experience, needUnionLv } = rowOf(building);
    demand(Experience, refusals.topLevel);
    demand(unionLevel(union.experience).Lv >= needUnionLv, refusals.unionTooSmall);
    demand(building.exp >= Experience, refusals.notDone);
    raise(session.game, union, building);
    return { building };
  },

  M_ID_GET_UNION_NOTICE: ({ game, player }) => ({ list: unionOf(game, player)?.news ?? [] }),
};

function find({ buildings }: Union, id: number): UnionBuildingTemp {
  const building = buildings.find(({ buildingId }) => buildingId === id);
  demand(building, refusals.notNow);
  return building;
}

const rowOf = ({ buildingId, lv }: UnionBuildingTemp) => findRow(reg.db.UnionBuilding, { ID: buildingId, Lv: lv })!;

function noteConstruction(game: GameServer, union: Union, person: Player, constructID: number): void {
  Object.assign(person.member, { constructID, lastBuildingTime: game.now() });
  report(game, union, news.BUILT, person.playerName, reg.db.UnionConstruction[constructID]!.Name);
}

function donate(game: GameServer, union: Union, person: Player, building: UnionBuildingTemp): void {
  building.exp += DONATION;
  person.member.buildingTimes++;
  report(game, union, news.DONATED, person.playerName, rowOf(building).Name);
}

function raise(game: GameServer, union: Union, building: UnionBuildingTemp): void {
  building.lv++;
  report(game, union, news.BUILDING_LEVEL, rowOf(building).Name, building.lv);
  tellUnion(game, union);
}

/** Each day a made-up member has another hour for it: all would have built within minutes of midnight. */
function hasTime({ playerId }: Player, now: number): boolean {
  const midnight = reg.time.getCurZeroTime(now);
  return now >= midnight + LATEST * lot(playerId, midnight);
}

/** A made-up member does one thing at a time, and the richer ones give more. */
function help(game: GameServer, person: Player): void {
  const union = unionOf(game, person);
  if (!union) return;
  const { buildings } = union;
  const full = buildings.find(building => {
    const { Experience, needUnionLv } = rowOf(building);
    return Experience && building.exp >= Experience && unionLevel(union.experience).Lv >= needUnionLv;
  });
  if (full && person.playerId === union.ownerId) raise(game, union, full);
  else if (!hasTime(person, game.now())) return;
  else if (!hasBuilt(person.member, game.now())) {
    const option = 1 + Math.min(3, Math.floor(person.buildings.length / 8));
    noteConstruction(game, union, person, option);
    credit(game, person, reg.db.UnionConstruction[option]!.Reward);
    tellUnion(game, union);
  } else if (!person.member.buildingTimes) {
    // What is full waits until the union has grown.
    const wanting = buildings.filter(building => building.exp < rowOf(building).Experience);
    const building = wanting[person.playerId % wanting.length];
    if (!building) return;
    donate(game, union, person, building);
    credit(game, person, rowOf(building).Reward);
    tellUnion(game, union);
  }
}

export const unionHouse: Feature = {
  answers,
  act: help,
  dawn: player => {
    player.member.buildingTimes = 0;
  },
  /** An open treasure house counts anew. Whoever has no union hears when he left his last one. */
  tellDay: tellMember,
};
