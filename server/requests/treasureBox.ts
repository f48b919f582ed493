import { reg } from '../../src/core/registry';
import type { Feature } from '../feature';
import { standingOf } from '../progress';

export const treasureBox: Feature = {
  answers: {
    M_ID_BOX_GETINFO: ({ player }) => ({
      boxIntegral: player.boxIntegral,
      box: Object.entries(reg.db.RichBoxDB).map(([id, { counts }]) => ({
        id: Number(id),
        value: String(standingOf(player, counts)),
        isReward: false,
      })),
    }),
  },
};
