import { reg } from '../core/registry';
import type { Node } from '../engine';
import { CompanyRenameLay } from './CompanyRenameLay';

export default (node: Node): void => {
  const company = reg.userMgr.investList[1]!;
  company.currentGold = company.totalGold;
  node.get(CompanyRenameLay)?.setData(company.index);
};
