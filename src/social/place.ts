import { reg } from '../core/registry';
import { MOVED } from '../player/profile';

/** Where the player is at home, or where everybody is who has not told. */
export function place(): { city: string; provincial: string } {
  const { db, userMgr } = reg;
  const [city = '', provincial = ''] = db.TITLE_AREA_NAME.split(';');
  return { city: userMgr.city || city, provincial: userMgr.provincial || provincial };
}

/** "city|province|country", as the server has taken it. */
export function moveTo(position: string): void {
  const [city = '', provincial = '', country = ''] = position.split('|');
  const { userMgr } = reg;
  Object.assign(userMgr, { city, provincial, country, flag: userMgr.flag | MOVED });
}
