/** A number, or its decimal text: attribute pushes store the text. Compare and add through `num` or `reg.arith`. */
export type Num = number | string;

/** No field of a record holds a larger whole number. */
export const LARGEST = 2 ** 31 - 1;

/** The number behind a text or a flag; 0 for anything that is none. */
export const num = (value: Num | boolean | null | undefined): number => Number(value) || 0;

/** Without the crumbs of binary fractions: 23.2 instead of 23.200000000000003. */
export const tidy = (value: number): number => Number(value.toFixed(5));

/** Copies what a record carries onto the target. Absent fields arrive as null and leave the old value alone. */
export function merge<T extends object>(target: T, record: object): T {
  for (const [name, value] of Object.entries(record)) if (value != null) Reflect.set(target, name, value);
  return target;
}

export const sum = (values: number[]): number => values.reduce((total, value) => total + value, 0);

/** The list with the entry in its predecessor's place, or at the end; without either when it is not to be kept. */
export function replaced<T>(list: T[], entry: T, key: keyof T, isKept = true): T[] {
  const index = list.findIndex(old => old[key] === entry[key]);
  if (!isKept) return list.filter((_, i) => i !== index);
  return index < 0 ? [...list, entry] : list.with(index, entry);
}
