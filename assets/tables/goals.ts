import type { AchievementCondition, Amount, Prize, Way } from '../../src/data/rows';

/** What a task asks for, whatever list it stands on. */
export interface Goal {
  title: string;
  text: string;
  counts: AchievementCondition['counts'];
  target: Amount;
  /** The place where it is done. */
  at: Way;
  /** One building or talent, where only that counts; where grown buildings count, their level. */
  of?: number;
  /** What was done before the task came up doesn't count. */
  isAnew?: true;
  reward: Prize;
  icon?: string;
}

/** "1.5万", as people say it. */
export function inWords(value: number): string {
  const units: [number, string][] = [
    [1e12, '万亿'],
    [1e8, '亿'],
    [1e4, '万'],
  ];
  const [size, unit] = units.find(([from]) => value >= from) ?? [1, ''];
  return `${value / size}${unit}`;
}
