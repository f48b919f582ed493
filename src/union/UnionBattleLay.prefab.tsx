import { Arena } from '../battle/core/ring/Arena';
import { prefab } from '../engine';
import { Picture } from '../ui/kit';
import { UnionBattleLay } from './UnionBattleLay';

/** On the meadow before the union's castle. */
export default prefab('prefabs/Union_zhandouLay', () => (
  <Arena component={UnionBattleLay}>
    <Picture path="stage/unionSky" />
    <Picture path="stage/unionPeaks" y={300} />
    <Picture path="stage/unionWoods" y={140} />
    <Picture path="stage/unionGrounds" y={-420} />
  </Arena>
));
