import type { UniversityClassReward as Reward, Table, UniversityClass } from '../../src/data/rows';
import { Job } from './cast';
import { type GoodsName, prize } from './ids';
import { numbered } from './table';

const LESSONS: Record<Job, [high: string, middle: string, low: string, icon: string]> = {
  [Job.Athlete]: ['极限运动学', '团队协作', '正确热身', 'basketball'],
  [Job.Star]: ['气场管理', '镜头感', '练习签名', 'microphone'],
  [Job.Entrepreneur]: ['资本的艺术', '谈判技巧', '如何写方案', 'briefcase'],
  [Job.Noble]: ['家族传承', '宴会礼仪', '端茶的姿势', 'crown'],
  [Job.Scientist]: ['宇宙与账本', '实验设计', '安全用火', 'test-tube'],
};
const LEVELS = [1, 2, 3] as const;

export const UniversityClassDB: Table<UniversityClass> = numbered(
  LEVELS.flatMap(level =>
    Object.entries(LESSONS).map(([job, lessons]) => ({
      level,
      type: Number(job),
      calssname: lessons[level - 1]!,
      icon: lessons[3],
    })),
  ),
);

const SEATS = 30;

/** Of the best in the class, down to the last of thirty. */
const REWARDS: Record<number, { exp: number; goods: [GoodsName, number] }> = {
  1: { exp: 6000, goods: ['doctorate', 6] },
  2: { exp: 3000, goods: ['diploma', 8] },
  3: { exp: 1500, goods: ['certificate', 12] },
};

/** From 1 for the winner to a quarter for the last. */
const share = (rank: number) => 1 / (1 + (3 * (rank - 1)) / (SEATS - 1));

export const UniversityClassReward: Table<Reward> = numbered(
  LEVELS.flatMap(level =>
    Array.from({ length: SEATS }, (_, index) => {
      const { exp, goods } = REWARDS[level]!;
      const part = share(index + 1);
      return {
        level,
        reward: prize({ [goods[0]]: Math.ceil(goods[1] * part), aptitudePill: Math.ceil((4 - level) * 3 * part) }),
        talentreward: Math.round((exp * part) / 10) * 10,
      };
    }),
  ),
);
