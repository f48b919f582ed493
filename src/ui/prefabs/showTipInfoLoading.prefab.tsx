import { prefab } from '../../engine';
import { Tip } from './tip';

export default prefab('prefabs/showTipInfoLoading', () => <Tip name="showTipInfoLoading" />);
