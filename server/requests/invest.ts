import type { Feature } from '../feature';

export const invest: Feature = {
  greet(session) {
    session.push('M_ID_INVEST_LIST', {});
  },
};
