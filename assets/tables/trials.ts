import type { BusinessBoss, Table } from '../../src/data/rows';
import { prize } from './ids';
import { keyed, round } from './table';

interface Trial {
  name: string;
  icon: string;
  /** In fighting order. */
  bosses: string[];
}

// biome-ignore format: one trial a line
const TRIALS: Trial[] = [
  { name: '夜市擂台', icon: 'red-paper-lantern', bosses: ['烤串阿龙', '糖画师傅', '套圈老板'] },
  { name: '菜场风云', icon: 'leafy-green', bosses: ['葱姜蒜三姐', '鱼摊大刀', '秤砣老张'] },
  { name: '装修大战', icon: 'hammer-and-wrench', bosses: ['瓷砖小霸王', '油漆诗人', '吊顶飞侠'] },
  { name: '快递迷宫', icon: 'package', bosses: ['分拣快手', '爬楼王', '签收大师', '包装狂人'] },
  { name: '健身挑战', icon: 'flexed-biceps', bosses: ['深蹲先生', '瑜伽阿姨', '撸铁双雄', '教练咆哮'] },
  { name: '美食评审', icon: 'fork-and-knife-with-plate', bosses: ['挑嘴小姐', '辣不怕', '怕不辣', '无糖主厨'] },
  { name: '选秀现场', icon: 'microphone', bosses: ['毒舌评委', '转身导师', '哭腔歌王', '伴奏老师'] },
  { name: '拍卖惊魂', icon: 'hammer', bosses: ['举牌机器', '神秘电话', '鉴定专家', '落槌女士'] },
  { name: '地铁早高峰', icon: 'metro', bosses: ['门神大叔', '占座少年', '打盹上班族', '推车阿姨', '列车长'] },
  { name: '老街翻新', icon: 'building-construction', bosses: ['门牌收藏家', '测量员', '挖掘机手', '规划师', '剪彩专家'] },
  { name: '名车拉力', icon: 'racing-car', bosses: ['漂移狐', '直线王', '绕路大师', '加油站长', '终点女孩'] },
  { name: '时装战争', icon: 'dress', bosses: ['针线刺客', '版型暴君', '面料猎人', '压轴模特', '撞衫对手'] },
  { name: '股市过山车', icon: 'roller-coaster', bosses: ['追涨少年', '杀跌青年', '抄底中年', '套牢老年', '庄家'] },
  { name: '豪门夜宴', icon: 'clinking-glasses', bosses: ['假笑管家', '红酒伯爵', '长裙名媛', '钢琴刺客', '老夫人'] },
  { name: '黑客松', icon: 'laptop', bosses: ['通宵程序员', '需求变更者', '演示高手', '格式警察', '投资评委'] },
  { name: '极地商路', icon: 'snowflake', bosses: ['雪橇帮主', '破冰船长', '驯鹿骑手', '冰窖老板', '北风'] },
  { name: '深海密约', icon: 'octopus', bosses: ['珍珠大盗', '潜艇管家', '章鱼会计', '灯笼鱼侦探', '海沟女王'] },
  { name: '云端董事会', icon: 'cloud', bosses: ['第一秘书', '第二秘书', '签字笔', '反对票', '董事长的猫'] },
  { name: '月球竞标', icon: 'full-moon', bosses: ['零重力律师', '太空矿工', '环形山地主', '玉兔代理', '背面先生'] },
  { name: '首富之夜', icon: 'crown', bosses: ['昨天的首富', '前天的首富', '隔壁的首富', '自称的首富', '镜子里的自己'] },
];

const FIRST_STRENGTH = 2500;
const GROWTH = 1.42;

export const BusinessBossDB: Table<BusinessBoss> = keyed(
  'id',
  TRIALS.map(({ name, icon, bosses }, index) => {
    const id = index + 1;
    const strength = FIRST_STRENGTH * GROWTH ** index;
    return {
      id,
      name,
      icon,
      qualification: bosses.map((_, place) => round(strength * (1 + 0.25 * place))).join(';'),
      firstWinCurrency: bosses.map((_, place) => prize({ trialCoins: 10 * id + 5 * place })).join(';'),
      bossIcon: bosses.map((_, place) => `trial_${id}_${place + 1}=trial_${id}_${place + 1}`).join(';'),
      bossName: bosses.join(';'),
      battlepic: `trial_${1 + (index % 5)}`,
      currencyBase: 5 + 2 * id,
      passPrize: prize({ diamonds: 30 + 10 * id, skillBook: 2 + id, strengthenCard: 5 * id }),
    };
  }),
);
