/*
 * Holds everyday phrases and insults against the banned words, so that a changed list shows both
 * false hits and gaps.
 */
import { expect, test } from 'vitest';
import { ShieldStrData } from './ShieldStrData';

/**
 * Returns the words that hit, so a failure names them. The search minds case, which is why 'Bitch'
 * and 'FUCK' are tried too.
 */
const banned = (text: string) => ShieldStrData.shieldStr.filter(word => text.includes(word));

test.each([
  '老板娘的店',
  '老味道',
  '妈妈的味道',
  '你妈妈喊你回家吃饭',
  '老母鸡汤',
  '西瓜批发',
  '今日你最美',
  '箱包皮具',
  '这个月经营得不错',
  '祝你全家幸福',
  '不靠爸妈靠自己',
  '依靠母亲',
  '我妈比我会做生意',
  '你干你的，我干我的',
  '技能手册那么贵',
  '狗狗日常',
  '午后庭院',
  '桃花柳岸',
  '太懒叫了外卖',
  '撒尿牛丸',
  '欠了一屁股债',
  '13.5',
  'Twinkle',
  'socialist',
])('%s is no insult', text => expect(banned(text)).toEqual([]));

test.each([
  '他妈的',
  '你妈的',
  '去你妈',
  '操你全家',
  '日你妈',
  '干你娘',
  '妈逼',
  '你老母',
  '他奶奶的',
  '狗日的',
  '傻B',
  '死全家',
  'NMSL',
  'asshole',
  'fuckyou',
  'Bitch',
  'FUCK',
])('%s is one', text => expect(banned(text)).not.toEqual([]));
