import type { Node } from '../../src/engine';
import { fill } from './fill';

export default (page: Node): void =>
  fill(page, {
    levelLab: '4→5',
    memberLab: '30→35',
    deputyLab: '1→2',
    eliteLab: '3→4',
    discountLab: '9.5折→9.0折',
    unlockLab: '商会副本多了一位新大佬',
  });
