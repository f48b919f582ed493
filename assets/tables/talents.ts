import type { List, Prize, Table, Talent, TalentSkill, TalentSkillUpdate, TalentUpdateStar } from '../../src/data/rows';
import { CAST, JOBS, Job, type Person } from './cast';
import { prize } from './ids';
import { INDUSTRIES } from './industries';
import {
  AFTER_MISSION,
  FROM_LUCK_POOL,
  FROM_OPENING_EVENT,
  FROM_RECHARGE,
  FROM_SIGN_IN,
  FROM_TIERS,
  FROM_TREASURE_BOXES,
  ON_MARKET,
  talentId,
  WITH_IDENTITY,
} from './joining';
import { keyed, numbered } from './table';
import { go } from './ways';

/** Kinds of skill as the formulas know them. */
const BUILDING = 1;
const CHEER = 3;
const SCARE = 4;
const APTITUDE = 7;
const GOLD_SPEED = 12;

const ALL_JOBS = [Job.Athlete, Job.Star, Job.Entrepreneur, Job.Noble, Job.Scientist];

/**
 * By quality from 1 to 4. `apt` is all that somebody brings along: from the third on, the aptitude skill is open from
 * the start and counts. `reach` is the last building that their building skill serves.
 */
const QUALITIES = [
  { apt: 60, spread: 4, gold: 1, reach: 201000, building: [20, 4], aptitude: [4, 1], speed: [4, 1], title: '熟手' },
  { apt: 90, spread: 6, gold: 1.5, reach: 202000, building: [30, 6], aptitude: [8, 2], speed: [6, 1.5], title: '能手' },
  { apt: 144, spread: 8, gold: 2.5, reach: 202500, building: [45, 9], aptitude: [14, 3], speed: [9, 2], title: '高手' },
  {
    apt: 204,
    spread: 12,
    gold: 4,
    reach: 203000,
    building: [60, 12],
    aptitude: [24, 5],
    speed: [12, 3],
    title: '宗师',
  },
];

const skill = (
  row: Partial<TalentSkill> & Pick<TalentSkill, 'id' | 'name' | 'pic' | 'description' | 'type'>,
): TalentSkill => ({
  effectType: 1,
  param1: 0,
  param2: 0,
  param3: 0,
  param4: 0,
  isCanUpdate: 1,
  ...row,
});

/** Skill numbers: the kind in front, then the quality or whom it reaches. */
const buildingSkill = (quality: number) => 1000 + quality;
const aptitudeSkill = (quality: number) => 2000 + quality;
const speedSkill = (quality: number) => 3000 + quality;
const industrySkill = (industry: number) => 4000 + industry;
const cheerSkill = (job: Job) => 5000 + job;
const scareSkill = (job: Job) => 6000 + job;

const CHEERS = ['热身操', '安可', '画大饼', '得体的掌声', '理论支持'];
const SCARES = ['假动作', '抢镜头', '恶意报价', '冷眼旁观', '当场反驳'];

export const TalentSkillDB: Table<TalentSkill> = keyed('id', [
  ...QUALITIES.flatMap(({ reach, building, aptitude, speed, title }, index) => [
    skill({
      id: buildingSkill(index + 1),
      name: `经营${title}`,
      pic: 'department-store',
      type: BUILDING,
      param1: reach,
      description: '派驻建筑的基础收益增加|%',
      param3: building[0],
      param4: building[1],
    }),
    skill({
      id: aptitudeSkill(index + 1),
      name: `天赋${title}`,
      pic: 'glowing-star',
      type: APTITUDE,
      description: '自身资质增加|点',
      param3: aptitude[0],
      param4: aptitude[1],
    }),
    skill({
      id: speedSkill(index + 1),
      name: `赚钱${title}`,
      pic: 'high-voltage',
      type: GOLD_SPEED,
      description: '自身赚钱速度增加|%',
      param3: speed[0],
      param4: speed[1],
    }),
  ]),
  ...INDUSTRIES.map(({ id, name, sign }) =>
    skill({
      id: industrySkill(id),
      name: `${name}通`,
      pic: sign,
      type: GOLD_SPEED,
      // Who may help with a strategy is found by it.
      param1: id,
      description: '自身赚钱速度增加|%',
      param3: 2,
      param4: 0.5,
    }),
  ),
  ...ALL_JOBS.flatMap((job, index) => [
    skill({
      id: cheerSkill(job),
      name: CHEERS[index]!,
      pic: 'megaphone',
      type: CHEER,
      effectType: 2,
      param2: job,
      description: `商战、抢席位时己方${JOBS[job]}能力+|%`,
      param3: 10,
      param4: 1,
    }),
    skill({
      id: scareSkill(job),
      name: SCARES[index]!,
      pic: 'ghost',
      type: SCARE,
      effectType: 2,
      param2: job,
      description: `商战、抢席位时对方${JOBS[job]}能力-|%`,
      param3: 8,
      param4: 0.8,
    }),
  ]),
]);

/** Which slots are filled: the commoner the talent, the shorter the list. */
function skillsOf({ job, quality }: Person, index: number): [number, number, number, number, number, number] {
  const other = ALL_JOBS[(job + index) % ALL_JOBS.length]!;
  const industry = INDUSTRIES[index % INDUSTRIES.length]!;
  return [
    buildingSkill(quality),
    // Open to everybody from the start, since all that he learns in training goes into it.
    industrySkill(industry.id),
    index % 2 ? cheerSkill(job) : scareSkill(other),
    aptitudeSkill(quality),
    quality > 1 ? speedSkill(quality) : 0,
    quality > 2 ? industrySkill(INDUSTRIES[(index + 4) % INDUSTRIES.length]!.id) : 0,
  ];
}

const WAYS: Record<number, List> = {};
const comes = (text: string, to: number | string, numbers: number[]) => {
  for (const number of numbers) WAYS[number] = `${text}=${to}`;
};
comes('推广闯关', go.missions, Object.values(AFTER_MISSION));
comes('提升身份', go.identity, Object.values(WITH_IDENTITY));
comes('人才兑换', go.talentExchange, ON_MARKET);
comes('每日签到', go.signIn, FROM_SIGN_IN);
comes('七日庆', go.openingEvent, FROM_OPENING_EVENT);
comes('富豪宝箱', `${go.town}=1`, [FROM_TREASURE_BOXES]);
comes('幸运池', go.luckPool, [FROM_LUCK_POOL]);
comes('首充好礼', go.diamonds, [FROM_RECHARGE]);
for (const [tier, number] of FROM_TIERS.entries()) comes('充值好礼', `${go.rechargeTiers}=${tier}`, [number]);

export const TalentDB: Table<Talent> = keyed(
  'Id',
  CAST.map((person, index) => {
    const { name, job, sex, quality, words } = person;
    const { apt, spread, gold } = QUALITIES[quality - 1]!;
    const id = talentId(index + 1);
    const [skill1, skill2, skill3, skill4, skill5, skill6] = skillsOf(person, index);
    return {
      Id: id,
      name,
      icon: `${id}`,
      quality,
      type: job,
      sex: sex === 'm' ? 1 : 2,
      isShowEffect: quality === 4 ? 1 : 0,
      goldSpeed: gold,
      skill1,
      skill2,
      skill3,
      skill4,
      skill5,
      skill6,
      // Later faces are a little better than earlier ones of the same quality.
      qualification: apt + spread * (index % 5) + Math.floor(index / 10) * 2,
      description: words,
      sentence: `${Job[job].toLowerCase()}_${sex}`,
      getWay: WAYS[index + 1] ?? '0',
    };
  }),
);

const TOP_SKILL = 20;

/** The price of raising a skill from one level to the next. Only gold speed is learned in training, the rest from books. */
const STUDY: Record<number, (level: number) => Prize> = {
  [BUILDING]: level => prize({ skillBook: 2 + 2 * level }),
  [CHEER]: level => prize({ skillBook: 2 + level }),
  [SCARE]: level => prize({ skillBook: 2 + level }),
  [APTITUDE]: level => prize({ aptitudePill: 1 + level }),
  [GOLD_SPEED]: level => prize({ skillExp: 200 * (level + 1) ** 2 }),
};

export const TalentSkillUpdateDB: Table<TalentSkillUpdate> = numbered(
  Object.entries(STUDY).flatMap(([type, price]) =>
    Array.from({ length: TOP_SKILL }, (_, level) => ({
      level,
      skillType: Number(type),
      consume: price(level),
      needTalentLv: level * 10,
    })),
  ),
);

// biome-ignore format: one star a line
const STARS: Omit<TalentUpdateStar, 'star'>[] = [
  { title: '新人', level: 40, unlockSkillNum: 0, consume: prize({ certificate: 5 }) },
  { title: '骨干', level: 80, unlockSkillNum: 0, consume: prize({ certificate: 15 }) },
  { title: '主管', level: 120, unlockSkillNum: 1, consume: prize({ diploma: 5 }) },
  { title: '总监', level: 170, unlockSkillNum: 1, consume: prize({ diploma: 12 }) },
  { title: '副总', level: 230, unlockSkillNum: 2, consume: prize({ doctorate: 6 }) },
  { title: '合伙人', level: 300, unlockSkillNum: 2, consume: prize({ doctorate: 20 }) },
  { title: '传奇', level: 400, unlockSkillNum: 2, consume: '' },
];

export const TalentUpdateStarDB: Table<TalentUpdateStar> = numbered(
  STARS.map((row, index) => ({ star: index + 1, ...row })),
);
