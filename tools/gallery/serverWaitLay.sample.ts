import { reg } from '../../src/core/registry';
import type { Node } from '../../src/engine';
import { ServerWaitLay } from '../../src/login/ServerWaitLay';

/** Nobody lets him in. */
export default (node: Node): void => {
  Object.assign(reg, { http: { sendPost() {} } });
  const server = { serverId: 34, name: '34区 金湾新城', state: 0, url: '' };
  node.get(ServerWaitLay)?.setData(27, server, {} as never);
};
