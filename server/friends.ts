import type { FriendTemp } from '../src/net/records';
import type { Player } from './player';

export function befriend(one: Player, other: Player): void {
  one.friends.push(other.playerId);
  other.friends.push(one.playerId);
}

export function part(one: Player, other: Player): void {
  one.friends = one.friends.filter(id => id !== other.playerId);
  other.friends = other.friends.filter(id => id !== one.playerId);
}

/** How a friend is described, or somebody who is no friend any more. */
export const friendOf = (person: Player, isExist = true): FriendTemp => ({
  playerId: person.playerId,
  playerName: person.playerName,
  sex: person.sex,
  headUrl: person.headUrl,
  titleId: person.identityId,
  titleName: person.titleName,
  isExist,
  zangTime: null,
  unionName: person.unionName,
  city: person.city,
  lastLoginTime: person.lastSeen,
  cohesion: 0,
});
