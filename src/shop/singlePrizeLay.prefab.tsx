/*
 * Gives singlePrizeLay an empty node for its prizes and a shade that can be tapped.
 */
import { prefab } from '../engine';
import { Anywhere, Moment } from '../ui/kit';
import { singlePrizeLay } from './singlePrizeLay';

export default prefab('prefabs/singlePrizeLay', () => (
  <Moment component={singlePrizeLay} isClose={0} light={100}>
    <node name="prizeLay" />
    <Anywhere name="shadeBut" />
  </Moment>
));
