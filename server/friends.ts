import type { FriendTemp } from '../src/net/records';
import type { Player } from './player';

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
