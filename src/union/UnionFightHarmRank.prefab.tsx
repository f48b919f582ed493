import { prefab } from '../engine';
import { WarRanks } from './WarRanks';

/** Whose talents hit hardest. */
export default prefab('prefabs/JZZ_shanghaipaihangLay', () => (
  <WarRanks title="伤害排行" amount="伤害值" empty={{ icon: 'crossed-swords', text: '还没有人出战' }} />
));
