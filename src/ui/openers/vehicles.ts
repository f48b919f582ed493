/*
 * Opens the screens for vehicles and handles two exchanges with the server: the state of the car
 * show and the reroll of a skill. Most openers just hand their arguments to the screen. The other
 * two write the answer into `userMgr` or its vehicle record first and open or update screens
 * afterwards, because those screens may read the shared state. Results go through `openOutcome`,
 * and vehicles that drive by without being called go through `openUnasked`.
 */
import { reg } from '../../core/registry';
import type { smVehicleModifyData, smVehicleView, VehicleTemp, vehicleViewTemp } from '../../net/records';
import type { VehicleEntry } from '../../player/vehicles';
import { isAtEase } from '../common/announcements';
import { open, opened, openOrTell, openOutcome, openPlain, openUnasked } from '../common/setups';
import { request } from '../request';

/**
 * Both fields may be missing or null, so a screen can't count on a name or a picture even when it
 * is given an owner.
 */
export interface GarageOwner {
  playerName?: string | null;
  headUrl?: string | null;
}

declare module '../common/setups' {
  interface SetUps {
    VehicleEqupLay: { setData(talentId: number): void };
    VehicleGoodLay: { setData(reward: string, id: number, isCrit: number): void };
    VehicleLay: { setData(vehicles?: VehicleTemp[], owner?: GarageOwner): void };
    VehicleTeamLay: { setOnDestroyCallback(closed: () => void): void };
    VehicleAddSkillLay: { setData(record: { selectVehicleData: VehicleEntry }): void };
    /**
     * The record is partial because `createVehicleRerollLay` knows only `vehicleId` and `pos`,
     * while a finished reroll passes the server's whole reply. `clear` returns a function, which
     * `createVehicleModifyLay` hands to its request.
     */
    VehicleModifyLay: { setData(record: Partial<smVehicleModifyData>): void; clear(): () => void };
    VehicleRewardLay: { setData(stationId: number): void };
    VehicleAllRewardLay: { setData(lines: string[]): void };
    VehicleStationLay: { setData(before: vehicleViewTemp, after: vehicleViewTemp, reward: string | null): void };
    /**
     * `setData` chooses the vehicle when the screen opens; `loopUpdate` is called on a screen that
     * is already open, after a reroll has changed its vehicle.
     */
    VehicleUpdateLay: { setData(vehicleId: number): void; loopUpdate(): void };
  }
}

/**
 * Opens the page of one vehicle, under the node `vehicleUpdateLay`. The node `vehicleLay` belongs
 * to `createVehicleListLay`.
 */
export const createVehicleLay = (vehicleId: number) =>
  open('ZJ_gaizhuangLay', 'vehicleUpdateLay', 'VehicleUpdateLay', screen => screen.setData(vehicleId));

/** Chooses what a talent drives. */
export const createVehicleEqupLay = (talentId: number) =>
  open('RC_genghuanzuojiaLay', 'vehicleEqupLay', 'VehicleEqupLay', screen => screen.setData(talentId));

export const createVehicleRewardLay = (stationId: number) =>
  open('ZJ_carRewardLay', 'vehicleRewardLay', 'VehicleRewardLay', screen => screen.setData(stationId));

export const createVehicleStationLay = (before: vehicleViewTemp, after: vehicleViewTemp, reward: string | null) =>
  openOutcome('ZJ_zantaiLay', 'vehicleStationLay', 'VehicleStationLay', screen =>
    screen.setData(before, after, reward),
  );

export const createVehicleGoodLay = (reward: string, id: number, isCrit: number) =>
  openOutcome('ZJ_wupinLay', 'vehicleGoodLay', 'VehicleGoodLay', screen => screen.setData(reward, id, isCrit));

export const createVehicleAllRewardLay = (lines: string[]) =>
  open('ZJ_allrewardLay', 'vehicleAllRewardLay', 'VehicleAllRewardLay', screen => screen.setData(lines));

/** More luck for the car show. */
export const createVehicleLuckyAddLay = () => openPlain('ZJ_luckyAddLay', 'vehicleLuckyLay');

/**
 * Both arguments may be left out; `setData` then gets undefined twice and has to choose what to
 * list by itself.
 */
export const createVehicleListLay = (vehicles?: VehicleTemp[], owner?: GarageOwner) =>
  openOrTell('ZJ_zuojiaLay', 'vehicleLay', 'VehicleLay', screen => screen.setData(vehicles, owner));

/** The car show opens as the server has it. */
export function createVehicleShowLay(): void {
  const { net, pb, userMgr } = reg;
  // `openPlain` hands no data to the screen, so everything from the answer has to be in `userMgr`
  // before it is called.
  const answered = (show: smVehicleView) => {
    Object.assign(userMgr, { vehicleShowInfoList: show.vehicleview, buyLuckyCntByCoin: show.buyLuckyCntByCoin });
    userMgr.disposeVehicleShowAttr(show.vehicleviewcost);
    openPlain('ZJ_chezhanLay', 'vehicleShowLay');
  };
  // The request has no body. The screen is opened only from the answer, so a tap shows nothing
  // until that comes.
  net.sendPbMsg(pb.M_ID_VEHICLESHOW_Info, null, answered, pb.M_ID_VEHICLESHOW_Info);
}

/** Rerolls a skill, for a card or for gold, and shows the result. */
export function createVehicleModifyLay(vehicleId: number, pos: number, withCard: boolean): void {
  const { userMgr } = reg;
  // This is the record in the player's list itself, not a copy, so the new count written to it
  // below is seen by whoever reads the list.
  const vehicle = userMgr.vehicleList[vehicleId];
  if (!vehicle) return;
  // A card reroll costs exactly one card. The gold price is worked out from the vehicle as it
  // stands now, before the reply changes `modifyTimes`.
  const price = withCard
    ? { itemType: reg.enum.itemIdType.VEHICLE_MODIFY_CARD, num: 1 }
    : { itemType: reg.goods.PRIZE_GOLD_ID, num: userMgr.getVehicleCurModifyCost(vehicle) };
  // Comes before `clear` and the request: a player who can't pay keeps the result on show, and
  // nothing is sent.
  if (!userMgr.isEnoughItemNum({ ...price, isGoTo: 1 })) return;
  // Undefined if no result is on show, in which case there is nothing to put back.
  const putBack = opened('vehicleModifyLay', 'VehicleModifyLay')?.clear();
  const rerolled = (reply: smVehicleModifyData) => {
    // The count is taken from the server, not added up here, and is set before `loopUpdate` so
    // that the vehicle's page works with the new one.
    vehicle.modifyTimes = reply.modifyTimes;
    opened('vehicleUpdateLay', 'VehicleUpdateLay')?.loopUpdate();
    openOrTell('ZJ_gaizhuangjieguoLay', 'vehicleModifyLay', 'VehicleModifyLay', screen => screen.setData(reply));
  };
  request(reg.pb.M_ID_VEHICLE_MODIFY_DATA, { vehicleId, pos, customModify: withCard }, rerolled, putBack);
}

/** One skill beside what it could become. Nothing is rerolled yet. */
export const createVehicleRerollLay = (vehicleId: number, pos: number) =>
  open('ZJ_gaizhuangjieguoLay', 'vehicleModifyLay', 'VehicleModifyLay', screen => screen.setData({ vehicleId, pos }));

/** Opens the next place for a skill. */
export const createVehicleAddSkillLay = (selectVehicleData: VehicleEntry) =>
  open('ZJ_jinengtuozhanLay', 'vehicleAddSkillLay', 'VehicleAddSkillLay', screen =>
    screen.setData({ selectVehicleData }),
  );

export const createVehicleGetWay = () => openPlain('ZJ_huoquzuojiaLay', 'vehicleGetWay');

export const createVehicleRecycleLay = () => openPlain('ZJ_recycleLay', 'vehicleRecycleLay');

/**
 * Somebody's vehicles drive through the town. `closed` runs when they are gone. Beneath what the player has opened
 * meanwhile nobody would see them: they wait for their next turn.
 */
export const createVehicleTeamLay = (closed: () => void) =>
  openUnasked('ZJ_goOutLay', () => {
    // Asked when the turn comes, not when the drive is requested, since the player may have opened
    // something in between. On this return no screen gets `closed`.
    if (!isAtEase()) return;
    open('ZJ_goOutLay', 'vehicleTeamLay', 'VehicleTeamLay', screen => screen.setOnDestroyCallback(closed));
  });
