/** Everybody who can be hired, in the order of their numbers from 500001 on. What they can do is in talents.ts. */

export enum Job {
  Athlete = 1,
  Star,
  Entrepreneur,
  Noble,
  Scientist,
}

export const JOBS: Record<Job, string> = {
  [Job.Athlete]: '运动员',
  [Job.Star]: '明星',
  [Job.Entrepreneur]: '企业家',
  [Job.Noble]: '贵族',
  [Job.Scientist]: '科学家',
};

type Sex = 'm' | 'f';
type Quality = 1 | 2 | 3 | 4;

export interface Person {
  name: string;
  job: Job;
  sex: Sex;
  quality: Quality;
  /** In their own words. */
  words: string;
}

const person = (quality: Quality, job: Job, sex: Sex, name: string, words: string): Person => ({
  quality,
  job,
  sex,
  name,
  words,
});

const { Athlete, Star, Entrepreneur, Noble, Scientist } = Job;

// biome-ignore format: one person a line
export const CAST: Person[] = [
  person(1, Entrepreneur, 'f', '佟小铃', '老板，我是你的第一位人才！工资什么的，以后再说，记得说就行。'),
  person(1, Athlete, 'm', '马快', '送外卖送出了全镇纪录。红灯？老实等。绿灯？人已经到了。'),
  person(1, Star, 'f', '茉莉', '在花店门口唱歌，唱到花都开了，唱到老板让我进屋唱。'),
  person(1, Scientist, 'm', '钱多多', '我算过了，按现在的速度，你七百年后就是首富。别急，我有办法。'),
  person(1, Noble, 'm', '落魄伯爵', '家道中落，只剩一根手杖和满腹礼仪。请问，午饭是几点？'),
  person(2, Entrepreneur, 'm', '郝推销', '我能把梳子卖给和尚。他回来退货，又买走了两把。'),
  person(1, Athlete, 'f', '罗溜溜', '穿着旱冰鞋上班，省下来的时间都用来刹车。'),
  person(2, Star, 'm', '胡琴师', '拉一曲，客人落泪；再拉一曲，客人付钱请我停。'),
  person(2, Noble, 'f', '下午茶夫人', '谈生意不急，先坐下。方糖要几块？合同要几页？'),
  person(2, Scientist, 'f', '苏打', '实验室第三次爆炸后，我发明了世上最好喝的汽水。'),
  person(1, Entrepreneur, 'm', '夜市老葛', '白天睡觉，晚上发财。黑眼圈是我的营业执照。'),
  person(2, Athlete, 'm', '铁臂阿刚', '搬家公司的钢琴，我一只手。另一只手？在吃汉堡。'),
  person(1, Star, 'm', '街角魔术师', '请看好你的钱包……没错，它在你口袋里。里面的钱在我这。'),
  person(2, Entrepreneur, 'f', '算盘西施', '左手算盘，右手奶茶，一分钱也别想从我面前溜走。'),
  person(1, Scientist, 'f', '豆豆博士', '我研究过，午睡二十分钟，效率翻倍。所以我睡了两小时。'),
  person(2, Noble, 'm', '怀表爵士', '我从不迟到。是你们的时间走得太快。'),
  person(3, Star, 'f', '沈月白', '演过公主、女侠和一棵树。最难的是那棵树。'),
  person(2, Athlete, 'f', '浪花', '冲浪冠军。站得稳的人，做什么都稳，除了存钱。'),
  person(2, Scientist, 'm', '齿轮老顾', '给我一颗螺丝钉，我能修好地球。剩下的零件？先放着。'),
  person(3, Entrepreneur, 'm', '洪掌柜', '开过一百家店，倒过九十九家。剩下那家，开遍了全国。'),
  person(3, Athlete, 'm', '风火轮', '马拉松不累，累的是冲线以后还要接受采访。'),
  person(2, Star, 'f', '糖果主播', '家人们！老板本人也在直播间！他没穿鞋！'),
  person(3, Noble, 'f', '玫瑰女爵', '我的玫瑰园只对两种人开放：诗人，和付钱的人。'),
  person(3, Scientist, 'f', '林显微', '我看得见细菌，也看得见你藏在抽屉里的零食。'),
  person(2, Entrepreneur, 'm', '二手车王', '这辆车以前的主人是位老奶奶，她只在周末飙车。'),
  person(3, Star, 'm', '低音炮', '我一开口，三条街的玻璃都跟着唱。'),
  person(2, Noble, 'm', '象棋公爵', '你走这步？有意思。你看，你的股份没了。'),
  person(3, Athlete, 'f', '叶轻功', '体操冠军。楼梯？我从不走楼梯。'),
  person(3, Entrepreneur, 'f', '方案姐', '第一版方案就是最终版。最终版方案是第一版的第三十七版。'),
  person(2, Scientist, 'm', '气象小吴', '明天有百分之五十的概率下雨，另外百分之五十也可能下雨。'),
  person(3, Noble, 'm', '古董侯爵', '这只碗，三百年前的。那只，上周二的。'),
  person(2, Athlete, 'm', '门神', '守门二十年，只有一个球进过，那天我在系鞋带。'),
  person(3, Star, 'f', '舞魅儿', '跳舞和谈判一样，脚步要轻，转身要快。'),
  person(3, Scientist, 'm', '时钟先生', '我造了一台时光机，只能去往未来，速度是每秒一秒。'),
  person(2, Star, 'm', '相声刘', '我说完了，你们笑不笑？不笑我再说一遍。'),
  person(3, Entrepreneur, 'm', '并购狼', '我喜欢你的公司。不，我不是在夸你。'),
  person(3, Athlete, 'm', '拳王阿土', '退役以后改做谈判。对方都很讲道理。'),
  person(2, Noble, 'f', '猫派公主', '本公主的十二只猫都同意，那我也同意。'),
  person(3, Scientist, 'f', '星图', '我数过天上的星星。现在麻烦把账本递给我。'),
  person(4, Entrepreneur, 'f', '穆万金', '人们说我点石成金。其实我先把石头买下来了。'),
  person(3, Noble, 'm', '剧院幽灵', '二楼包厢五号，永远留给我。爆米花要甜的。'),
  person(3, Star, 'm', '老戏骨', '给我一个眼神的戏，我能还你三集。'),
  person(4, Athlete, 'f', '云燕', '撑杆跳世界纪录保持者。天花板？那是给别人准备的。'),
  person(3, Entrepreneur, 'f', '香料女王', '一撮胡椒换一座城，这生意我祖上就做过。'),
  person(4, Star, 'f', '黎天歌', '演唱会门票三秒售罄。我自己都没抢到。'),
  person(3, Scientist, 'm', '机械师零', '我不是机器人。请问你要勾选哪几张有红绿灯的图片？'),
  person(4, Noble, 'm', '银狐亲王', '我的家族有三条规矩：不赊账，不解释，不吃香菜。'),
  person(3, Athlete, 'f', '冰刀小妹', '在冰上我没摔过，在平地上天天摔。'),
  person(4, Scientist, 'f', '安博士', '颁奖评委问我灵感从哪来，我说从楼下奶茶铺，三分糖。'),
  person(4, Entrepreneur, 'm', '陆通天', '我的私人飞机也有一架私人飞机。'),
  person(3, Noble, 'f', '面具夫人', '舞会上没人知道我是谁。连我的司机都接错过人。'),
  person(4, Star, 'm', '影帝贺兰', '我正在演一个不想上班的人。演得像吗？'),
  person(4, Athlete, 'm', '雷动', '百米九秒五。我的影子正在赶来的路上。'),
  person(4, Noble, 'f', '雪国女王', '我带来了冬天，和一份夏天签字的合同。'),
  person(4, Scientist, 'm', '墨子九', '我的木鸢飞了三天三夜，落在了你家航天中心的屋顶。'),
  person(3, Entrepreneur, 'f', '拍卖铁娘子', '一次，两次——你刚才是不是摸了一下鼻子？成交！'),
  person(4, Star, 'f', '绯红', '红毯太短，不够我走。'),
  person(4, Noble, 'm', '黄铜公爵', '这座镇子以我祖父的门把手命名。是的，门把手。'),
  person(4, Scientist, 'f', '奇点', '我算出了宇宙的终极答案。它说，先把今天的煎饼卖完。'),
  person(4, Entrepreneur, 'm', '无名首富', '排行榜上没有我的名字，因为排行榜是我的。'),
];
