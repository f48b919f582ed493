import { reg } from '../core/registry';

/** Steps of those who have come; 0 waits to be hired. */
const STEPS = [6, 4, 3, 2, 1, 0, 0];

export default (): void => {
  reg.userMgr.buildManagerList = Object.fromEntries(
    STEPS.map((step, index) => [index + 1, { id: index + 1, exp: 1000 * step }]),
  );
};
