/**
 * How lists copy themselves since 2023. Windows 7 and the web views of many apps stay with browsers that are a little
 * older, and run all the rest of the game.
 */
const copying = {
  toReversed(this: unknown[]): unknown[] {
    return [...this].reverse();
  },

  toSorted(this: unknown[], order?: (one: unknown, other: unknown) => number): unknown[] {
    return [...this].sort(order);
  },

  with(this: unknown[], index: number, entry: unknown): unknown[] {
    const copy = [...this];
    copy.splice(index, 1, entry);
    return copy;
  },
};

for (const [name, value] of Object.entries(copying)) {
  if (!(name in Array.prototype)) Object.defineProperty(Array.prototype, name, { value, configurable: true });
}

export {};
