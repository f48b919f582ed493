import { bookGold } from '../earnings';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { demand, refusals } from '../refusals';
import { profileOf } from '../state';
import { calmed } from '../wishes';

const TALENTS_AND_VEHICLES = 2;

/** Visits to the other people of the town. */
const answers: Answers = {
  M_ID_OTHER_PLAYER_INFO: ({ game }, { playerId, type }) => visit(game, playerId, type),
  M_ID_CROSS_OTHER_PLAYER_INFO: ({ game }, { playerId }) => visit(game, playerId),
};

function visit(game: GameServer, playerId: number, type = 1) {
  const person = game.find(playerId);
  demand(person, refusals.noSuchPlayer);
  // The made-up people never sleep.
  if (game.population.get(playerId)) bookGold(person, game.now());
  if (type === TALENTS_AND_VEHICLES) return { talentList: person.talents, vehicleList: person.vehicles };
  // On a copy: whoever is away earns by the heart that he left with.
  const heartNum = calmed({ ...person }, game.now());
  return { playerData: { ...profileOf(person), heartNum }, buildList: person.buildings, romorList: person.wishes };
}

export const town: Feature = {
  answers,
};
