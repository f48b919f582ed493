import { unionRankType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { belong } from './sampleUnion';
import { UnionJoinRank } from './UnionJoinRank';

const UNIONS = [
  ['晨曦', 300_000, 44, '沈大掌柜', 8.6e10],
  ['远航', 160_000, 40, '江百川', 5.4e10],
  ['一起发财', 95_000, 28, '苏半夏', 8.6e9],
  ['铜雀', 80_000, 34, '周慕言', 7.3e9],
  ['夜猫子', 30_000, 30, '顾知行', 4.1e9],
  ['老街坊', 15_000, 18, '温以宁', 2e9],
  ['早起', 6000, 9, '程野', 6.3e8],
] as const;

const show = (node: Node, state: number, rank: number) => {
  node.get(UnionJoinRank)?.setState(state);
  const unions = UNIONS.map(([unionName, exp, currentPeopleCount, masterName, speed], index) => ({
    unionId: index + 1,
    unionName,
    masterName,
    totalEarnMoney: String(speed),
    currentPeopleCount,
    exp,
  }));
  setTimeout(() => node.get(UnionJoinRank)?.show(unions, rank));
};

export default (node: Node): void => {
  reg.userMgr.union = null;
  show(node, unionRankType.JOIN, -1);
};

export const info = (node: Node): void => {
  belong();
  show(node, unionRankType.INFO, 3);
};
