import type { ServerRecord } from '../core/CommonFront';
import type { LoginData } from '../core/DataMgr';

/** Where the game server listens: secure sockets by port or by path, plain ones always by port. */
export function socketAddress(
  { address, port, adminPort }: Pick<LoginData, 'address' | 'port' | 'adminPort'>,
  isSecure: boolean,
  wsIndex?: ServerRecord['wsIndex'],
): { ip: string; port: string | number } {
  if (!isSecure) return { ip: `ws://${address}`, port: port || '' };
  const openPort = adminPort || port;
  return { ip: `wss://${address}${openPort ? '' : `/${wsIndex || 'ws'}`}`, port: openPort || '' };
}
