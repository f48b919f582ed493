import english from 'naughty-words/en.json';
import chinese from 'naughty-words/zh.json';

declare module './registry' {
  interface Registry {
    dirty: typeof ShieldStrData;
  }
}

/** Shorter English words stand inside harmless ones, except for these. */
const SHORTEST = 5;
const SHORT = ['fuck', 'shit', 'cunt', 'slut', 'porn', 'nmsl', 'cnm', '🖕'];
/** What people write most, and the list doesn't know. */
const UNLISTED = ['傻B', '傻b', '煞笔', '草泥马', '操蛋', '去你妈', '狗日的', '死全家', '脑残'];

/** Rude wherever they stand. All other single characters belong to everyday words, such as milk tea. */
const ALWAYS_RUDE = '妓屄屌肏㞗閪';
/** What stands within harmless words more often than alone, or is one: 13.5, 你妈妈的味道, 西瓜批发, 狗狗日常, specialist. */
const EVERYDAY = [
  ...['13点', '13.', '刚度', '卖比', '口肯', '处女', '成人', '日批', '激情', '祖宗', '老二', '靠背', '靠北', '机八'],
  ...['妈的', '妈妈的', '娘的', '老味', '老母', '瓜批', '日你', '你全家', '他奶奶', '月经', '外阴', '包皮'],
  ...['贝肉', '小肉粒', '肥西', '鬼公', 'cialis', 'rapist', 'rimming', 'semen', 'twink'],
  ...['狗日', '后庭', '花柳', '密洞', '懒叫', '懒教', '十三点', '撒尿', '屁股'],
  ...['你妈', '他妈', '你娘', '他娘', '妈比', '靠爸', '靠母', '干你', '册那'],
];
const isRude = (word: string) => (word.length > 1 ? !EVERYDAY.includes(word) : ALWAYS_RUDE.includes(word));

/** They are looked for as they are written. */
const inEachCase = (word: string) => [word, word.charAt(0).toUpperCase() + word.slice(1), word.toUpperCase()];
const long = english.filter(word => word.length >= SHORTEST && isRude(word));

/** Words that names and chat pop-ups must not hold. The mask goes through them in this order. */
export const ShieldStrData = {
  shieldStr: [...new Set([...chinese.filter(isRude), ...UNLISTED, ...[...long, ...SHORT].flatMap(inEachCase)])],
};
