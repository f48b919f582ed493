import type { Node } from '../../engine';
import { RewardLay } from '../RewardLay';

export default (node: Node): void =>
  node.get(RewardLay)?.setData({
    title: '领取奖励',
    content: '您的商会给您准备了一份心意，请查收！',
    reward: '100001=500000;100002=200;100006=3000;300001=2;340002=5;370032=1;370038=4',
    rightData: { name: '领取' },
  });
