import type { Feature } from '../feature';

export const cooperation: Feature = {
  greet(session) {
    session.push('M_ID_COOPERATION_INFO', { cooperations: session.player.cooperations, strategicId: 0 });
  },
};
