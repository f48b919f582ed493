import { prefab } from '../engine';
import { GainButton } from '../ui/kit';
import { Invitation } from './Invitation';
import { WechatUnion } from './invitations';

export default prefab('prefabs/WX_guanzhuLay', () => (
  <Invitation component={WechatUnion} text="关注">
    <GainButton name="lingquBut" text="领 取" scale="large" width={320} height={96} />
  </Invitation>
));
