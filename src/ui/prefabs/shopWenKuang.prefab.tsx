import { part, prefab, Widget } from '../../engine';
import { Full, Label, Piece } from '../kit';

/** A hint beside the touched point, with an arrow on either side. */
export default prefab('prefabs/shopWenKuang', () => (
  <Full name="showWenKuang">
    <Piece name="bgSpf" look="bubble" width={360} height={84}>
      <Label name="wenLab" width={320} wrap />
      <Piece name="upSpf" look="bubble-tip" rotation={180} parts={[part(Widget, { top: -19 })]} />
      <Piece name="downSpf" look="bubble-tip" parts={[part(Widget, { bottom: -14 })]} />
    </Piece>
  </Full>
));
