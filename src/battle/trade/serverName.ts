import { reg } from '../../core/registry';
import { getPlayerServerId } from '../../ui/features/titles';

/** "3服": where somebody plays. */
export function serverName(playerId: number): string {
  const own = playerId === reg.userMgr.playerId ? reg.userMgr.curServer?.serverId : undefined;
  return `${own ?? getPlayerServerId(playerId)}服`;
}
