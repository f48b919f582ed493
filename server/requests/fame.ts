import type { Feature } from '../feature';

export const fame: Feature = {
  greet(session) {
    session.push('M_ID_SYNC_HALL_OF_FAME', { hasWorship: false });
  },
};
