import type { NamePart, Table } from '../../src/data/rows';
import { numbered } from './table';

/** A nickname is one of each, drawn apart; together they stay within twelve narrow letters. */
const SURNAMES =
  '阿 小 老 大 金 银 铜 铁 胖 瘦 快乐 勤劳 低调 神秘 佛系 早睡 晚起 爱笑 暴富 幸运 认真 淡定 迷路 会飞 加班 摸鱼 优雅 热心 隔壁 首席';
const NAMES =
  '掌柜 老板 煎饼 豆浆 油条 包子 汤圆 奶茶 咖啡 橘子 柚子 西瓜 土豆 南瓜 冬瓜 橡果 松鼠 刺猬 水獭 柴犬 橘猫 企鹅 鸭子 河马 树懒 云朵 月亮 星星 火箭 铃铛 算盘 钱袋 扳手 风车 灯塔 钟楼 船长 侦探 厨师 园丁 邮差 骑士 诗人 鼓手 裁缝 花匠';

const surnames = SURNAMES.split(' ');
const names = NAMES.split(' ');

export const NameDataDB: Table<NamePart> = numbered(
  names.map((name, index) => ({ id: index + 1, surname: surnames[index] ?? '', name })),
);
