import { systemGoToId } from '../src/core/enums/home';
import { inTown } from './town';
import { WAYS } from './ways';

const LIMIT = 500;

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
