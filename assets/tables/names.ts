import type { NamePart, Table } from '../../src/data/rows';
import { numbered } from './table';

/**
 * A nickname is one of each, drawn apart; together they stay within twelve narrow letters. Thousands have taken one
 * before, so there are many.
 */
const SURNAMES =
  '阿 小 老 大 金 银 铜 铁 胖 瘦 快乐 勤劳 低调 神秘 佛系 早睡 晚起 爱笑 暴富 幸运 认真 淡定 迷路 会飞 加班 摸鱼 优雅 热心 隔壁 首席 安静 勇敢 温柔 机灵 健谈 害羞 慢跑 专注 乐观 踏实 大方 可靠 圆圆 闪亮 好奇 爱睡 贪吃 有礼 唱歌 散步 努力 省钱 攒钱 开朗 细心 耐心 准时 跑腿 赶集 逛街 听雨 看海 追风 观星 钓鱼 种花 遛弯 爬山 骑车 划船 打伞 戴帽 卷发 圆脸 怕冷 怕热 怀旧 新潮 爱茶 爱甜 毛茸 蓬松 呆萌 发呆 打盹 午睡 清早 傍晚 周末 北街 南街 东门 西门 桥头 河边 山顶 路过 回家 开店 上班 下班 学艺 新来 老派';
const NAMES =
  '掌柜 老板 煎饼 豆浆 油条 烧麦 汤圆 奶茶 咖啡 橘子 柚子 西瓜 土豆 南瓜 冬瓜 橡果 松鼠 刺猬 水獭 柴犬 橘猫 企鹅 天鹅 河马 树懒 云朵 月亮 星星 火箭 铃铛 算盘 钱袋 扳手 风车 灯塔 钟楼 船长 侦探 厨师 园丁 邮差 骑士 诗人 鼓手 裁缝 花匠 面包 馒头 饺子 糖葫芦 布丁 松饼 豆腐 年糕 麻薯 芒果 荔枝 菠萝 樱桃 草莓 核桃 栗子 花生 蘑菇 白菜 萝卜 茄子 海豹 考拉 熊猫 狐狸 兔子 仓鼠 海獭 猫头鹰 鹦鹉 鲸鱼 海豚 海星 蜗牛 瓢虫 蜻蜓 彩虹 雪花 风筝 气球 陀螺 木马 茶壶 书包 闹钟 望远镜 信使 船工 司机 画家 琴师 木匠 铁匠 茶农 渔夫 飞行员 探险家 收藏家';

const surnames = SURNAMES.split(' ');
const names = NAMES.split(' ');

export const NameDataDB: Table<NamePart> = numbered(
  names.map((name, index) => ({ id: index + 1, surname: surnames[index] ?? '', name })),
);
