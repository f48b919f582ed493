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

/** The device remembers whom a channel has named, too, and the plain page would propose him where nobody has typed yet. */
export function noteChannelLogin(): void {
  if (!readStored(KEY)) writeStored(KEY, { userName: '' });
}
