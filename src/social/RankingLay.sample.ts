import { rankCrossType, rankType } from '../core/enums/social';
import type { Node } from '../engine';
import { RankingLay } from './RankingLay';
import { hold, players, unions } from './sampleBoards';

const { GOLD_SPEED, UNION, TALENT_ATTRI, INVEST_DAY, FAME_HALL } = rankType;
const { BASE, CROSS } = rankCrossType;

export default (node: Node): void => {
  hold('rankList', GOLD_SPEED, players(3.52e8));
  hold('rankList', TALENT_ATTRI, players(4e5));
  node.get(RankingLay)?.setState(GOLD_SPEED, BASE);
};

export const towns = (node: Node): void => {
  hold('crossRankList', GOLD_SPEED, players(8.8e9), 230);
  node.get(RankingLay)?.setState(GOLD_SPEED, CROSS);
};

export const allUnions = (node: Node): void => {
  hold('crossRankList', UNION, unions());
  node.get(RankingLay)?.setState(UNION, CROSS);
};

export const investors = (node: Node): void => {
  hold('rankList', INVEST_DAY, players(180).slice(0, 2), -1, '12');
  node.get(RankingLay)?.setState(INVEST_DAY, BASE);
};

export const popular = (node: Node): void => {
  hold('rankList', FAME_HALL, players(2864));
  node.get(RankingLay)?.setState(FAME_HALL, BASE);
};
