import { BuildManagDB } from '../../tables/managers';
import { MissionDB } from '../../tables/missions';
import { BusinessBossDB } from '../../tables/trials';
import { type Dress, GREY, type Person, type Sex } from '../people/options';

interface Named {
  name: string | undefined;
  /** What is said of him. */
  words?: string;
  /** Where he is met. */
  place?: string;
}

/** Managers and rivals by the names of their pictures. */
const NAMES = new Map<string, Named>([
  ...Object.values(BuildManagDB).map(
    ({ id, name, description }) => [`${id}`, { name, words: description, place: '经理' }] as const,
  ),
  ...Object.values(BusinessBossDB).flatMap(({ bossIcon, bossName, name: place }) => {
    const names = bossName.split(';');
    return bossIcon.split(';').map((icon, i) => [icon.split('=')[0]!, { name: names[i], place }] as const);
  }),
  ...Object.values(MissionDB).flatMap(({ bossIcon, enmyname, enmypic }) => {
    const names = enmyname.split(';');
    const crowd = enmypic.split(';').slice(0, -1);
    const [boss = '', companion = ''] = bossIcon.split(';');
    return [
      [boss, { name: names.at(-1) }] as const,
      [companion, { name: names[0] }] as const,
      ...crowd.map((figure, wave) => [`${100 * Number(figure) + 1}`.padStart(5, '0'), { name: names[wave] }] as const),
    ];
  }),
]);

const WOMAN = /[她姐妈婆姨娘女]|夫人|小姐|公主|西施|天后|老太|名媛|主编|若叶/;
const MAN = /[他哥叔佬龙雄]|先生|爵|大王|老人|老[五周桨潘张钟]|小六|大胡子|少年|管家|王$/;
const OLD = /老[人太爵夫首年]|婆/;
const BEARDED = /胡子|老人|老爵/;

/** The first that fits. Everybody else stands behind a stall. */
const DRESSES: readonly [RegExp, Dress][] = [
  [/爵|公主|女[王皇主]|夫人|名媛|王$/, 'noble'],
  [/博士|专家|测量|矿工/, 'scientist'],
  [/教练|冠军|骑|驴友|雪上|飞侠|快手|健身|拉力/, 'athlete'],
  [/领舞|主播|天后|黄牛|游客|选秀|模特|钢琴/, 'star'],
  [/秘书|[会行]长|侦探|拍卖|盖章|期货|推销|前台|先生|总|编|记者|保镖|翻译|主席|首富|舱|船长|加班|无名/, 'entrepreneur'],
  [/经理|上班|豪门|股市|时装|黑客|董事|律师|会计|管家|规划|收藏/, 'entrepreneur'],
];

/** A grandmother doesn't look like a grandfather. Most names suit anybody. */
export function sexOf(picture: string): Sex | undefined {
  const { name = '', words = '' } = NAMES.get(picture) ?? {};
  if (WOMAN.test(name + words)) return 'f';
  return MAN.test(name + words) ? 'm' : undefined;
}

/** Who sells breakfast wears no crown. */
export function looksOf(picture: string): Partial<Person> {
  const { name, place = '' } = NAMES.get(picture) ?? {};
  if (!name) return {};
  const [, profession = 'trader'] = DRESSES.find(([names]) => names.test(place + name)) ?? [];
  return { profession, beard: BEARDED.test(name), ...(OLD.test(name) && { hairColour: GREY }) };
}

const ANIMALS: readonly [RegExp, icon: string][] = [
  [/猫/, 'cat'],
  [/犬/, 'dog'],
  [/鸭子/, 'duck'],
  [/蟹/, 'crab'],
  [/企鹅/, 'penguin'],
  [/章鱼/, 'octopus'],
  [/兔/, 'rabbit'],
];

/** Whoever says "嘎" is a duck. */
export const animalOf = (picture: string) => ANIMALS.find(([names]) => names.test(NAMES.get(picture)?.name ?? ''))?.[1];
