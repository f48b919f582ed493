/** What goes on in the town second by second. */
export function loopUpdate(): void {}
