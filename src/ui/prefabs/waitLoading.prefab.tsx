import { part, prefab } from '../../engine';
import { Full, Icon, Piece } from '../kit';
import { WaitLoading } from '../WaitLoading';

export default prefab('prefabs/waitLoading', () => (
  <Full name="waitLoading" parts={[part(WaitLoading)]}>
    <Piece name="bgSpr" look="dark" width={150} height={150} />
    <Piece name="load" look="spinner" width={112} height={112} />
    <Icon name="wifi" icon="gold" size={60} />
  </Full>
));
