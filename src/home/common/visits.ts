import { reg } from '../../core/registry';
import type { smOtherPlayerInfo } from '../../net/records';
import { main } from '../shownTown';

/** Asks for a player's town; 2 asks for his talents and vehicles. */
const TOWN = 1;

/** Goes to see another player's town. */
export function lookOtherPlayerInfo(playerId: number): void {
  reg.net.sendPbMsg(reg.pb.M_ID_OTHER_PLAYER_INFO, { playerId, type: TOWN }, reply => arrive(reply, false));
}

/** The same on another server. */
export function lookCrossOtherPlayerInfo(playerId: number, serverId: number): void {
  reg.net.sendPbMsg(reg.pb.M_ID_CROSS_OTHER_PLAYER_INFO, { playerId, serverId }, reply => arrive(reply, true));
}

function arrive(reply: smOtherPlayerInfo, isCross: boolean): void {
  if (reply.playerData) main()?.showPlayerInfo(false, reply, isCross);
}
