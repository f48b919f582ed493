import { reg } from '../core/registry';
import type { Node } from '../engine';
import { RankUnionSingleLay } from './RankUnionSingleLay';
import { players, race } from './sampleBoards';

export default (node: Node): void => {
  const list = players(3.5e8).map(({ playerName, headUrl, totalAsset }) => ({
    name: playerName,
    headUrl,
    attri: totalAsset,
  }));
  const answer = (_id: number, _body: object, done?: (reply: object) => void) => done?.({ list });
  Object.assign(reg.net, { sendPbMsg: answer });
  node.get(RankUnionSingleLay)?.setData({ activity: race(401, 2, [[52, 1, 1]]), unionId: 1, unionName: '早市' });
};
