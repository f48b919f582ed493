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
/** Insults that stand within harmless words more often than alone: 13.5, 妈妈的味道, 姑娘的店, 西瓜批发, 这个月经营得不错. */
const EVERYDAY = [
  ...['13点', '13.', '刚度', '卖比', '口肯', '处女', '成人', '日批', '激情', '祖宗', '老二', '靠背', '靠北', '机八'],
  ...['妈的', '妈妈的', '娘的', '老味', '老母', '瓜批', '日你', '你全家', '他奶奶', '月经', '外阴', '包皮'],
  ...['贝肉', '小肉粒', '肥西', '鬼公'],
];
const isRude = (word: string) => (word.length > 1 ? !EVERYDAY.includes(word) : ALWAYS_RUDE.includes(word));

/** Words that names and chat pop-ups must not hold. The mask goes through them in this order. */
export const ShieldStrData = {
  shieldStr: [...chinese.filter(isRude), ...english.filter(word => word.length >= SHORTEST)],
};
