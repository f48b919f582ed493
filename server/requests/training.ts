import type { Feature } from '../feature';

export const training: Feature = {
  greet(session) {
    session.push('M_ID_SYNC_TALENT_LEARN', { siteList: session.player.sites });
  },
};
