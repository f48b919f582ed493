/*
 * Draws one prize, a picture over a shine with a badge for the count; singlePrizeLay fills both by
 * name.
 */
import { prefab } from '../engine';
import { Label, Picture, Shine } from '../ui/kit';

export default prefab('prefabs/singlePrizeItem', () => (
  <node name="singlePrizeItem">
    <Shine size={260} tone="#FFFFFF" />
    <Picture name="imgSpf" size={132} />
    <Label name="numberLab" style="badge" size={36} y={-78} width={190} />
  </node>
));
