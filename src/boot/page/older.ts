/**
 * What lists, texts and records can do since the years 2021 to 2023. Windows 7 and the web views of many apps stay with
 * browsers that are a little older, and run all the rest of the game.
 */
export const lists = {
  at(this: ArrayLike<unknown>, index: number): unknown {
    return this[index < 0 ? this.length + index : index];
  },

  findLast(this: unknown[], fits: (entry: unknown, index: number) => unknown): unknown {
    return this[this.findLastIndex(fits)];
  },

  findLastIndex(this: unknown[], fits: (entry: unknown, index: number) => unknown): number {
    let index = this.length - 1;
    while (index >= 0 && !fits(this[index], index)) index--;
    return index;
  },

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

export const hasOwn = (record: object, key: PropertyKey) => Boolean(Reflect.getOwnPropertyDescriptor(record, key));

for (const [owner, methods] of [
  [Array.prototype, lists],
  [String.prototype, { at: lists.at }],
  [Object, { hasOwn }],
] as const) {
  for (const [name, value] of Object.entries(methods)) {
    if (!(name in owner)) Object.defineProperty(owner, name, { value, configurable: true });
  }
}

/** What the game has caught reaches the page's own handler all the same. */
if (!('reportError' in globalThis)) {
  Object.assign(globalThis, {
    reportError(error: unknown) {
      setTimeout(() => {
        throw error;
      });
    },
  });
}
