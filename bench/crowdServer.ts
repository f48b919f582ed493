/** A game server in a process of its own, so that whoever measures it takes none of its time. */
import { serve } from '../server/serve';

const { port } = await serve({ folder: process.argv[2] });
process.send?.(port);
// Whoever measures may be ended before he can end it.
process.on('disconnect', () => process.exit());
process.on('message', () => {
  globalThis.gc?.();
  process.send?.(process.memoryUsage().rss / 2 ** 20);
});
