const [FIRST_PAUSE, LONGEST_PAUSE] = [1000, 10_000];
/** Milliseconds of failures after which the player hears of it. A train is through most tunnels by then. */
const PATIENCE = 10_000;

/**
 * Repeats work that fails, after a second and then ever later. `onTrouble` is called once, when it goes on, and its
 * result when all is well again.
 */
export async function retry<T>(work: () => Promise<T>, onTrouble: () => () => void): Promise<T> {
  let settle: (() => void) | null = null;
  for (let failures = 0, since = 0; ; ) {
    try {
      const result = await work();
      settle?.();
      return result;
    } catch (error) {
      console.warn(error);
    }
    if (!failures++) since = performance.now();
    if (!settle && performance.now() - since > PATIENCE) settle = onTrouble();
    await new Promise(done => setTimeout(done, Math.min(FIRST_PAUSE * 2 ** (failures - 1), LONGEST_PAUSE)));
  }
}
