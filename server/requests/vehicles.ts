import type { Feature } from '../feature';

export const vehicles: Feature = {
  greet(session) {
    const { player } = session;
    session.push('M_ID_VEHICLE_LIST', { list: player.vehicles });
  },
};
