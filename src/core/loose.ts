/** Tables and records mix numbers with their texts, so that 3 and "3" have to count as equal. */
// biome-ignore lint/suspicious/noDoubleEquals: the one place that compares loosely
export const isSame = (a: unknown, b: unknown): boolean => a == b;

/** Does the row have every value that is asked for? */
export function matches(row: object, wanted: object): boolean {
  return Object.entries(wanted).every(([field, value]) => isSame(Reflect.get(row, field), value));
}
