import { rankType } from '../../src/core/enums/social';
import { bookGold } from '../earnings';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import type { Player } from '../player';
import { demand, refusals } from '../refusals';
import { part } from '../state';
import { formulas } from '../world';

const PEOPLE_ON_BOARD = 50;
const UNRANKED = -1;
const TALENTS_AND_VEHICLES = 2;

/** The other people of the town: visits and boards. */
const answers: Answers = {
  M_ID_OTHER_PLAYER_INFO: ({ game }, { playerId, type }) => visit(game, playerId, type),
  M_ID_CROSS_OTHER_PLAYER_INFO: ({ game }, { playerId }) => visit(game, playerId),

  M_ID_PLAYER_RANK({ game, player }, { type }) {
    const value = values[type] ?? byGoldSpeed;
    const board = game.people.map(person => ({ person, value: value(person) }));
    board.sort((a, b) => Number(b.value) - Number(a.value));
    const rankList = board.slice(0, PEOPLE_ON_BOARD).map(({ person, value }) => ({
      playerId: person.playerId,
      playerName: person.playerName,
      headUrl: person.headUrl,
      titleId: person.identityId,
      unionName: person.unionName,
      city: person.city,
      totalAsset: value,
    }));
    const place = board.findIndex(({ person }) => person === player);
    return { type, worldRanks: { rankList }, myRank: place < 0 ? UNRANKED : place + 1, value: value(player) };
  },
};

type Value = (player: Player) => string;

const byGoldSpeed: Value = player => player.goldSpeed;

/** What a board compares, where it is not the gold speed. */
const values: Record<number, Value> = {
  [rankType.TALENT_ATTRI]: player => String(formulas(player).getAllTalentAllAttriValue()),
  [rankType.INVESTMENT_COOPERATION_GOLD_SPEED]: player => player.totalCooperationGoldSpeed,
  [rankType.VEHICLE_LOOSE_MONEY]: player => player.looseMoneyReward,
};

function visit(game: GameServer, playerId: number, type = 1) {
  const person = game.find(playerId);
  demand(person, refusals.noSuchPlayer);
  // The made-up people never sleep.
  if (game.population.get(playerId)) bookGold(person, game.now());
  if (type === TALENTS_AND_VEHICLES) return { talentList: person.talents, vehicleList: person.vehicles };
  const playerData = { ...part(person, 'M_ID_PLAYER_DATA'), titleId1: person.identityId };
  return { playerData, buildList: person.buildings, romorList: person.wishes };
}

export const town: Feature = {
  answers,
};
