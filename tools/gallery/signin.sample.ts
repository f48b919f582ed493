import type { Node } from '../../src/engine';
import { fill } from './fill';

export default (page: Node): void => fill(page, { days: 0.4, 'day5/takenSpr': true, 'claimBut/redSpr': true });
