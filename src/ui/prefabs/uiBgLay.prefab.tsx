import { Button, part, prefab } from '../../engine';
import { Shade } from '../kit/pictures';

/** Dims what lies beneath a popup and takes the taps outside its panel; "shadeLay" covers the panel itself. */
export default prefab('prefabs/uiBgLay', () => (
  <Shade name="uiBgLay" opacity={255} parts={[part(Button, { pressScale: 1 })]}>
    <node name="shadeLay" parts={[part(Button, { pressScale: 1 })]} />
  </Shade>
));
