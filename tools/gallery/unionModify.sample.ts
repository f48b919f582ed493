import type { Node } from '../../src/engine';
import { fill } from './fill';

export default (page: Node): void =>
  fill(page, {
    levelLab: 'Lv9',
    nameLab: '一起发财商会',
    masterLab: '沈大掌柜',
    countLab: '28/36',
    speedLab: '86.4亿',
  });
