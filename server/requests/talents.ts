import type { Feature } from '../feature';

export const talents: Feature = {
  greet(session) {
    const { player } = session;
    session.push('M_ID_TALENT_LIST', { list: player.talents });
  },
};
