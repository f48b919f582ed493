import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';

export default (): void => {
  const { config, db, time, userMgr } = reg;
  db.QQNumberDB = '';
  config.curSelectServer = { serverId: 1, name: '老码头', state: 0 } as typeof config.curSelectServer;
  Object.assign(userMgr, {
    playerId: 10_086_521,
    identityId: 7,
    heartNum: 3,
    weekCardEndTime: time.getServerTime() + 5.5 * DAY,
    flag: 0,
  });
};

/** In a group, without cards, and out of favour with his neighbours. */
export const group = (): void => {
  const { db, userMgr } = reg;
  db.QQNumberDB = '628571043';
  Object.assign(userMgr, { playerName: '风车平原第一磨坊', heartNum: -4, flag: 4 });
};
