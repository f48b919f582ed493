import english from 'naughty-words/en.json';
import chinese from 'naughty-words/zh.json';

declare module './registry' {
  interface Registry {
    dirty: typeof ShieldStrData;
  }
}

/** Shorter English words stand inside harmless ones. */
const SHORTEST = 5;

/** Words that names and chat pop-ups must not hold. The mask goes through them in this order. */
export const ShieldStrData = {
  shieldStr: [...chinese, ...english.filter(word => word.length >= SHORTEST)],
};
