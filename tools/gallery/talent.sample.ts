import type { Node } from '../../src/engine';
import { fill } from './fill';

export default (page: Node): void =>
  fill(page, {
    'stars/star1': true,
    'stars/star2': true,
    'stars/star3': true,
    'stars/star4': true,
    levelLab: '48 / 60',
    qualityLab: 386,
    abilityLab: '5.26万',
    speedLab: '1.8万金/秒',
    costLab: '12.5万',
    'skill1/skillLab': '快餐之王',
    'skill1/levelLab': 'Lv12',
    'skill1/effectLab': '汉堡店赚速 +480%',
    'skill1/redSpr': true,
    'skill2/skillLab': '精明投资',
    'skill2/levelLab': 'Lv8',
    'skill2/effectLab': '企业收益 +160%',
    'skill3/skillLab': '鼓舞士气',
    'skill3/effectLab': '4星解锁',
  });
