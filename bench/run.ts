/** Runs one measurement and prints each of its results as a line of JSON. */
import type { Result } from './results';

/** Milliseconds that a browser has to close. */
const FAREWELL = 2000;
// Told to end, it closes its browser, and would wait for pages that are gone.
process.once('SIGTERM', () => setTimeout(() => process.exit(1), FAREWELL));

const { default: measure }: { default: () => Promise<Result | Result[]> } = await import(
  `./${process.argv[2]}.bench.ts`
);
const results = [await measure()].flat();
for (const result of results) console.log(JSON.stringify(result));
// What a measurement leaves open must not keep the process.
process.exit(results.every(result => result.holds) ? 0 : 1);
