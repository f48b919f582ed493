import type { Feature } from '../feature';

export const activities: Feature = {
  tellDay(session) {
    session.push('M_ID_ACTIVITY_LIST', {});
  },
};
