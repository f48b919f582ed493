import { atMost } from './results';
import { costOf } from './visits';

const LIMIT = { time: 700, traffic: 3 };

/** From the login button into the town; the traffic is that of the whole visit. */
export default async function firstTown() {
  const { time, traffic } = await costOf(async ({ hand, traffic }) => {
    await hand.logIn('demo');
    const begun = Date.now();
    await hand.page.waitForFunction(() => reg?.ui.main);
    return { time: Date.now() - begun, traffic: traffic() };
  });
  return [atMost(LIMIT.time, 'first-town', time, 'ms'), atMost(LIMIT.traffic, 'first-town-size', traffic, 'MB')];
}
