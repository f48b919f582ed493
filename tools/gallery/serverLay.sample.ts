import type { Node } from '../../src/engine';
import { ServerListLay } from '../../src/login/ServerListLay';

const NAMES = ['金湾新城', '铜雀街', '东篱市集', '晨曦码头', '老城南', '云顶', '半山'];

export default (node: Node): void => {
  const servers = Array.from({ length: 34 }, (_, i) => ({
    serverId: 34 - i,
    name: `${34 - i}区 ${NAMES[i % NAMES.length]}`,
    state: i % 5 === 3 ? 1 : 0,
    url: '',
  }));
  node.get(ServerListLay)?.setData(servers, 30, [34, 30]);
};
