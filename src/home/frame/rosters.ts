import { reg } from '../../core/registry';
import type { smOtherPlayerInfo, smPlayerData } from '../../net/records';
import { type ShownTown, shownTown } from '../shownTown';

/** Asks for a player's talents and vehicles instead of his town. */
const ROSTERS = 2;

/** Calls back with the host and what he owns; it is asked for once a visit. */
function withRosters(show: (host: smPlayerData, town: ShownTown) => void): void {
  const host = shownTown.playerData;
  if (!host) return;
  if (shownTown.otherPlayerTalentList) {
    show(host, shownTown);
    return;
  }
  const message = reg.pb.M_ID_OTHER_PLAYER_INFO;
  const received = (reply: smOtherPlayerInfo) => {
    if (shownTown.playerData !== host) return;
    setOtherTalentVehicleData(reply);
    show(host, shownTown);
  };
  reg.net.sendPbMsg(message, { playerId: host.playerId, type: ROSTERS }, received, message);
}

export const showOtherTalent = (): void =>
  withRosters((host, { otherPlayerTalentList, otherPlayerVehicleList }) =>
    reg.commonUi.createOtherTalentLay(host, otherPlayerTalentList!, otherPlayerVehicleList!),
  );

export const showOtherVechicle = (): void =>
  withRosters((host, { otherPlayerVehicles }) => reg.commonUi.createVehicleListLay(otherPlayerVehicles!, host));

function setOtherTalentVehicleData({ talentList, vehicleList }: smOtherPlayerInfo): void {
  shownTown.otherPlayerTalentList = Object.fromEntries(talentList.map(talent => [talent.talentId, talent]));
  shownTown.otherPlayerVehicleList = Object.fromEntries(vehicleList.map(vehicle => [vehicle.vehicleId, vehicle]));
  shownTown.otherPlayerVehicles = vehicleList;
}

export function clearOtherTalentVehicleData(): void {
  Object.assign(shownTown, { otherPlayerTalentList: null, otherPlayerVehicleList: null, otherPlayerVehicles: null });
}
