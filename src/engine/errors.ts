/** Errors of single steps and listeners go to the page's error handler; the frame goes on. */
export function report(error: unknown): void {
  if (typeof reportError === 'function') reportError(error);
  else console.error(error);
}
