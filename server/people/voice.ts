import type { Player } from '../player';
import type { Reply } from '../protocol';
import { badgeOf } from '../titles';
import { anyOf } from './whims';

export type Line = Reply<'M_ID_SYNC_WORLD_TALK'>;

/** How the made-up people talk: each has a temper of his own and keeps to it. */
const TEMPERS = [
  [
    '今天的煎饼摊又排到街角了，谁家的员工在摸鱼？',
    '我先睡了，钱自己会长大的',
    '数到一半睡着了，又得从头数',
    '求一位会做奶茶的人才，我的珍珠总是煮成弹珠',
    '闹钟响了三遍，第三遍是我自己唱的',
    '下午茶续到了晚饭，算不算加班？',
    '我的管家比我早起两个小时，真可怕',
    '今天只做一件事，做完了，晚安',
    '窗外的红包车过去了，我还在找拖鞋',
    '谁能替我开个会？只要点头就行',
    '躺椅到货了，公司从此有了战略高度',
    '招牌上的灯坏了一个字，客人反而多了',
  ],
  [
    '有人合作吗？我出钱，你出主意，亏了算缘分',
    '排行榜上见，输的请喝豆浆',
    '刚升了身份，回头一看，名片还没印',
    '我的车队昨晚又赢了，主要靠喇叭响',
    '下个月我要买下整条街，这个月先买把伞',
    '商战缺对手，报名的排左边',
    '云顶山庄的椅子我坐过，有点凉',
    '赚速又破纪录了，记录的人说他手酸',
    '谁说小店做不大？我家门都加宽了',
    '论坛抢到第一排，离茶点最近的那种',
    '谈判只用了三句话，前两句是你好',
    '今天目标：超过昨天的我，他还挺难对付',
  ],
  [
    '新来的朋友，先把员工招满，听我的没错',
    '路过给大家点个赞，和气生财',
    '谁家缺人手？我这儿有位厨师闲着',
    '下雨了，记得把招牌收进来',
    '多煮了一锅汤，敲门就有',
    '每日任务别忘了领，我替你们着急',
    '花店今天送花，一人一枝，不许挑',
    '邻居开张，我去站了半天，假装排队',
    '人才要多夸，夸完再升级，效果更好',
    '灯笼借出去三盏，回来了五盏，谁的？',
    '祝今天第一次来镇上的人，找到好铺面',
    '修好了路口的长椅，累了就坐坐',
  ],
  [
    '谁的跑车停在我家花店门口？香味都变了',
    '我家的算盘会唱歌，就是账不对',
    '又涨价了！哦，是我自己涨的',
    '豪宅点到手酸，管家终于来上班了',
    '听说有人在幸运池里钓鱼，还钓到了',
    '隔壁老板笑了一整天，我去查查他卖什么',
    '猫坐上了收银台，今天营业额翻倍',
    '有人拿我的名片垫桌脚，桌子稳了，我红了',
    '谣言说我很有钱，请大家继续传',
    '裁缝把我的西装做大了，他说要留发展空间',
    '贸易船上少了一箱辣椒，全船都在哭',
    '刚才那声巨响是面包房，新品，别怕',
  ],
  [
    '账本第三页少了两个铜板，今晚谁也别想走',
    '一枚一枚地存，一栋一栋地盖',
    '折扣我算过了，还是不买最划算',
    '有零钱的换一下，我只收新的',
    '灯关一半，客人照样看得见价钱',
    '免费试吃我去了四次，第五次换了帽子',
    '有人要合买一份礼包吗？盒子归我',
    '今天没花钱，感觉比赚钱还好',
    '红包抢到一钻，先存定期',
    '雨水也是水，我家茶馆今天特价',
    '旧招牌翻个面，又是一家新店',
    '谁捡到一枚铜板？上面有我的牙印',
  ],
];

/** What is said among the members of a union. */
const AMONG_MEMBERS = [
  '今天的建设做了吗？就差你那一块砖',
  '谁去看看对手还剩多少血，我先热个身',
  '会议改在茶馆，原因是茶馆有点心',
  '副会长的椅子又响了，该上油了',
  '商会升级了请喝汤，说话算话',
  '新人别客气，进门左手边是饼干',
  '打副本别忘了换人，别都挤在门口',
  '我捐了，账本记得写大一点',
  '宴会几点开？我从早上开始没吃',
  '商店里上新货了，贡献省着点花',
  '谁把公告写得这么客气，我都不敢迟到',
  '隔壁商会在偷看我们，大家坐直',
  '今晚打对手，缺一个负责喊加油的',
  '会长说得对，虽然我没听清',
  '仓库钥匙在花盆底下，别告诉别人',
  '咱们排名又近了一步，鞋带系紧',
  '谁有空带带新来的，包教包会包饭',
  '旗子洗好了，颜色淡了一点点',
  '帮忙的都记在心里，没帮的也记着呢',
  '散会！哦，还没开？那开始吧',
];

/** What each of them answers to whatever a friend writes. */
const ANSWERS = [
  ['刚醒，你说到哪了？', '嗯嗯，等我泡杯茶慢慢看', '好，明天一早就办，如果醒得来'],
  ['行，算我一份！', '这个主意值一座楼', '先干了再说，账回头算'],
  ['你忙你的，缺人手跟我说', '说得好，给你点个赞', '别急，生意是慢慢熬出来的'],
  ['哈哈哈，笑得我把算盘打翻了', '真的假的？我要去告诉花店', '小声点，隔壁在听'],
  ['免费的吗？免费我就来', '我先记在账上', '三个铜板，不能再少了'],
];

const ofTemper = (voices: string[][], { playerId }: Player): string[] => voices[playerId % voices.length]!;

/** Something that nobody has said lately; nothing when he has nothing new to say. */
const fresh = (sentences: string[], said: Line[]): string | undefined =>
  anyOf(sentences.filter(sentence => said.every(({ content }) => content !== sentence)));

export const lineOf = (person: Player, said: Line[]) => fresh(ofTemper(TEMPERS, person), said);
export const lineAmongMembers = (said: Line[]) => fresh(AMONG_MEMBERS, said);
/** Whatever he answers, he has not just said it. */
export const answerOf = (person: Player, last?: string): string =>
  anyOf(ofTemper(ANSWERS, person).filter(answer => answer !== last))!;

/** How a line names its writer. */
export const speaker = (player: Player) => ({
  sendId: player.playerId,
  sendName: player.playerName,
  ...badgeOf(player),
  ranks: String(player.identityId),
  vipLevel: player.vipLevel,
});

/** What goes into the gaps of a notice's sentence. "|" keeps them apart, so a name must bring none. */
export const gaps = (...values: (string | number)[]): string =>
  values.map(value => String(value).replaceAll('|', '｜')).join('|');
