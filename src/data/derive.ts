/*
 * Turns raw table rows and ";"-joined setting texts into the numbers, lists and lookups that other
 * code reads, and writes them back onto the same db object. The small parsers at the top split a
 * text, and the setting readers, captions and trials are built on them. The four derive functions
 * return nothing and need the tables and settings to be on db already. None of them reads what
 * another has written.
 */
import { complain } from '../core/complain';
import { guard } from '../core/guard';
import type { CommonDB } from './CommonDB';
import type { BusinessBoss, Params, Tables, TrialBoss } from './rows';

/**
 * A missing text, or one without leading digits, gives NaN rather than 0. Digits are read up to
 * the first other character, so "12=5" gives 12.
 */
const whole = (text: string | undefined) => Number.parseInt(text ?? '', 10);
/**
 * An empty text yields one empty entry, never an empty list, which is why the readers may take
 * at(-1) without a check.
 */
const list = (text: string) => text.split(';');
const numbers = (text: string) => list(text).map(whole);
const pairs = (text: string) => list(text).map(pair => pair.split('=').map(whole) as [number, number]);

type Entry<T extends keyof Tables> = [key: string, row: Tables[T][number]];

/** The rows of a table, by key. One that lacks a column would stop the login, and is left out. */
export function entriesWith<T extends keyof Tables>(
  db: CommonDB,
  table: T,
  ...columns: (keyof Tables[T][number])[]
): Entry<T>[] {
  // A table that is absent counts as empty. Whole-number keys come in rising order, which the
  // numbering of the trials depends on.
  const entries = Object.entries(db[table] ?? {}) as Entry<T>[];
  return entries.filter(([key, row]) => {
    // Only null and undefined count as lacking; 0 and an empty text pass.
    const isWhole = row && columns.every(column => row[column] != null);
    if (!isWhole) complain(`${table} has an unusable row ${key}`);
    return isWhole;
  });
}

/** How each setting is read. The order counts for nothing. */
const readers: { [P in keyof Params]?: (db: CommonDB, text: string) => void } = {
  BUILD_TALENT_ADD(db, text) {
    db.buildTalentAdds = Object.fromEntries(pairs(text));
    // The last pair must hold the highest count: "1=10;2=25" gives a maximum of 2.
    db.buildMaxEmpoyTalentNum = pairs(text).at(-1)![0];
  },
  INFINITE_RECRUIT_COST(db, text) {
    const [count, offset] = list(text);
    db.buildZhaoMuMaxCount = count ? whole(count) : 1800;
    // The offset stays a text when it is given; only the fallback is a number.
    db.buildZhaoMuSplicData = offset || 0;
  },
  GOLD_SPEED_ACHEIVEMTN_REWARD(db, text) {
    db.goldSpeedRewards = list(text).map(step => {
      const [speed = '', diamond = '', title = ''] = step.split('=');
      return { speed, diamond, title };
    });
  },
  TALENT_GRADE_SKILL_INITCOUNT(db, text) {
    db.talentGradeSkillInitCount = Object.fromEntries(pairs(text));
  },
  EXPAND_TALENT_ADD(db, text) {
    db.expandTalentAdds = Object.fromEntries(pairs(text));
  },
  VEHICLE_SKILL_ADD_PRE(db, text) {
    db.skillAddPres = Object.fromEntries(pairs(text));
    const [last, percent] = pairs(text).at(-1)!;
    db.skillAddMaxNum = last;
    // Counts beyond the last listed one keep its percentage, up to but not including
    // VEHICLE_MAX_VACANCY. With "2=5;3=10" and a vacancy of 6, counts 4 and 5 also get 10. The
    // limit is read as raw text from db, so no other reader has to run first.
    for (let count = last + 1; count < Number(db.VEHICLE_MAX_VACANCY); count++) db.skillAddPres[count] = percent;
  },
  VEHICLE_SKILL_APT_VALUE(db, text) {
    const stars = list(text).map(star => star.split('=').map(whole) as [number, number, number]);
    db.skillAptValues = Object.fromEntries(stars.map(([star, skillNum, addApt]) => [star, { skillNum, addApt }]));
  },
  VEHICLE_LEVEL_PIC(db, text) {
    [db.vehicleChangeStar, db.vehicleChangeLv2, db.vehicleChangeLv3] = numbers(text) as [number, number, number];
  },
  VEHICLE_SKILL_ICON(db, text) {
    [db.vehicleSkillChangeValue, db.vehicleSkillEffectValue] = numbers(text) as [number, number];
  },
  REPLACE_CAR_TIMES(db, text) {
    db.replaceCarTimes = list(text);
  },
  CONSORTIUM_BUY_TIMES(db, text) {
    [db.consortiumInitBuyCostDiamand, db.consortiumAddBuyCostDiamand] = numbers(text) as [number, number];
  },
  RICHAREA_TALENT_BUY_TIMES(db, text) {
    [db.richInitBuyCostDiamand, db.richAddBuyCostDiamand] = numbers(text) as [number, number];
  },
  CREATE_FORUM_COST(db, text) {
    db.CREATE_FORUM_COST_ITEM = whole(text);
  },
  FORUM_SKILL_UPGRADE_NEED_EXP(db, text) {
    db.FORUM_SKILL_UPGRADE_NEED_EXPS = numbers(text);
  },
  FORUM_SKILL_ADD_TALENT_PERCENT(db, text) {
    db.FORUM_SKILL_ADD_TALENT_PERCENTS = numbers(text);
  },
  WORLD_BOSS_OPEN_TIME(db, text) {
    db.TradeWarTimeParams = numbers(text);
  },
  /** The cards' bonus is in per mille. */
  WEEKCARD_WELFARE(db, text) {
    const [week, lifelong] = [text, String(db.LIFELONGCARD_WELFARE ?? '')].map(card => list(card)[2]);
    // Both values are set together or not at all.
    if (!week || !db.LIFELONGCARD_WELFARE) return;
    // Per mille becomes whole per cent, cut and not rounded: 155 gives 15.
    db.weekAddGoldAdition = Math.trunc(whole(week) / 10);
    db.lifelongAddGoldAdition = Math.trunc(whole(lifelong) / 10);
  },
  SELECT_HEAD_CHARGE(db, text) {
    [db.headNoFreeTime, db.headCostDiamond, db.headMaxNum] = numbers(text) as [number, number, number];
  },
  UNION_BUILDING_COST(db, text) {
    db.unionBuildCosts = list(text);
  },
  SEVEN_ACTIVITY_INTEGAL(db, text) {
    db.sevenActivityIntegal = list(text);
  },
  PARTY_STAGE_SCORE(db, text) {
    db.partyNeedScores = numbers(text);
  },
};

/** Reads the settings out. One that is missing or unusable leaves its values unset. */
export function deriveParams(db: CommonDB): void {
  for (const [name, read] of Object.entries(readers)) {
    const text = db[name as keyof Params];
    // An empty text is skipped just like a missing one.
    if (text) guard(() => read(db, String(text)));
  }
}

export function deriveMissions(db: CommonDB): void {
  const stages = Object.keys(db.MissionDB ?? {}).map(Number);
  // Without missions the minimum is the largest safe integer and the maximum is 7. Keys 1, 8 and
  // 15 give 1 and 22.
  db.minMissionId = Math.min(Number.MAX_SAFE_INTEGER, ...stages);
  db.maxMissionId = Math.max(0, ...stages) + 7;
}

export function deriveCaptions(db: CommonDB): void {
  for (const [, activity] of entriesWith(db, 'ActivityDB')) {
    if (!activity.conditionalText) continue;
    // Entries after the second are dropped; without a ";" the second text is undefined.
    [activity.conditionalText1, activity.conditionalText2] = list(activity.conditionalText);
  }
}

/** Gives each trial its bosses, numbered through all trials. */
export function deriveTrials(db: CommonDB): void {
  let index = 1;
  for (const [, trial] of entriesWith(db, 'BusinessBossDB')) {
    const bosses = bossesOf(trial, index);
    // A rejected trial uses up no numbers, so the next one carries on without a gap.
    if (!bosses) continue;
    // Keys here start at 0 in each trial, while index runs on: trials of three and two bosses get
    // 1 to 3 and 4 to 5.
    trial.static = Object.fromEntries(bosses.entries());
    trial.boosNums = bosses.length;
    index += bosses.length;
  }
}

function bossesOf(trial: BusinessBoss, firstIndex: number): TrialBoss[] | undefined {
  // A lone value may arrive as a number, hence the conversion. A missing column becomes one empty
  // entry.
  const read = (column: string | number | undefined) => list(String(column ?? ''));
  const [hps, rewards] = [read(trial.qualification), read(trial.firstWinCurrency)];
  const [icons, names] = [read(trial.bossIcon), read(trial.bossName)];
  // The lists are matched by position, so one of a different length rejects the whole trial.
  if ([rewards, icons, names].some(({ length }) => length !== hps.length)) {
    console.log(' *******数据表BusinessBossDB出错*************数据表BusinessBossDB出错');
    return undefined;
  }
  return hps.map((hp, id) => {
    const [bossIcon = '', smallIcon = ''] = icons[id]!.split('=');
    return { id, hp, reward: rewards[id]!, bossName: names[id]!, bossIcon, smallIcon, index: firstIndex + id };
  });
}
