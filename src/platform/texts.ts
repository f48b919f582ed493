type Accessors<N extends string> = { [K in N as `get${K}`]: () => string } & {
  [K in N as `set${K}`]: (text: string) => void;
};

/** A class with `getX` and `setX` for each name. What was never set reads as the empty text, a host's number as its digits. */
export function texts<N extends string>(...names: N[]): new () => Accessors<N> {
  class Texts {
    private readonly texts: Partial<Record<N, string>> = {};

    static {
      for (const name of names) {
        Object.assign(Texts.prototype, {
          [`get${name}`](this: Texts) {
            return this.texts[name] ?? '';
          },
          [`set${name}`](this: Texts, text: string) {
            this.texts[name] = String(text ?? '');
          },
        });
      }
    }
  }
  return Texts as unknown as new () => Accessors<N>;
}
