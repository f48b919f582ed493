import { Button, part, prefab } from '../../engine';
import { color } from '../kit/look';
import { filled } from '../kit/pictures';

/** Covers wide windows from the start, when the popup is still half as large. */
const SIDE = 7000;

/** Dims what lies beneath a popup and takes the taps outside its panel; "shadeLay" covers the panel itself. */
export default prefab('prefabs/uiBgLay', () => (
  <node
    name="uiBgLay"
    width={SIDE}
    height={SIDE}
    color={color.background.dim}
    parts={[filled, part(Button, { pressScale: 1 })]}
  >
    <node name="shadeLay" parts={[part(Button, { pressScale: 1 })]} />
  </node>
));
