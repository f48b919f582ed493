import { DAY } from '../src/core/CommonTime';
import { unionPositionType } from '../src/core/enums/rivals';
import { reg } from '../src/core/registry';
import { forget } from './friends';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import { forgetTalks } from './talks';
import { freeUnionId, membersByUnion, newUnion } from './unions';

const { MASTER, CUSTOM } = unionPositionType;

/**
 * Whom a damaged world has lost, or knows only as he was earlier, holds nobody up: his friends would wait for him for
 * good, and whoever begins anew is given his number. `latest` is when anybody was seen last.
 */
export function partFromLost(game: GameServer, latest: number): void {
  const { players, population, commons, store } = game;
  const known = new Map(players.all.map(player => [player.playerId, player]));
  const isLost = (id: number) => !known.has(id) && !population.isOne(id);
  for (const player of players.all) {
    if (player.war.match && isLost(player.war.match.rival)) player.war.match = null;
    // Two of whom only one calls the other a friend could never become friends again.
    const isFriend = (id: number) => (known.get(id) ?? population.look(id))?.friends.includes(player.playerId);
    for (const id of player.friends.filter(id => !isFriend(id))) {
      // The town's own come back, but would never think of him again.
      if (population.isOne(id)) population.get(id)!.friends.push(player.playerId);
      else forget(player, id);
    }
  }
  // Known as of last week, the business war would end once more, in the midst of this one, with all that was won in it. A
  // town that is started further east may have leapt over Monday's midnight, and its work isn't done yet.
  const week = reg.time.getCurWeekFirstDataZeroTime(latest - DAY);
  if (commons.warWeek) commons.warWeek = Math.max(commons.warWeek, week);
  // With the score of a former week he would lead the business war all through this one.
  for (const player of players.all) {
    if (player.lastSeen >= commons.warWeek) continue;
    player.war.score = 0;
    player.hasWarred = false;
  }
  for (const [id, { userId }] of Object.entries(commons.seats)) {
    if (isLost(userId)) delete commons.seats[Number(id)];
  }
  for (const [kind, champions] of Object.entries(commons.halls)) {
    commons.halls[Number(kind)] = champions.filter(({ playerId }) => !isLost(playerId));
  }
  for (const union of Object.values(commons.finals).flatMap(({ unions }) => unions)) {
    // What it has won under him is still theirs.
    if (isLost(union.master)) union.master = union.members.find(id => !isLost(id)) ?? 0;
  }
  forgetTalks(store, isLost);
  gatherMembers(game);
  const membersOf = membersByUnion(game);
  for (const union of Object.values(commons.unions)) {
    // Let in by a request of then, somebody would lose the union that he has found since.
    union.requests = union.requests.filter(({ playerId }) => !game.look(playerId)?.unionName);
    const members = membersOf(union);
    const masters = members.filter(({ member }) => member.position === MASTER);
    const isOwner = ({ playerId }: Player) => playerId === union.ownerId;
    // Back in it under his old number, whoever was lost would pass for its master and hold no post.
    const master = masters.find(isOwner) ?? masters[0] ?? members.find(isOwner);
    union.ownerId = master?.playerId ?? 0;
    // Since the lead has changed hands, both may pass for its master, or nobody.
    for (const other of masters) if (other !== master) game.find(other.playerId)!.member.position = CUSTOM;
    if (master && !masters.includes(master)) game.find(master.playerId)!.member.position = MASTER;
  }
}

/**
 * Who belonged to a union still says so himself. A lost one is founded again where its master is known, or where all of them
 * are lost. Where it had another name earlier, those who are known as they were then, or all of them where it is, would
 * belong to none.
 */
function gatherMembers(game: GameServer): void {
  const { players, population } = game;
  const { unions } = game.commons;
  const named = new Map(Object.values(unions).map(union => [union.unionName, union]));
  const ownOf = ({ member, unionName }: Player) => unions[member.unionId] ?? named.get(unionName);
  // All stand in one record, and none has a leader where it was lost.
  const areLost = !Object.values(unions).some(({ ownerId }) => ownerId);
  for (const player of players.all) {
    const { member, unionName } = player;
    if (!unionName || ownOf(player) || !(areLost || member.position === MASTER)) continue;
    const unionId = member.unionId || freeUnionId(game);
    unions[unionId] = newUnion(unionId, unionName);
    named.set(unionName, unions[unionId]);
  }
  for (const person of [...players.all, ...population.known]) {
    const union = ownOf(person);
    if (!union) continue;
    person.unionName = union.unionName;
    person.member.unionId = union.unionId;
  }
}
