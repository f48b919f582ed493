import { reg } from '../core/registry';
import type { Node } from '../engine';
import { friendTimes } from '../ui/features/companies';
import { CooperationSuccessLay } from './CooperationSuccessLay';
import { companies, makeFriends } from './companies.sample';

const done = (partner: number) => (node: Node) => {
  makeFriends();
  const other = companies()[partner]!;
  node.get(CooperationSuccessLay)?.setData(reg.userMgr.cooperations[0]!, other, friendTimes(other));
};

/** Two strangers in different trades. */
export default done(1);

/** Friends in the same trade get more out of it. */
export const friend = done(0);
