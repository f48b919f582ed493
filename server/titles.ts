import { reg } from '../src/core/registry';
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

/** Somebody in a class or a forum, as the others there see him. */
export const portraitOf = (person: Player) => ({
  name: person.playerName,
  fig: person.headUrl,
  titleId: person.identityId,
  titleName: titlePlace(person),
});
