import { reg } from '../core/registry';

const SHARES = [1, 0.6, 0.4, 0.5, 2, 0];

/** Two chests are open, and the third one can be. */
export default (): void => {
  const { userMgr, db } = reg;
  const tasks = Object.entries(db.RichBoxDB).slice(4, 10);
  const box = tasks.map(([id, { param2 }], index) => ({
    id: Number(id),
    value: String(Math.floor(Number(param2) * SHARES[index]!)),
    isReward: index === 5,
  }));
  userMgr.boxTasks = {};
  userMgr.initBoxTask({ box, boxIntegral: 620, totalRewardBoxCount: 2 });
};
