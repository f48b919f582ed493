import type { ServerRecord } from '../core/CommonFront';
import { serverStateType } from '../core/enums/home';
import { reg } from '../core/registry';
import type { Sprite } from '../engine';

const PICTURES = 'myGui/serverState/';

interface Look {
  plate: string;
  dot: string;
  text: string;
  color: string;
}
const CLOSED: Look = { plate: 'ligh5', dot: 'sign_icon_05', text: '维护', color: '#6A5C48' };
const FREE: Look = { plate: 'ligh2', dot: 'sign_icon_02', text: '流畅', color: '#158209' };
export const BUSY: Look = { plate: 'ligh3', dot: 'sign_icon_03', text: '繁忙', color: '#A9560F' };

const isOpen = ({ state }: ServerRecord) => state !== serverStateType.CLOSE;

/** The list comes with the newest first; that is where new players belong. */
export const newestOpen = (servers: readonly ServerRecord[]): ServerRecord | undefined => servers.find(isOpen);

/** New players keep the newest server free of crowds, or so it says. */
export function lookOf(server: ServerRecord, newestId: number | undefined): Look {
  if (!isOpen(server)) return CLOSED;
  return server.serverId === newestId ? FREE : BUSY;
}

export function showLook({ plate, dot }: Look, plateSpr: Sprite | null, dotSpr: Sprite): void {
  if (plateSpr) reg.resMgr.loadSpf(PICTURES + plate, plateSpr);
  reg.resMgr.loadSpf(PICTURES + dot, dotSpr);
}
