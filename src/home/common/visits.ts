import { reg } from '../../core/registry';
import type { smLookVehicle, smOtherPlayerInfo } from '../../net/records';

/** Asks for a player's town; 2 asks for his talents and vehicles. */
const TOWN = 1;

/** Goes to see another player's town. */
export function lookOtherPlayerInfo(playerId: number): void {
  const message = reg.pb.M_ID_OTHER_PLAYER_INFO;
  reg.net.sendPbMsg(message, { playerId, type: TOWN }, reply => arrive(reply, false), message);
}

/** The same on another server. */
export function lookCrossOtherPlayerInfo(playerId: number, serverId: number): void {
  const message = reg.pb.M_ID_CROSS_OTHER_PLAYER_INFO;
  reg.net.sendPbMsg(message, { playerId, serverId }, reply => arrive(reply, true), message);
}

function arrive(reply: smOtherPlayerInfo, isCross: boolean): void {
  if (reply.playerData) reg.ui.main?.showPlayerInfo(false, reply, isCross);
}

/** Opens the garage of another player. `done` is called after every answer. */
export function lookOtherPlayerVehicle(playerId: number, done?: () => void): void {
  if (!playerId) return;
  const message = reg.pb.M_ID_LOOK_VEHICLE;
  const answered = ({ list, playerName }: smLookVehicle) => {
    if (list) reg.commonUi.createVehicleListLay(list, { playerName });
    done?.();
  };
  reg.net.sendPbMsg(message, { playerId }, answered, message);
}
