import type { Node } from '../engine';
import { singlePrizeLay } from './singlePrizeLay';

/** It would have gone before the picture is taken. */
export default (node: Node): void => {
  const popup = node.get(singlePrizeLay);
  popup?.showRewardInfo('100002=200;300006=2;370003=1;340002=2');
  if (popup) popup.showItemGetEffect = () => {};
  node.destroy = () => {};
};
