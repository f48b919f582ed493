import { part, prefab, Sprite } from '../../engine';
import { color, Label } from '../kit';

/** A prize that floats up: its icon with "+" and the count beside it. */
export default prefab('prefabs/COMMON_singleRewardLay', () => (
  <node name="COMMON_singleRewardLay" width={52} height={52} parts={[part(Sprite, { sizeMode: 'custom' })]}>
    <Label name="countLab" style="badge" size={32} align="left" x={32} color={color.text.onDarkGold} />
  </node>
));
