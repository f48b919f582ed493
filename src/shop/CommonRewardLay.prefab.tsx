import { Button, part, prefab } from '../engine';
import { Moment, Picture, TapHint } from '../ui/kit';
import { CommonRewardLay } from './CommonRewardLay';

export default prefab('prefabs/commonRewardLay', () => (
  <Moment component={CommonRewardLay} light={-40}>
    <Picture path="stage/podium" y={-316} scaleX={1.1} scaleY={1.1} />
    <Picture name="openSpr" path="stage/openGift" y={-60} active={false} />
    <node name="giftSpi" y={-150} />
    <node name="prizeLay" />
    <TapHint y={-470} active={false} />
    <node name="shadeBut" width={1600} height={2400} parts={[part(Button, { pressScale: 1 })]} />
  </Moment>
));
