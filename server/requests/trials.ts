import type { Feature } from '../feature';

export const trials: Feature = {
  greet(session) {
    session.push('M_ID_CONSORTIUM_BOSS_DATA', {});
  },
};
