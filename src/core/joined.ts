/** All that the members of a union have together. */
export type Joined<U> = (U extends unknown ? (one: U) => void : never) extends (all: infer I) => void ? I : never;

/** One object with all that the parts have. A name that two of them have would lose one of its two meanings. */
export function joined<Parts extends object[]>(...parts: Parts): Joined<Parts[number]> {
  const whole = {};
  for (const part of parts) {
    const twice = Object.keys(part).filter(name => name in whole);
    if (twice.length) throw new Error(`Defined twice: ${twice}`);
    Object.assign(whole, part);
  }
  return whole as Joined<Parts[number]>;
}
