import { systemGoToId } from '../src/core/enums/home';
import { inTown } from './town';

const LIMIT = 500;

/** Ways into each tab and feature. */
const WAYS = [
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

/** What comes over the line when a feature is first opened, each by a player who has seen only the town. */
export default function featureBytes() {
  return inTown(async page => {
    let bytes = 0;
    const network = await page.context().newCDPSession(page);
    await network.send('Network.enable');
    network.on('Network.loadingFinished', ({ encodedDataLength }) => {
      bytes += encodedDataLength;
    });
    const results = [];
    for (const way of WAYS) {
      bytes = 0;
      await page.evaluate(id => reg!.fun.goToLayById(id), systemGoToId[way]);
      await page.waitForTimeout(500);
      await page.waitForLoadState('networkidle');
      const value = bytes / 1000;
      results.push({ name: `feature-bytes ${way}`, value, unit: 'KB', limit: LIMIT, holds: value < LIMIT });
    }
    return results;
  });
}
