/*
 * Sets up two states of the player for the screen, one with a week card and one in a group with a
 * negative heartNum. Both choose a town first, because the screen shows its name.
 */
import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';

function chooseTown(): void {
  const { config } = reg;
  // Only three fields are given, hence the cast to the full type.
  config.curSelectServer = { serverId: 1, name: '老码头', state: 0 } as typeof config.curSelectServer;
}

export default (): void => {
  const { db, time, userMgr } = reg;
  chooseTown();
  db.QQNumberDB = '';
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
  chooseTown();
  db.QQNumberDB = '628571043';
  Object.assign(userMgr, { playerName: '风车平原第一磨坊', heartNum: -4, flag: 4 });
};
