import { prefab } from '../../engine';
import { Picture } from '../../ui/kit';
import { CommonBattleLay } from './CommonBattleLay';
import { Arena } from './ring/Arena';

/** Where companies fight. */
export default prefab('prefabs/ZD_zhandouLay', () => (
  <Arena component={CommonBattleLay}>
    <Picture name="bgSpr" path="stage/exchange" />
  </Arena>
));
