import type { Feature } from '../feature';

export const businessWar: Feature = {
  greet(session) {
    session.push('M_ID_CONSORTIUM_INFO', { consortium: { buyBuffTimes: 0, score: 0 } });
    session.push('M_ID_CONSORTIUM_RED_POINT', {});
  },
};
