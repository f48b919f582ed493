/*
 * Names a player's server: the current one for the player himself, otherwise the given id or the
 * one derived from the player's id.
 */
import { getPlayerServerId } from '../../core/playerIds';
import { reg } from '../../core/registry';

/** "3服": where somebody plays. */
export function serverName(playerId: number, serverId = getPlayerServerId(playerId)): string {
  const own = playerId === reg.userMgr.playerId ? reg.userMgr.curServer?.serverId : undefined;
  return `${own ?? serverId}服`;
}
