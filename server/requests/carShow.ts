import { prize } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import type { Feature } from '../feature';
import { pay } from '../purse';
import { demand, refusals } from '../refusals';

const [POWER, LUCK] = [1, 2];
const FRIENDSHIP = 100;

export const carShow: Feature = {
  answers: {
    M_ID_VEHICLESHOW_Info({ game }) {
      const stations = Object.values(reg.db.VehicleViewDB).filter(({ VehicleID }) => VehicleID > 0);
      return {
        vehicleview: stations.map(({ ID }) => ({ id: ID, curFriendlyValue: 0, friendlyVlaueMax: FRIENDSHIP })),
        vehicleviewcost: fullOf(game.now()),
      };
    },

    /** A drink fills up the power. */
    M_ID_VEHICLESHOW_CostAdd(session, { type }) {
      demand(type === POWER, refusals.notOpen);
      pay(session, prize({ showEnergy: 1 }));
      return { vehicleviewcost: fullOf(session.game.now()) };
    },
  },
};

function fullOf(costTs: number) {
  const { Vehicle_View_Lucky_Limit, Vehicle_View_Strength_Limit } = reg.db;
  return [
    { type: POWER, value: Number(Vehicle_View_Strength_Limit), costTs },
    { type: LUCK, value: Number(Vehicle_View_Lucky_Limit), costTs },
  ];
}
