import type { Node } from '../../src/engine';
import { fill } from './fill';

export default (page: Node): void =>
  fill(page, {
    'earning/lab': '12.8万金/秒',
    nowLab: '12倍',
    nextLab: '14倍',
    'upgrade/costLab': 26,
    'upgrade/needLab': 20,
    'staff/costLab': '36.5万',
    staffLab: 420,
  });
