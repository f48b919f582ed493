import { readStored, writeStored } from '../core/stored';

const KEY = 'lastPlayer';

interface LastPlayer {
  userName: string;
  serverId: number;
}

/** Who has logged in last in this window. In another one somebody else may have since, and the device remembers him. */
export const lastHere = () => readStored<LastPlayer>(KEY, 'sessionStorage');

export const noteLogin = (player: LastPlayer) => writeStored(KEY, player, 'sessionStorage');
