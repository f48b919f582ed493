const [FIRST_PAUSE, LONGEST_PAUSE] = [1000, 10_000];
/** After so many failures the player hears of it. */
const PATIENCE = 3;

/** Repeats work that fails, after a second and then ever later. `onTrouble` is called once, when it goes on. */
export async function retry<T>(work: () => Promise<T>, onTrouble: () => void): Promise<T> {
  for (let failures = 0; ; ) {
    try {
      return await work();
    } catch (error) {
      console.warn(error);
    }
    failures++;
    if (failures === PATIENCE) onTrouble();
    await new Promise(done => setTimeout(done, Math.min(FIRST_PAUSE * 2 ** (failures - 1), LONGEST_PAUSE)));
  }
}
