import { reg } from '../src/core/registry';
import type { GameServer } from './GameServer';
import type { Player } from './player';

/** The place that goes with somebody's identity: his town for the lower ones, then his province, his country, his continent. */
export function titlePlace({ identityId, city, provincial, country, zhou }: Player): string {
  const { placeType = 1 } = reg.db.StatusDB[identityId] ?? {};
  return [city, provincial, country, zhou][placeType - 1] ?? '';
}

/** What lists and news show beside somebody's name. */
export const badgeOf = (person: Player) => ({
  headUrl: person.headUrl,
  titleId: person.identityId,
  titleName: titlePlace(person),
  unionName: person.unionName,
  city: person.city,
});

/** The same with his name, as wishes and the paper of the business war tell of him. */
export const signatureOf = (person: Player) => ({
  userid: person.playerId,
  nickname: person.playerName,
  ...badgeOf(person),
});

/** What tells of somebody's deed, with who he is by now: he goes on rising, and whoever reads it may go to him. */
export function updated<Deed>(game: GameServer, deed: Deed, playerId: number, now: (person: Player) => Partial<Deed>) {
  const person = game.look(playerId);
  return person ? { ...deed, ...now(person) } : deed;
}

/** Somebody in a class or a forum, as the others there see him. */
export const portraitOf = (person: Player) => ({
  name: person.playerName,
  fig: person.headUrl,
  titleId: person.identityId,
  titleName: titlePlace(person),
});
