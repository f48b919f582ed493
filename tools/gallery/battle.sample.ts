import type { Node } from '../../src/engine';
import { fill } from './fill';

export default (page: Node): void =>
  fill(page, {
    rivalHp: 0.46,
    'rivalHp/hpLab': '2.4万 / 5.2万',
    ownHp: 0.78,
    'ownHp/hpLab': '4.1万 / 5.3万',
    damageLab: '-1.28万',
  });
