import type { Table, Vehicle, VehicleSkill, VehicleStrengthen, VehicleView } from '../../src/data/rows';
import { Job } from './cast';
import { prize } from './ids';
import { keyed, numbered } from './table';

interface Car {
  id: number;
  star: number;
  job: Job;
  name: string;
  /** Its icon by name. */
  look: string;
  words: string;
}

const { Athlete, Star, Entrepreneur, Noble, Scientist } = Job;

// biome-ignore format: one vehicle a line
const CARS: Omit<Car, 'id'>[] = [
  { star: 1, job: Entrepreneur, look: 'bicycle', name: '二手单车', words: '除了铃不响，哪儿都响' },
  { star: 1, job: Athlete, look: 'skateboard', name: '街头滑板', words: '刹车靠鞋底' },
  { star: 1, job: Star, look: 'kick-scooter', name: '踏板小车', words: '左脚累了换右脚' },
  { star: 1, job: Scientist, look: 'shopping-cart', name: '购物车改', words: '四个轮子三个方向' },
  { star: 1, job: Noble, look: 'horse', name: '老马格雷', words: '认得回家的路，也只认得回家的路' },
  { star: 2, job: Entrepreneur, look: 'motor-scooter', name: '小绵羊', words: '四十迈，心情自由' },
  { star: 2, job: Athlete, look: 'roller-skate', name: '喷气溜冰鞋', words: '启动前请系紧鞋带' },
  { star: 2, job: Star, look: 'auto-rickshaw', name: '花车突突', words: '一路突突，一路开花' },
  { star: 2, job: Scientist, look: 'tractor', name: '智能拖拉机', words: '会自己耕田，也会自己停下来看风景' },
  { star: 2, job: Noble, look: 'canoe', name: '贵族小舟', words: '撑船的人比坐船的人有名' },
  { star: 3, job: Entrepreneur, look: 'motorcycle', name: '黑蜂', words: '邻居都知道你几点回家' },
  { star: 3, job: Athlete, look: 'sled', name: '雪橇一号', words: '夏天请配轮子使用' },
  { star: 3, job: Star, look: 'taxi', name: '明星的士', words: '司机比乘客更爱聊八卦' },
  { star: 3, job: Scientist, look: 'ambulance', name: '实验急救车', words: '专门运送刚爆炸的发明' },
  { star: 3, job: Noble, look: 'sailboat', name: '白鹭号', words: '风不来，它不走' },
  { star: 4, job: Entrepreneur, look: 'automobile', name: '红掌柜', words: '后备箱里永远有一箱样品' },
  { star: 4, job: Athlete, look: 'pickup-truck', name: '大力皮卡', words: '装得下一支球队，和他们的午饭' },
  { star: 4, job: Star, look: 'minibus', name: '巡演小巴', words: '座位下面还压着上一场的彩带' },
  { star: 4, job: Scientist, look: 'trolleybus', name: '特斯线圈巴士', words: '经过时，大家的头发都会立正' },
  { star: 4, job: Noble, look: 'carousel-horse', name: '旋转木马车', words: '优雅地原地转圈' },
  { star: 5, job: Entrepreneur, look: 'sport-utility-vehicle', name: '山猫', words: '停车位要两个，气场要三个' },
  { star: 5, job: Athlete, look: 'speedboat', name: '飞鱼', words: '浪是它的减速带' },
  { star: 5, job: Star, look: 'bus', name: '闪光灯大巴', words: '车上的狗仔比乘客多' },
  { star: 5, job: Scientist, look: 'light-rail', name: '磁浮豆荚', words: '离地三厘米，离梦想三公里' },
  { star: 5, job: Noble, look: 'locomotive', name: '黄铜特快', words: '车厢里铺地毯，烟囱里飘香水' },
  { star: 6, job: Entrepreneur, look: 'racing-car', name: '红色闪电', words: '从零到一百，只要一次深呼吸' },
  { star: 6, job: Athlete, look: 'motor-boat', name: '破浪者', words: '冠军的船，不接受第二名上船' },
  { star: 6, job: Star, look: 'small-airplane', name: '银翼', words: '粉丝接机？粉丝在机翼上' },
  { star: 6, job: Scientist, look: 'high-speed-train', name: '真空列车', words: '你说“出发”，它说“到了”' },
  { star: 6, job: Noble, look: 'passenger-ship', name: '公爵夫人号', words: '船上有三个泳池，其中一个给鱼' },
  { star: 7, job: Entrepreneur, look: 'helicopter', name: '云中办公室', words: '堵车？那是下面的事' },
  { star: 7, job: Athlete, look: 'parachute', name: '天降神兵', words: '出场方式占九成印象分' },
  { star: 7, job: Star, look: 'airplane', name: '头条一号', words: '落地之前，新闻已经写好' },
  { star: 7, job: Scientist, look: 'rocket', name: '晚饭前回来', words: '去月球，来回四小时' },
  { star: 7, job: Noble, look: 'flying-saucer', name: '银河御座', words: '车主拒绝透露从哪儿买的' },
];

export const GARAGE: Car[] = CARS.map((car, index) => ({ id: 400001 + index, ...car }));

/** By star from 1 to 7. */
const APTITUDE = [20, 35, 60, 100, 160, 250, 400];
const SCRAP = [2, 5, 12, 30, 80, 200, 500];

export const VehicleDB: Table<Vehicle> = keyed(
  'ID',
  GARAGE.map(({ id, name, star, job }) => ({
    ID: id,
    name,
    star,
    vehicleType: job,
    pic: `${id}`,
    reward: prize({ strengthenCard: SCRAP[star - 1] }),
    qualification: APTITUDE[star - 1],
    bonusPercent: star < 3 ? 0 : 5 * (star - 2),
    bonusPercent2: star < 5 ? 0 : 5 * (star - 4),
  })),
);

// biome-ignore format: one skill a line
const SKILLS: Omit<VehicleSkill, 'id' | 'effectSex'>[] = [
  { name: '冲刺', pic: 'running-shoe', effectTalentType: Athlete, description: '运动员驾驶时能力增加|%' },
  { name: '聚光', pic: 'studio-microphone', effectTalentType: Star, description: '明星驾驶时能力增加|%' },
  { name: '谈判', pic: 'briefcase', effectTalentType: Entrepreneur, description: '企业家驾驶时能力增加|%' },
  { name: '排场', pic: 'crown', effectTalentType: Noble, description: '贵族驾驶时能力增加|%' },
  { name: '灵感', pic: 'test-tube', effectTalentType: Scientist, description: '科学家驾驶时能力增加|%' },
  { name: '兜风', pic: 'sunglasses', effectTalentType: 0, description: '驾驶者能力增加|%' },
];

export const VehicleSkillDB: Table<VehicleSkill> = numbered(
  SKILLS.map((skill, index) => ({ id: index + 1, effectSex: 0, ...skill })),
);

/** Highest strengthen level by star, and the cards of its first level. */
const STRENGTH: [levels: number, cards: number][] = [
  [20, 1],
  [30, 2],
  [40, 3],
  [60, 5],
  [80, 8],
  [100, 12],
  [120, 20],
];

export const VehicleStrengthenDB: Table<VehicleStrengthen> = numbered(
  STRENGTH.flatMap(([levels, first], index) => {
    let totalConsume = 0;
    return Array.from({ length: levels }, (_, step) => {
      const cards = first + Math.floor((first * step) / 5);
      totalConsume += cards;
      return { star: index + 1, level: step + 1, cost: prize({ strengthenCard: cards }), totalConsume };
    });
  }),
);

/** The eight stands of the car show: what one may fall in love with, and what comes out of the raffle meanwhile. */
// biome-ignore format: one stand a line
const STANDS = [
  { car: 400016, talk: '红掌柜眨了眨车灯', friendly: 10, prizes: [prize({ strengthenCard: 5 }), prize({ purse: 1 }), prize({ certificate: 1 })] },
  { car: 400018, talk: '小巴按了一段旋律', friendly: 10, prizes: [prize({ strengthenCard: 5 }), prize({ skillBook: 2 }), prize({ investCard: 1 })] },
  { car: 400021, talk: '山猫低低地吼了一声', friendly: 8, prizes: [prize({ strengthenCard: 8 }), prize({ buildingCard: 5 }), prize({ purse: 1 })] },
  { car: 400022, talk: '飞鱼溅了你一身水', friendly: 8, prizes: [prize({ strengthenCard: 8 }), prize({ diploma: 1 }), prize({ seedCapital: 1 })] },
  { car: 400024, talk: '豆荚悄悄飘近了一点', friendly: 8, prizes: [prize({ strengthenCard: 8 }), prize({ modifyCard: 1 }), prize({ skillBook: 3 })] },
  { car: 400026, talk: '红色闪电的引擎心跳加速', friendly: 5, prizes: [prize({ strengthenCard: 12 }), prize({ modifyCard: 1 }), prize({ moneyBag: 1 })] },
  { car: 400030, talk: '公爵夫人号为你鸣笛', friendly: 5, prizes: [prize({ strengthenCard: 12 }), prize({ exchangeCard: 1 }), prize({ managerCard: 1 })] },
  { car: 400035, talk: '御座发出了外星口音的问候', friendly: 3, prizes: [prize({ strengthenCard: 20 }), prize({ extensionCard: 1 }), prize({ diamonds: 20 })] },
];

const REWARDS = 100;

export const VehicleViewDB: Table<VehicleView> = keyed(
  'ID',
  STANDS.flatMap(({ car, talk, friendly, prizes }, index) => {
    const station = index + 1;
    const shared = { rewardPool: station, background: `station_${station}`, goodsicon: car };
    return [
      { ...shared, ID: station, VehicleID: car, commonReward: '', perAddFriendlyValue: friendly, talk },
      ...prizes.map((commonReward, place) => ({
        ...shared,
        ID: REWARDS + 10 * station + place,
        VehicleID: 0,
        commonReward,
        perAddFriendlyValue: 0,
        talk: '展台送了你一份小礼物',
      })),
    ];
  }),
);
