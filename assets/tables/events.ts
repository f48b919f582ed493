import { eventType } from '../../src/core/enums/town';
import type { RandomEvent, Table } from '../../src/data/rows';
import { TOWN } from './buildings';
import { prize } from './ids';

interface Question {
  /** Place of the building in the town, from 1. */
  at: number;
  ask: string;
  good: [answer: string, reply: string];
  poor: [answer: string, reply: string];
}

// biome-ignore format: one question a line
const QUESTIONS: Question[] = [
  { at: 1, ask: '有位客人说煎饼里的鸡蛋是方的。', good: ['当场再煎一个圆的', '客人拍了视频，队伍排到了花店。'], poor: ['说这是限量款', '客人买了三个，然后要求签名。'] },
  { at: 1, ask: '酱汁瓶的盖子不见了，而午高峰还有五分钟。', good: ['发动全员趴在地上找', '盖子在您的口袋里。大家都笑了，生意更好了。'], poor: ['直接倒', '倒多了。'] },
  { at: 2, ask: '一个小伙子想买花，但不知道对方喜欢什么。', good: ['每种送他一朵', '三个月后，他们来订婚礼用的花。'], poor: ['推荐最贵的', '对方对它过敏。'] },
  { at: 2, ask: '送花的单车爆胎了，新娘还有二十分钟走红毯。', good: ['抱着花跑过去', '全场起立鼓掌，一半给新娘，一半给您。'], poor: ['等补胎', '红毯走完了，花刚到。'] },
  { at: 3, ask: '有人质问：甜甜圈中间的洞去哪儿了？', good: ['端出一盘“甜甜圈的洞”', '小圆球卖断了货。'], poor: ['解释这是传统', '他听了半小时，没有买。'] },
  { at: 4, ask: '有人要买十层汉堡，可店里的盒子只装得下三层。', good: ['分装四盒，附上图纸', '他拼好后拍照上网，图纸比汉堡还红。'], poor: ['叠好了让他扛走', '走到门口，塌了。'] },
  { at: 5, ask: '一位客人点了“全糖去冰，但不要太甜，也别太热”。', good: ['微笑着做一杯三分糖', '他说这就是他想要的。'], poor: ['照单全做', '他看了看，说想要另一杯。'] },
  { at: 6, ask: '客人睡着了，理发师越剪越高兴，剪过了头。', good: ['告诉他这是今年的流行', '第二天，来了六位指定同款的客人。'], poor: ['递给他一顶帽子', '他戴着帽子走了，没付钱。'] },
  { at: 7, ask: '法棍烤得太硬，已经有人拿去修篱笆。', good: ['改名“百年法棍”', '木匠协会订了两百根。'], poor: ['泡牛奶再卖', '牛奶也硬了。'] },
  { at: 8, ask: '全家福里有人闭眼，每次都换一个人。', good: ['数到二就按快门', '全都睁着眼，只是看起来很惊讶。'], poor: ['画上眼睛', '爷爷看起来像爷爷的爸爸。'] },
  { at: 9, ask: '一个孩子抱着玩具熊不肯走，已经两个小时。', good: ['给熊办一张员工证', '孩子每周都来“看望同事”。'], poor: ['给他换一只便宜的', '整条街都听见了他的意见。'] },
  { at: 10, ask: '敲西瓜的大叔敲了四十分钟，敲出了节奏。', good: ['递给他两根鼓槌', '水果超市的第一场音乐会，座无虚席。'], poor: ['请他轻一点', '他改敲南瓜。'] },
  { at: 11, ask: '有会员要求退年卡，理由是“太累”。', good: ['送他一节躺着上的课', '躺平班爆满，候补名单三页。'], poor: ['给他加练', '他跑得很快，直接跑出了大门。'] },
  { at: 12, ask: '放映机坏了，屏幕上只有一个白点。', good: ['宣布这是艺术片', '影评人给了九点二分。'], poor: ['退票', '退到一半，机器好了。'] },
  { at: 13, ask: '游戏厅最高分被一位老奶奶刷新了。', good: ['请她当形象大使', '全镇的爷爷都来切磋。'], poor: ['检查机器', '机器没问题，是您输了。'] },
  { at: 14, ask: '鹦鹉学会了收银员的口头禅“没零钱了”。', good: ['让它站在收银台', '客人都说不用找了。'], poor: ['教它背菜单', '它背了，而且一直背。'] },
  { at: 15, ask: '客人抱怨海景房看不见海。', good: ['送他一副望远镜', '他看见了海，还看见了隔壁酒店空空的大堂。'], poor: ['说要等涨潮', '他等了三天，房费打了折。'] },
  { at: 16, ask: '新歌手录音时打了个喷嚏。', good: ['保留这一段', '喷嚏成了副歌，全镇都在打。'], poor: ['重录二十遍', '他感冒了。'] },
  { at: 17, ask: '模特反穿着外套走上了T台。', good: ['让后面的人也反着穿', '时尚杂志称之为“年度宣言”。'], poor: ['广播道歉', '没有人注意到，除了听见广播的所有人。'] },
  { at: 18, ask: '试驾的客人已经两天没有回来。', good: ['打电话问他油够不够', '他买下了车，在另一座城市。'], poor: ['派人去追', '现在有两辆车没回来。'] },
];

/** Anybody of the cast may come with these. */
// biome-ignore format: one visitor a line
const VISITORS: [scene: string, line: string, gift: string][] = [
  ['有人背着一袋沉甸甸的东西来敲门。', '路过宝地，带了几块砖，别嫌弃。', prize({ buildingCard: 3 })],
  ['来客清了清嗓子，坐了下来。', '今天想讲讲我这些年的经验，不收钱。', prize({ talentExp: 300 })],
  ['有人一路小跑，还没进门就喊了起来。', '我刚中了彩票，见者有份！', prize({ purse: 1 })],
  ['有人专程来道谢。', '你的煎饼治好了我的周一。', prize({ diamonds: 10 })],
  ['来客左右张望，压低了声音。', '这两张谣言卡是我捡的，内容我没看。真的。', prize({ rumourCard: 2 })],
  ['来客把一个叮当响的纸袋放在桌上。', '修车剩下的零件，装哪儿我忘了，你留着吧。', prize({ strengthenCard: 3 })],
  ['来客翻遍了口袋，里面空空如也。', '我是来投资的，可是我忘了带钱。卡你收着。', prize({ investCard: 1 })],
  ['来客抱着两本书，眼眶有点红。', '这两本手册我看完了，最后一页有点感人。', prize({ skillBook: 2 })],
  ['来客的鞋子湿漉漉的，一步一个脚印。', '许愿池边捡的，希望它的愿望还没用完。', prize({ luckTicket: 1 })],
  ['来客递来两张纸，边角抚得平平的。', '我的结业证书多打印了两张，拿去用。', prize({ certificate: 2 })],
  ['来客夹着一卷传单走了进来。', '请把传单贴在显眼的地方，比如月亮上。', prize({ leaflets: 2 })],
  ['来客走得气喘吁吁，想讨杯水喝。', '我走了八条街，只有你请我喝水。', prize({ diamonds: 15 })],
  ['一阵大风把来客吹到了门口。', '帮我拿一下这个盒子——算了，归你了。', prize({ surprise: 1 })],
  ['来客塞给您一张纸条，转身想走。', '有人让我别告诉你这个。所以我写下来了。', prize({ talentExp: 500 })],
  ['来客捎来了养鸭场的问候。', '你们镇上的鸭子很有礼貌，这是它们托我转交的。', prize({ buildingCard: 4 })],
  ['来客扶着门框，走路有点晃。', '这张卡能让你赚得飞快，我试过，我晕车。', prize({ earningsCard: 1 })],
  ['有人来串门，手上沾着灰。', '我来还上次借的砖，连利息一起。', prize({ buildingCard: 5 })],
  ['来客扯了扯您的衣角。', '没什么事，就是来告诉你，你今天很棒。', prize({ likeCard: 1, diamonds: 5 })],
];

/** The better answer pays more; it stands first or second in turn. */
const questions: RandomEvent[] = QUESTIONS.map(({ at, ask, good, poor }, index) => {
  const answers = index % 2 ? [poor, good] : [good, poor];
  return {
    type: eventType.SHOP,
    attachId: TOWN[at - 1]!.id,
    emergencies: ask,
    method: answers.map(([answer]) => answer).join(';'),
    feedback: answers.map(([, reply]) => reply).join(';'),
    K: answers.map(answer => (answer === good ? 120 : 30)).join(','),
    effect: answers.map(answer => (answer === good ? 1 : 0)).join(','),
  };
});

const visitors: RandomEvent[] = VISITORS.map(([scene, line, gift], index) => ({
  type: eventType.VISITOR,
  attachId: index + 1,
  emergencies: scene,
  method: line,
  feedback: '',
  K: gift,
  effect: '',
}));

export const RandomEventDB: Table<RandomEvent> = Object.fromEntries([
  ...questions.map((row, index) => [101 + index, row]),
  ...visitors.map((row, index) => [201 + index, row]),
]);
