import { reg } from '../../core/registry';
import type { UnionTemp } from '../../net/records';
import { open, opened } from '../common/setups';

declare module '../common/setups' {
  interface SetUps {
    UnionInfoLay: { setData(union: UnionTemp): void };
    UnionJoinRank: { setState(state: number): void };
    unionSingleTalkLay: { showTalk(line: string): void };
    UnionShopLay: { setState(state: number): void };
  }
}

export const createUnionShopLay = (state: number) =>
  open('JIAZ_duihuaLay', 'unionShopLay', 'UnionShopLay', screen => screen.setState(state));

export const createUnionInfoLay = (union: UnionTemp) =>
  open('JIAZ_jiazuxinxiLay', 'unionInfoLay', 'UnionInfoLay', screen => screen.setData(union));

export const createUnionRankLay = (state: number) =>
  open('JIAZ_jiazubangdanLay', 'unionJoinRank', 'UnionJoinRank', screen => screen.setState(state));

export function createUnionSingledTalk(line: string): void {
  reg.userMgr.unionSingleTalkStr = line;
  opened('unionSingletalkLay', 'unionSingleTalkLay')?.showTalk(line);
}
