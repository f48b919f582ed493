import { reg } from '../core/registry';

/** Steps of those who have come; 0 waits to be hired. */
const STEPS = [6, 4, 3, 2, 1, 0, 0];

/** Buildings that are high enough to bring them. */
const GROWN = 10;

export default (): void => {
  for (const building of Object.values(reg.userMgr.buildList).slice(0, GROWN)) building.level = 10;
  reg.userMgr.buildManagerList = Object.fromEntries(
    STEPS.map((step, index) => [index + 1, { id: index + 1, exp: 1000 * step }]),
  );
};
