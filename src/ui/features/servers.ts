import { reg } from '../../core/registry';

export { getPlayerServerId } from '../../core/playerIds';

/** The name of a server, which is that of its town. */
export const townOf = (serverId: number | null = 0): string =>
  Object.values(reg.userMgr.serverList).find(server => server.serverId === serverId)?.name ?? '';
