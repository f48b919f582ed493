import { costOf } from './visits';

const LIMIT = { time: 700, traffic: 0.5 };

/** From the address to a login button that can be tapped. */
export default async function firstPage() {
  const { time, traffic } = await costOf(async ({ login }) => login);
  return [
    { name: 'first-page', value: time, unit: 'ms', limit: LIMIT.time, holds: time <= LIMIT.time },
    { name: 'first-page-size', value: traffic, unit: 'MB', limit: LIMIT.traffic, holds: traffic <= LIMIT.traffic },
  ];
}
