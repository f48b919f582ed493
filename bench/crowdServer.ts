/** A game server in a process of its own, so that whoever measures it takes none of its time. */
import { serve } from '../server/serve';

const { port } = await serve({ folder: process.argv[2] });
process.send?.(port);
// Whoever measures may be ended before he can end it.
process.on('disconnect', () => process.exit());
process.on('message', () => {
  globalThis.gc?.();
  // What is in use, not what the process has reserved: that wavers by tens of megabytes without a leak.
  const { heapUsed, external } = process.memoryUsage();
  process.send?.((heapUsed + external) / 2 ** 20);
});
