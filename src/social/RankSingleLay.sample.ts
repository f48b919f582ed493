import type { Node } from '../engine';
import { RankSingleLay } from './RankSingleLay';
import { hold, players, race, unions } from './sampleBoards';

const RACE = 401;

export default (node: Node): void => {
  hold('rankList', RACE, players(3.52e8), 5);
  node.get(RankSingleLay)?.setData(race(RACE, 1, [[17, 1, 1]]));
};

/** A tap shows what each member gave. */
export const unionRace = (node: Node): void => {
  hold('rankList', RACE, unions(), 2, '1250000000');
  node.get(RankSingleLay)?.setData(race(RACE, 2, [[52, 1, 1]]));
};
