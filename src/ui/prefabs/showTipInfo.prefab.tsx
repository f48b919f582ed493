import { prefab } from '../../engine';
import { Tip } from './tip';

export default prefab('prefabs/showTipInfo', () => <Tip name="showTipInfo" />);
