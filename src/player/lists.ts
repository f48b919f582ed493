/** The list with the entry in its predecessor's place, or at the end; without either when it is not to be kept. */
export function replaced<T>(list: T[], entry: T, key: keyof T, isKept = true): T[] {
  const index = list.findIndex(old => old[key] === entry[key]);
  if (!isKept) return list.filter((_, i) => i !== index);
  return index < 0 ? [...list, entry] : list.with(index, entry);
}
