/*
 * Opens the selection for the first prepared company, with a callback that does nothing.
 */
import type { Node } from '../engine';
import { CooperationSelectLay } from './CooperationSelectLay';
import { companies, makeFriends } from './companies.sample';

export default (node: Node): void => {
  makeFriends();
  node.get(CooperationSelectLay)?.setData(companies()[0]!, () => {});
};
