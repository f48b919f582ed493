import { reg } from '../../src/core/registry';
import type { Feature } from '../feature';

const [POWER, LUCK] = [1, 2];
const FRIENDSHIP = 100;

export const carShow: Feature = {
  answers: {
    M_ID_VEHICLESHOW_Info({ game }) {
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
  },
};
