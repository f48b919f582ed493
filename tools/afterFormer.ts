import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';

/** In milliseconds. */
const LOOK_EVERY = 500;

/**
 * Whoever stops npm has his prompt back at once, while the game still waits for its players. One that he starts right
 * then, as a script does, begins when the former one has ended. Its world is what tells, or its port alone where he has
 * copied back another world meanwhile; `patience` in milliseconds.
 */
export async function afterFormer<T>(begin: () => Promise<T>, port: number, patience: number): Promise<T> {
  const latest = performance.now() + patience;
  let isTold = false;
  const wait = async (reason: string) => {
    if (!isTold) console.log(`${reason}: this one waits for its end ...`);
    isTold = true;
    await sleep(LOOK_EVERY);
  };
  // Before the world is touched: the former one may still write there.
  while (performance.now() < latest && (await isTaken(port))) {
    await wait(`Port ${port} is taken, perhaps by a game that is just being stopped`);
  }
  for (;;) {
    try {
      return await begin();
    } catch (error) {
      if (!String(error).includes('plays in this world') || performance.now() > latest) throw error;
      await wait('Another game still plays in this world');
    }
  }
}

/** Whatever else is wrong with it is said by who wants to have it. */
async function isTaken(port: number): Promise<boolean> {
  const probe = createServer();
  try {
    await once(probe.listen(port), 'listening');
    probe.close();
    return false;
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  }
}
