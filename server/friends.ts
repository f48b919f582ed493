import { HOUR } from '../src/core/CommonTime';
import { wishType } from '../src/core/enums/social';
import type { FriendTemp } from '../src/net/records';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import { badgeOf } from './titles';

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
  forget(one, other.playerId);
  forget(other, one.playerId);
}

/** He waits no more for what the other one wrote, or was about to write. */
export function forget(player: Player, playerId: number): void {
  player.friends = player.friends.filter(id => id !== playerId);
  player.unread = player.unread.filter(id => id !== playerId);
  player.thinking = player.thinking.filter(thought => thought.playerId !== playerId);
}

/** How a friend is described to somebody, or somebody who is no friend any more. */
export const friendOf = (game: GameServer, person: Player, viewer: Player, isExist = true): FriendTemp => ({
  playerId: person.playerId,
  playerName: person.playerName,
  ...badgeOf(person),
  sex: person.sex,
  isExist,
  zangTime: lastLike(person, viewer),
  lastLoginTime: lastSeenOf(game, person),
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
  game.online(reader.playerId)?.push('M_ID_SYNC_FRIEND', { friend: friendOf(game, friend, reader, isExist) });
}

/** Those of his friends who are here read how he is described now. */
export function tellFriends(game: GameServer, person: Player): void {
  for (const { player } of person.friends.flatMap(id => game.online(id) ?? [])) tell(game, player, person);
}

/** Every person of the town is up for sixteen hours and sleeps for eight, each at another time. */
const UP = 16;
const hoursUp = (game: GameServer, playerId: number) => (Math.floor(game.now() / HOUR) + playerId) % 24;

export const isAwake = (game: GameServer, playerId: number): boolean =>
  game.population.isOne(playerId) ? hoursUp(game, playerId) < UP : game.online(playerId) !== undefined;

/** Who sleeps was seen last when he went to bed, although his company goes on growing. */
function lastSeenOf(game: GameServer, { playerId, lastSeen }: Player): number {
  if (!game.population.isOne(playerId) || isAwake(game, playerId)) return lastSeen;
  return (Math.floor(game.now() / HOUR) - (hoursUp(game, playerId) - UP)) * HOUR;
}
