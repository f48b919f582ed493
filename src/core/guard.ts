/** Takes the errors that must not stop their surroundings. The bootstrap puts the error reporter here. */
export const faults = { handler: (error: unknown): void => console.error(error) };

/** Runs one of several independent pieces of work; what it throws is reported and the others go on. */
export function guard<T>(work: () => T): T | undefined {
  try {
    return work();
  } catch (error) {
    faults.handler(error);
    return undefined;
  }
}
