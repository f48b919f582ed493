import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { Feature } from '../feature';

/** Days of the college: until then players sign up, then the classes are held, then the winners are known. */
const [SIGN_UP_ENDS, CLASSES_END, DAY_ENDS] = [20 * HOUR, 20 * HOUR + 5 * MINUTE, DAY];

export const college: Feature = {
  answers: {
    M_ID_DAXUE_GETALL({ game }) {
      const midnight = reg.time.getCurZeroTime(game.now());
      const ends = [SIGN_UP_ENDS, CLASSES_END, DAY_ENDS].map(end => midnight + end);
      const status = ends.findIndex(end => end > game.now());
      const classes = Object.keys(reg.db.UniversityClassDB).map(Number);
      return {
        status,
        endTs: ends[status],
        classList: classes.map(classid => ({ classid, count: 0, isReward: 0, isSignUped: false })),
      };
    },
  },
};
