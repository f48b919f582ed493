import { reg } from '../core/registry';
import { entriesOf } from '../ui/common/prizes';

/** "钻石+20   建材+5": a reward in words. */
export const prizeLine = (prizes: string | undefined): string =>
  entriesOf(prizes)
    .map(({ name, count }) => `${name}+${reg.arith.getCostStrUnitNumber(count)}`)
    .join('   ');
