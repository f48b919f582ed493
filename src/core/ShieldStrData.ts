declare module './registry' {
  interface Registry {
    dirty: typeof ShieldStrData;
  }
}

/** Words that names and chat pop-ups must not hold. */
export const ShieldStrData = {
  shieldStr: [] as string[],
};
