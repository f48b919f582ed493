import { setTimeout as sleep } from 'node:timers/promises';

/** In milliseconds. */
const LOOK_EVERY = 500;

/**
 * Whoever stops npm has his prompt back at once, while the game still waits for its players. One that he starts right
 * then, as a script does, begins when the former one has ended. Its world is what tells; `patience` in milliseconds.
 */
export async function afterFormer<T>(begin: () => Promise<T>, patience: number): Promise<T> {
  const latest = performance.now() + patience;
  for (let isTold = false; ; isTold = true) {
    try {
      return await begin();
    } catch (error) {
      const isTaken = String(error).includes('plays in this world');
      if (!isTaken || performance.now() > latest) throw error;
      if (!isTold) console.log('Another game still plays in this world: this one waits for its end ...');
      await sleep(LOOK_EVERY);
    }
  }
}
