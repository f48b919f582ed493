/*
 * Answers the questions of an opening town from the tables in `reg.db`, fixed values and the
 * clock. Only the answer about boxes looks at the player himself.
 */
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import { standingOf } from '../progress';
import type { Handlers } from './handler';

const FORUM_SKILLS = [1, 2, 3, 4, 5];
const [POWER, LUCK] = [1, 2];
const FRIENDSHIP = 100;

/** Days of the college: until then players sign up, then the classes are held, then the winners are known. */
const [SIGN_UP_ENDS, CLASSES_END, DAY_ENDS] = [20 * HOUR, 20 * HOUR + 5 * MINUTE, DAY];

/** What a client asks for when its town opens. */
export const arrival: Handlers = {
  // Each box shows how far he has come in what its table row counts, as text.
  M_ID_BOX_GETINFO: ({ player }) => ({
    boxIntegral: player.boxIntegral,
    box: Object.entries(reg.db.RichBoxDB).map(([id, { counts }]) => ({
      id: Number(id),
      value: String(standingOf(player, counts)),
      isReward: false,
    })),
  }),

  M_ID_VEHICLESHOW_Info({ game }) {
    // Rows without a positive `VehicleID` are left out.
    const stations = Object.values(reg.db.VehicleViewDB).filter(({ VehicleID }) => VehicleID > 0);
    const { Vehicle_View_Lucky_Limit, Vehicle_View_Strength_Limit } = reg.db;
    return {
      vehicleview: stations.map(({ ID }) => ({ id: ID, curFriendlyValue: 0, friendlyVlaueMax: FRIENDSHIP })),
      vehicleviewcost: [
        { type: POWER, value: Number(Vehicle_View_Strength_Limit), costTs: game.now() },
        { type: LUCK, value: Number(Vehicle_View_Lucky_Limit), costTs: game.now() },
      ],
    };
  },

  M_ID_TOPFORUM_GET_SKILL: () => ({ forumSkill: FORUM_SKILLS.map(skillid => ({ skillid, level: 0 })) }),

  M_ID_DAXUE_GETALL({ game }) {
    // The status is the index of the first end still ahead: 0 at 19:00, 1 at 20:03, 2 at 21:00. At
    // 20:00 sharp it is already 1, as an end must lie after now. The last end is the coming
    // midnight, so on a day of 24 hours one is found.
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
};
