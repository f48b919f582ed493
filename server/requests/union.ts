import type { Feature } from '../feature';

export const union: Feature = {
  greet(session) {
    session.push('M_ID_UNION_ALL', { type: 0 });
    session.push('M_ID_UNION_JOIN_LIST', {});
  },
};
