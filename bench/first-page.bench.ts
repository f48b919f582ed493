import { atMost } from './results';
import { costOf } from './visits';

const LIMIT = { time: 700, traffic: 0.5 };

/** From the address to a login button that can be tapped. */
export default async function firstPage() {
  const { time, traffic } = await costOf(async ({ login }) => login);
  return [atMost(LIMIT.time, 'first-page', time, 'ms'), atMost(LIMIT.traffic, 'first-page-size', traffic, 'MB')];
}
