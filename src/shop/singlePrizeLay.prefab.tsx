import { Button, part, prefab } from '../engine';
import { Moment } from '../ui/kit';
import { singlePrizeLay } from './singlePrizeLay';

export default prefab('prefabs/singlePrizeLay', () => (
  <Moment component={singlePrizeLay} isClose={0} light={100}>
    <node name="prizeLay" />
    <node name="shadeBut" width={1600} height={2400} parts={[part(Button, { pressScale: 1 })]} />
  </Moment>
));
