const told = new Set<string>();

/** Says once that outside data was of no use. The game goes on as if it were absent. */
export function complain(what: string, error?: unknown): void {
  if (told.has(what)) return;
  told.add(what);
  console.warn(what, error ?? '');
}
