import type { Feature } from '../feature';
import { part } from '../state';

export const stages: Feature = {
  greet(session) {
    const { player } = session;
    session.push('M_ID_MISSION_INFO', part(player, 'M_ID_MISSION_INFO'));
  },
};
