import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { townNews } from '../../server/news';
import { offers } from '../../server/requests/offers';
import { news } from '../../server/unions';
import { noticeType } from '../../src/core/enums/home';
import { zh } from '../../src/core/texts/zh';
import { activityKind } from '../../src/player/activities';
import { tables } from '.';
import { ACHIEVEMENTS } from './achievements';
import { DAILY } from './dailyTasks';
import { type Goal, inWords } from './goals';
import { MAIN_LINE } from './mainLine';
import { OPENING_DAYS } from './openingEvent';

const root = join(import.meta.dirname, '../..');
const sources = ['assets/tables', 'server', 'src'].flatMap(folder =>
  (readdirSync(join(root, folder), { recursive: true }) as string[])
    .filter(file => /\.tsx?$/.test(file) && !/\.(test|sample)\./.test(file))
    .map(file => ({ file: `${folder}/${file}`, source: readFileSync(join(root, folder, file), 'utf8') })),
);

type Aim = Pick<Goal, 'text' | 'counts' | 'target' | 'of'>;

const aims: Aim[] = [
  ...MAIN_LINE,
  ...DAILY,
  ...OPENING_DAYS.flat(),
  ...ACHIEVEMENTS.flatMap(({ goals }) => goals),
  ...Object.values(tables.TargetDB).map(({ content, counts, param1 }) => ({ text: content, counts, target: param1 })),
  ...Object.values(tables.RichBoxDB).map(({ content, counts, param2 }) => ({ text: content, counts, target: param2 })),
];

/** Any of these tells the player how far he has to go. */
function targetsOf({ counts, target }: Aim): string[] {
  const amount = Number(target);
  const words = [inWords(amount), `${amount}`];
  if (counts === 'identity') return [`“${tables.StatusDB[amount]!.name}”`];
  if (counts !== 'stages') return words;
  const last = Object.values(tables.MissionDB).findLast(({ pointid }) => pointid <= amount)!;
  const isEndOfChapter = tables.MissionDB[amount + 1]?.chapter !== last.chapter;
  return [...words, `“${last.name}”`, ...(isEndOfChapter ? [`“${last.chaptername}”`] : [])];
}

const nameOf = (id: number) => tables.BuildBaseDB[id]?.name ?? tables.TalentDB[id]?.name ?? '';

test('a task says what it asks for', () => {
  const isTold = (aim: Aim) =>
    targetsOf(aim).some(words => aim.text.includes(words)) || (Number(aim.target) === 1 && !/\d/.test(aim.text));
  expect(aims.filter(aim => !isTold(aim) || !aim.text.includes(nameOf(aim.of ?? 0)))).toEqual([]);
});

test('a gift for nothing says when its diamonds come back', () => {
  const tiers = offers.timed!.find(({ activityType }) => activityType === activityKind.FREE_GIFT)!.tiers;
  const words = tiers.map(({ param1 }) => tables.GoodsDB[tables.MallDB[Number(param1)]!.goodsId]!.introduct);
  expect(words).toEqual(tiers.map(({ param2 }) => expect.stringContaining(`${param2}天后`)));
});

/** What things were called before they got the name by which everybody knows them now. */
const FORMER_NAMES = {
  商战试炼: /商业试炼/,
  贸易战争: /贸易战(?!争)/,
  升星: /突破(?!自我)/,
  商会副本: /商会对手/,
  人才兑换: /人才市场/,
  七日庆: /开业大典|开服大礼/,
  超值特惠: /特惠礼包/,
  秘笈: /兵法/,
  商会: /财团/,
  副会长: /副组长/,
  强化零件: /改装零件/,
  改装: /调校/,
  投资次数: /投资机会/,
  点赞: /送红心/,
};

test('a thing has one name', () => {
  const found = Object.entries(FORMER_NAMES).flatMap(([name, former]) =>
    sources.filter(({ source }) => former.test(source)).map(({ file }) => `${file}: ${name}, not ${former.source}`),
  );
  expect(found).toEqual([]);
});

/** How many values stand behind the first one of a call. */
const valuesIn = (rest: string) =>
  (rest.replace(/\([^()]*\)|\[[^\]]*\]|\{[^}]*\}/g, '').match(/,(?=\s*\S)/g) ?? []).length;

test('texts and news get a value for each of their gaps', () => {
  const texts: Record<string, string> = zh;
  const calls = sources.flatMap(({ source }) => [
    ...[...source.matchAll(/lang\.get\(\s*'(\w+)'((?:[^()]|\([^()]*\))*)\)/g)].map(([call, key, rest]) => {
      const gaps = new Set(texts[key!]!.match(/\{\d\}/g)).size;
      return { call, gaps, values: valuesIn(rest!) };
    }),
    ...[...source.matchAll(/report\(game, union, news\.(\w+)(.*)\);/g)].map(([call, key, rest]) => {
      const { content } = tables.SystemNoticeDB[news[key as keyof typeof news]]!;
      return { call, gaps: content.split('|').length - 1, values: valuesIn(rest!) };
    }),
    ...[...source.matchAll(/announce\(game, \w+, townNews\.(\w+)(.*)\);/g)].map(([call, key, rest]) => {
      const { content } = tables.SystemNoticeDB[townNews[key as keyof typeof townNews]]!;
      // The name comes by itself.
      return { call, gaps: content.split('|').length - 2, values: valuesIn(rest!) };
    }),
  ]);
  expect(calls.length).toBeGreaterThan(50);
  expect(calls.filter(({ gaps, values }) => gaps > values)).toEqual([]);
});

test('each notice has somebody who sends it', () => {
  const [TO_A_FRIEND, TO_THE_TOWN] = [1, 201];
  const sent = [TO_A_FRIEND, noticeType.LUCKY_WHEEL, TO_THE_TOWN, ...Object.values(townNews)];
  const known = [...sent, ...Object.values(news)].sort((a, b) => a - b);
  expect(Object.keys(tables.SystemNoticeDB).map(Number)).toEqual(known);
  const said = sources.map(({ source }) => source).join('\n');
  const names = [
    ...Object.keys(townNews).map(key => `townNews.${key}`),
    ...Object.keys(news).map(key => `news.${key}`),
  ];
  expect(names.filter(name => !new RegExp(`\\b${name}\\b`).test(said))).toEqual([]);
});
