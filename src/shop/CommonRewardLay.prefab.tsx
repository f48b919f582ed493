/*
 * Lays out the reward popup around the gift. prizeLay stands at PRIZES_Y, the same offset the
 * component adds when it passes on prize positions, and openSpr stays inactive until the gift
 * opens.
 */
import { prefab } from '../engine';
import { Anywhere, Moment, Picture, TapHint } from '../ui/kit';
import { CommonRewardLay, PRIZES_Y } from './CommonRewardLay';

export default prefab('prefabs/commonRewardLay', () => (
  <Moment component={CommonRewardLay} light={-40}>
    <Picture path="stage/podium" y={-356} scaleX={1.1} scaleY={1.1} />
    <Picture name="openSpr" path="stage/openGift" y={-100} active={false} />
    <node name="giftSpi" y={-200} />
    <node name="prizeLay" y={PRIZES_Y} />
    <TapHint y={-510} active={false} />
    <Anywhere name="shadeBut" />
  </Moment>
));
