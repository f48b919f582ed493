import { HOUR } from '../src/core/CommonTime';
import { wishType } from '../src/core/enums/social';
import type { FriendTemp } from '../src/net/records';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import { titlePlace } from './titles';

declare module './player' {
  interface Player {
    /** How close his friends are, by their ids. */
    cohesion: Record<number, number>;
  }
}

export function befriend(one: Player, other: Player): void {
  one.friends.push(other.playerId);
  other.friends.push(one.playerId);
}

export function part(one: Player, other: Player): void {
  one.friends = one.friends.filter(id => id !== other.playerId);
  other.friends = other.friends.filter(id => id !== one.playerId);
}

/** How a friend is described to somebody, or somebody who is no friend any more. */
export const friendOf = (person: Player, viewer: Player, isExist = true): FriendTemp => ({
  playerId: person.playerId,
  playerName: person.playerName,
  sex: person.sex,
  headUrl: person.headUrl,
  titleId: person.identityId,
  titleName: titlePlace(person),
  isExist,
  zangTime: lastLike(person, viewer),
  unionName: person.unionName,
  city: person.city,
  lastLoginTime: person.lastSeen,
  cohesion: viewer.cohesion[person.playerId] ?? 0,
});

const lastLike = ({ wishes }: Player, { playerId }: Player) =>
  wishes.find(({ userid, operType }) => userid === playerId && operType === wishType.LIKE)?.lastupdatetime ?? null;

/** Tells both, if they are there, that they are friends or that they are none any more. */
export function tellBoth(game: GameServer, one: Player, other: Player, isExist = true): void {
  tell(game, one, other, isExist);
  tell(game, other, one, isExist);
}

export function tell(game: GameServer, reader: Player, friend: Player, isExist = true): void {
  game.online(reader.playerId)?.push('M_ID_SYNC_FRIEND', { friend: friendOf(friend, reader, isExist) });
}

/** Every person of the town sleeps eight hours, each at another time. */
export const isAwake = (game: GameServer, playerId: number): boolean =>
  game.population.isOne(playerId)
    ? (Math.floor(game.now() / HOUR) + playerId) % 24 < 16
    : game.online(playerId) !== undefined;
