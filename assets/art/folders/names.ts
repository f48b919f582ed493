import { BuildManagDB } from '../../tables/managers';
import { MissionDB } from '../../tables/missions';
import { BusinessBossDB } from '../../tables/trials';
import type { Sex } from '../people/options';

/** What managers and rivals are called, and what is said of them, by the names of their pictures. */
const NAMES = new Map<string, string | undefined>([
  ...Object.values(BuildManagDB).map(({ id, name, description }) => [`${id}`, name + description] as const),
  ...Object.values(BusinessBossDB).flatMap(({ bossIcon, bossName }) => {
    const names = bossName.split(';');
    return bossIcon.split(';').map((icon, place) => [icon.split('=')[0]!, names[place]] as const);
  }),
  ...Object.values(MissionDB).flatMap(({ bossIcon, enmyname, enmypic }) => {
    const names = enmyname.split(';');
    const crowd = enmypic.split(';').slice(0, -1);
    return [
      [bossIcon.split(';')[0]!, names.at(-1)] as const,
      ...crowd.map((figure, wave) => [`${100 * Number(figure) + 1}`.padStart(5, '0'), names[wave]] as const),
    ];
  }),
]);

const WOMAN = /[她姐妈婆姨娘女]|夫人|小姐|公主|西施|天后|老太|名媛|主编|若叶/;
const MAN = /[他哥叔佬龙雄]|先生|爵|大王|老[五周桨潘张钟]|小六|大胡子|少年|管家|王$/;

/** A grandmother doesn't look like a grandfather. Most names suit anybody. */
export function sexOf(picture: string): Sex | undefined {
  const name = NAMES.get(picture) ?? '';
  if (WOMAN.test(name)) return 'f';
  return MAN.test(name) ? 'm' : undefined;
}
