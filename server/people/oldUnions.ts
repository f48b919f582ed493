import { reg } from '../../src/core/registry';
import { newUnion, type Union } from '../unions';
import { UNIONS } from './Population';

/** The unions that the town has always had, by their ids. */
export const oldUnions = (): Record<number, Union> =>
  Object.fromEntries(UNIONS.map((name, index) => [index + 1, oldUnion(name, index)]));

const MOTTOS = [
  '早起的老板有豆浆喝。',
  '一个铜板也是钱，两个铜板是两份钱。',
  '三点开会，三点零五分散会。',
  '天黑了，正好出发。',
  '有话好说，有事敲铃。',
  '路长不怕，边走边吃。',
  '冬天不加班，除非炉子在公司。',
  '顺风的时候记得收衣服。',
  '不求最大，但求刚好。',
  '百味人生，先来碗面。',
];

/** For members only. */
const NOTICES = [
  '先建设，后打副本，最后吃早点。',
  '捐了多少都记着账，月底念给大家听。',
  '今天的会改到明天，明天的会取消。',
  '夜里打副本的，记得给守夜的留碗汤。',
  '铃响三声开饭，迟到的坐门口。',
  '新来的先认路，再认人，再认点心。',
  '炉子旁边的位子，留给今天出力最多的人。',
  '风向好，今天适合升级建筑。',
  '人少事情多，每人多搬一块砖。',
  '今天轮到谁煮面？请在会里喊一声。',
];

/** The first are the largest. */
function oldUnion(name: string, index: number): Union {
  const level = UNIONS.length + 2 - index;
  return {
    ...newUnion(index + 1, name),
    outNotice: MOTTOS[index]!,
    innerNotice: NOTICES[index]!,
    isAllowRandomJoin: index % 2 === 1,
    experience: reg.db.Union[level - 1]!.Experience,
    wealth: 500 * level ** 2,
  };
}
