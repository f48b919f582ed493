import type { Feature } from '../feature';

export const mail: Feature = {
  greet(session) {
    session.push('M_ID_GET_MES_AND_MAIL', {});
  },
};
