import type { systemGoToId } from '../src/core/enums/home';

/** Ways into each tab and feature. */
export const WAYS = [
  'INVEST',
  'COOPERATION',
  'RICH_SHOP',
  'CONSORTIUM',
  'MISSION',
  'TALENT',
  'COLLEGE',
  'VEHICLE',
  'VEHICLE_SHOW',
  'UNION',
  'TRADE_WAR',
  'CONSORTIUM_BOSS',
  'SHOP_DIAMOND',
  'LUCK_POOL',
  'SIGNIN',
  'ACTIVITY_REWARD',
  'ACTIVITY_OPEN_SERVER',
  'RANK',
  'FAMOUS',
  'CHAT',
  'TASK_DAILY',
  'IDENTITY',
] as const satisfies (keyof typeof systemGoToId)[];
