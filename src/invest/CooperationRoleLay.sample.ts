/*
 * Opens the search for partners for the player's first company, with friends and companies
 * prepared.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { CooperationRoleLay } from './CooperationRoleLay';
import { answerWithCompanies, makeFriends } from './companies.sample';

export default (node: Node): void => {
  makeFriends();
  answerWithCompanies();
  node.get(CooperationRoleLay)?.setData(reg.userMgr.cooperations[0]!);
};
