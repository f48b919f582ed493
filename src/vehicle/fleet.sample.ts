/*
 * Makes up vehicles for samples and tests. Single records start from defaults that the caller may
 * override, with skills numbered by their place in the list. The whole garage goes through
 * initVehicleList(), so what comes back are the user manager's own entries and not the raw
 * records.
 */
import { reg } from '../core/registry';
import type { VehicleTemp } from '../net/records';
import type { VehicleEntry } from '../player/vehicles';

/** From seven stars down to one. */
const TYPES = [400033, 400030, 400027, 400025, 400021, 400023, 400018, 400017, 400013, 400005, 400002, 400007];
const DRIVEN = 5;

/**
 * own is spread last and so wins over the defaults. equipTimes follows the id: 1, 2, 0, then 1
 * again.
 */
export const record = (vehicleId: number, typeId: number, own: Partial<VehicleTemp> = {}): VehicleTemp => ({
  vehicleId,
  typeId,
  lv: 0,
  talentId: 0,
  list: skills([2, 28], [2, 30], [1, 14], [2, 21], [6, 9], [4, 8]),
  equipTimes: vehicleId % 3,
  modifyTimes: 12,
  buyTimes: 0,
  openHoleCount: 0,
  unionFightTimes: 0,
  skillUnlockState: 0,
  ...own,
});

export const skills = (...list: [skillId: number, value: number][]) =>
  list.map(([skillId, value], pos) => ({ pos, skillId, value }));

/** A garage that one likes to show. The best are driven. */
export function fleet(): VehicleEntry[] {
  const { userMgr } = reg;
  const drivers = userMgr.getTalentListByProfession();
  userMgr.vehicleList = {};
  // Levels fall by nine, from 76 to 4 for the ninth vehicle, then stay at 0.
  const list = TYPES.map((typeId, index) =>
    record(index + 1, typeId, {
      lv: Math.max(0, 76 - 9 * index),
      talentId: index < DRIVEN ? drivers[index]!.talentId : 0,
    }),
  );
  userMgr.initVehicleList({ list });
  return Object.values(userMgr.vehicleList);
}

/** Other players' vehicles, as the server tells of them. */
export const parade = (count: number): void => {
  // fleet() also replaces the player's own vehicleList.
  const list = fleet().slice(0, count);
  const owner = { playerId: 2, playerName: '苏半夏', headUrl: '12', titleId: 8, titleName: '杭州' };
  reg.userMgr.vehicleGoOutList = [{ vehicleListId: 1, ...owner, list }];
};
