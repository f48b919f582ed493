import english from 'naughty-words/en.json';
import chinese from 'naughty-words/zh.json';

declare module './registry' {
  interface Registry {
    dirty: typeof ShieldStrData;
  }
}

/** Shorter English words stand inside harmless ones. */
const SHORTEST = 5;

/** Rude wherever they stand. All other single characters belong to everyday words, such as milk tea. */
const ALWAYS_RUDE = '妓屄屌肏㞗閪';
/** Insults that are also a time of day, or the beginning of many a number. */
const NUMBERS = ['13点', '13.'];
const isRude = (word: string) => (word.length > 1 ? !NUMBERS.includes(word) : ALWAYS_RUDE.includes(word));

/** Words that names and chat pop-ups must not hold. The mask goes through them in this order. */
export const ShieldStrData = {
  shieldStr: [...chinese.filter(isRude), ...english.filter(word => word.length >= SHORTEST)],
};
