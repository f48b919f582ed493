import type { Player } from './player';
import { titlePlace } from './titles';
import { anyOf } from './whims';

/** How the made-up people talk: each has a temper of his own and keeps to it. */
const TEMPERS = [
  [
    '今天的煎饼摊又排到街角了，谁家的员工在摸鱼？',
    '我先睡了，钱自己会长大的',
    '数到一半睡着了，又得从头数',
    '求一位会做奶茶的人才，我的珍珠总是煮成弹珠',
  ],
  [
    '有人合作吗？我出钱，你出主意，亏了算缘分',
    '排行榜上见，输的请喝豆浆',
    '刚升了身份，回头一看，名片还没印',
    '我的车队昨晚又赢了，主要靠喇叭响',
  ],
  [
    '新来的朋友，先把员工招满，听我的没错',
    '路过给大家点个赞，和气生财',
    '谁家缺人手？我这儿有位厨师闲着',
    '下雨了，记得把招牌收进来',
  ],
  [
    '谁的跑车停在我家花店门口？香味都变了',
    '商会今晚吃什么？别又是会议',
    '又涨价了！哦，是我自己涨的',
    '豪宅点到手酸，管家终于来上班了',
  ],
  [
    '账本第三页少了两个铜板，今晚谁也别想走',
    '一枚一枚地存，一栋一栋地盖',
    '折扣我算过了，还是不买最划算',
    '有零钱的换一下，我只收新的',
  ],
];

/** What each of them answers to whatever a friend writes. */
const ANSWERS = [
  ['刚醒，你说到哪了？', '嗯嗯，等我泡杯茶慢慢看', '好，明天一早就办，如果醒得来'],
  ['行，算我一份！', '这个主意值一座楼', '先干了再说，账回头算'],
  ['你忙你的，缺人手跟我说', '说得好，给你点个赞', '别急，生意是慢慢熬出来的'],
  ['哈哈哈，笑得我把算盘打翻了', '真的假的？我要去告诉花店', '小声点，隔壁在听'],
  ['免费的吗？免费我就来', '我先记在账上', '三个铜板，不能再少了'],
];

const pickFrom = (voices: string[][], { playerId }: Player): string => anyOf(voices[playerId % voices.length]!)!;

export const lineOf = (person: Player): string => pickFrom(TEMPERS, person);
export const answerOf = (person: Player): string => pickFrom(ANSWERS, person);

/** How a line names its writer. */
export const speaker = (player: Player) => ({
  sendId: player.playerId,
  sendName: player.playerName,
  headUrl: player.headUrl,
  ranks: String(player.identityId),
  titleId: player.identityId,
  titleName: titlePlace(player),
  unionName: player.unionName,
  city: player.city,
  vipLevel: player.vipLevel,
});

/** What goes into the gaps of a notice's sentence. "|" keeps them apart, so a name must bring none. */
export const gaps = (...values: (string | number)[]): string =>
  values.map(value => String(value).replaceAll('|', '｜')).join('|');
