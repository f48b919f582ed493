import type { Node } from '../engine';
import { RankRewardShow } from './RankRewardShow';
import { hold, players, race, unions } from './sampleBoards';

const RACE = 401;

export default (node: Node): void => {
  hold('rankList', RACE, players(3.52e8), 5);
  const places = [1, 2, 3, 10, 50, -1].map((last): [number, number, number] => [17, 0, last]);
  node.get(RankRewardShow)?.setData(race(RACE, 1, places));
};

export const unionRace = (node: Node): void => {
  hold('rankList', RACE, unions(), 2, '1250000000');
  const places = [1, 2, 10].flatMap((last): [number, number, number][] => {
    const first = last === 10 ? 3 : last;
    return [
      [52, first, last],
      [40, first, last],
    ];
  });
  node.get(RankRewardShow)?.setData(race(RACE, 2, places));
};
