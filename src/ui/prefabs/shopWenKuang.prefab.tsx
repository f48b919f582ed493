import { prefab } from '../../engine';
import { Full, Label, Piece } from '../kit';

/** A hint beside the touched point, with an arrow on either side. */
export default prefab('prefabs/shopWenKuang', () => (
  <Full name="showWenKuang">
    <Piece name="bgSpf" look="bubble" width={360} height={84}>
      <Label name="wenLab" width={320} />
      <Piece name="upSpf" look="bubble-tip" y={50} rotation={180} />
      <Piece name="downSpf" look="bubble-tip" y={-50} />
    </Piece>
  </Full>
));
