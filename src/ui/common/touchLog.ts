import { reg } from '../../core/registry';
import type { Node } from '../../engine';

/** Who, when in milliseconds, and what. */
type Entry = [player: string, time: number, what: string];

/** Steps of the road into the game, and what was tapped there. They are there to be read in the console. */
export const touchLogInfoList1: Entry[] = [];
export const touchLogInfoList2: Entry[] = [];

const account = () => globalThis.sdk?.getUid() || '0';

export function addTouchInfoByStr1(mark: string, time = Date.now()): void {
  if (reg.config.isLogTouchInfo) touchLogInfoList1.push([globalThis.sdk?.getOpenid() || account(), time, mark]);
}

export function addTouchInfoByStr2(path: string, time = Date.now()): void {
  if (reg.config.isLogTouchInfo) touchLogInfoList2.push([account(), time, path]);
}

export function addTouchInfoByNode(node: Node): void {
  if (reg.config.isLogTouchInfo) addTouchInfoByStr2(pathOf(node));
}

/** Only beginners are watched. The home screen calls it once a second. */
export function loopUpdate(): void {
  const { arith, config, db, userMgr } = reg;
  if (arith.isBigSame(userMgr.goldSpeed, db.GET_TOUCH_INFO_BY_GOLD_SPEED)) config.isLogTouchInfo = false;
}

function pathOf({ name, parent }: Node): string {
  return parent && parent.name !== 'Canvas' ? `${pathOf(parent)}/${name}` : name;
}
