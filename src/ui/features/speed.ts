import { reg } from '../../core/registry';

/** "12.8万金/秒" */
export const speedText = (speed?: string | number | null): string =>
  reg.lang.get('JZ_gold_second', reg.arith.getCostStrUnitNumber(speed));
