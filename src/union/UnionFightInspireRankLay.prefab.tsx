import { prefab } from '../engine';
import { WarRanks } from './WarRanks';

/** Who gave most. */
export default prefab('prefabs/JZZ_juanzengpaihangLay', () => (
  <WarRanks title="捐赠排行" amount="捐赠金币" empty={{ icon: 'money-bag', text: '还没有人捐赠' }} />
));
