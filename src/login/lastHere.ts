import { readStored, writeStored } from '../core/stored';

const KEY = 'lastPlayer';

interface LastPlayer {
  userName: string;
  serverId: number;
}

/**
 * Who has typed his account last in this window, or else on this device: somebody else may have in another window since.
 * Not whom a channel has named here, as any link to one of its pages can.
 */
export const lastHere = () => readStored<LastPlayer>(KEY, 'sessionStorage') ?? readStored<LastPlayer>(KEY);

export function noteLogin(player: LastPlayer): void {
  writeStored(KEY, player, 'sessionStorage');
  writeStored(KEY, player);
}
