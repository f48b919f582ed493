import type { Feature } from '../feature';
import { part } from '../state';

export const signIn: Feature = {
  tellDay(session) {
    const { player } = session;
    session.push('M_ID_SYNC_SIGN_IN', part(player, 'M_ID_SYNC_SIGN_IN'));
  },
};
