import { reg } from '../../core/registry';
import type { smVehicleModifyData, VehicleTemp } from '../../net/records';
import { open, opened, openOrTell } from '../common/setups';
import { request } from '../request';

declare module '../common/setups' {
  interface SetUps {
    VehicleEqupLay: { setData(talentId: number): void };
    VehicleGoodLay: { setData(reward: string, id: number, isCrit: number): void };
    VehicleLay: { setData(vehicles?: VehicleTemp[], player?: object): void };
    VehicleModifyLay: { setData(reply: smVehicleModifyData): void };
    VehicleRewardLay: { setData(stationId: number): void };
    VehicleStationLay: { setData(before: object, after: object, reward: string | null): void };
    VehicleUpdateLay: { setData(vehicleId: number): void; loopUpdate(): void };
  }
}

export const createVehicleLay = (vehicleId: number) =>
  open('ZJ_gaizhuangLay', 'vehicleUpdateLay', 'VehicleUpdateLay', screen => {
    screen.setData(vehicleId);
    hideDriver();
  });

/** Chooses what a talent drives. */
export const createVehicleEqupLay = (talentId: number) =>
  open('RC_genghuanzuojiaLay', 'vehicleEqupLay', 'VehicleEqupLay', screen => {
    screen.setData(talentId);
    hideDriver();
  });

/** The talent's screen waits behind that of his vehicle, which shows it again when it closes. */
function hideDriver(): void {
  const driver = reg.ui.talentUpdateLay?.node;
  if (driver) driver.active = false;
}

export const createVehicleRewardLay = (stationId: number) =>
  open('ZJ_carRewardLay', 'vehicleRewardLay', 'VehicleRewardLay', screen => screen.setData(stationId));

export const createVehicleStationLay = (before: object, after: object, reward: string | null) =>
  open('ZJ_zantaiLay', 'vehicleStationLay', 'VehicleStationLay', screen => screen.setData(before, after, reward));

export const createVehicleGoodLay = (reward: string, id: number, isCrit: number) =>
  open('ZJ_wupinLay', 'vehicleGoodLay', 'VehicleGoodLay', screen => screen.setData(reward, id, isCrit));

export const createVehicleListLay = (vehicles?: VehicleTemp[], player?: object) =>
  openOrTell('ZJ_zuojiaLay', 'vehicleLay', 'VehicleLay', screen => screen.setData(vehicles, player));

/** Rerolls a skill, for a card or for gold, and shows the result. */
export function createVehicleModifyLay(vehicleId: number, pos: number, withCard: boolean): void {
  const { userMgr } = reg;
  const vehicle = userMgr.vehicleList?.[vehicleId];
  if (!vehicle) return;
  const price = withCard
    ? { itemType: reg.enum.itemIdType.VEHICLE_MODIFY_CARD, num: 1 }
    : { itemType: reg.goods.PRIZE_GOLD_ID, num: userMgr.getVehicleCurModifyCost(vehicle) };
  if (!userMgr.isEnoughItemNum({ ...price, isGoTo: 1 })) return;
  request(reg.pb.M_ID_VEHICLE_MODIFY_DATA, { vehicleId, pos, customModify: withCard }, reply => {
    vehicle.modifyTimes = reply.modifyTimes;
    opened('vehicleUpdateLay', 'VehicleUpdateLay')?.loopUpdate();
    openOrTell('ZJ_gaizhuangjieguoLay', 'vehicleModifyLay', 'VehicleModifyLay', screen => screen.setData(reply));
  });
}
