import { DAY, HOUR } from '../core/CommonTime';
import { itemIdType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { TalentTemp, UnionFightTalentTemp, VehicleTemp } from '../net/records';
import { num } from './values';

/** Talents without whom a union stays at home. */
export const FEWEST_TALENTS = 10;

const TUESDAY = DAY;

/** When each `unionFightStage` of the week begins, counted from its Monday, and when the last one ends. */
const STARTS = [0, 12, 12.5, 13, 13.5].map(hour => TUESDAY + hour * HOUR);
const END = 13 * DAY;

/** Where the war of the unions is, and until when; nothing on Mondays. */
export function getUnionFightStage(now: number): { stage: number; end: number } | null {
  const monday = reg.time.getCurWeekFirstDataZeroTime(now);
  const stage = 1 + STARTS.findLastIndex(start => now >= monday + start);
  return stage ? { stage, end: monday + (STARTS[stage] ?? END) } : null;
}

const { UNION_FIGHT_RAGE_CARD: RAGE, UNION_FIGHT_TAUNT_CARD: TAUNT, UNION_FIGHT_WINNING_CARD: STREAK } = itemIdType;

type Sent = Pick<TalentTemp | VehicleTemp, 'unionFightTimes'>;
const warsLeft = ({ unionFightTimes }: Sent, place: number) =>
  num(reg.db.UNION_WAR_MONTH_TIMES?.split(';')[place]) - num(unionFightTimes);

/** How many wars they may still enter this month. */
export const talentWarsLeft = (talent: Sent): number => warsLeft(talent, 0);
export const carWarsLeft = (car: Sent): number => warsLeft(car, 1);

/** What books do whose rows say nothing: per cent added, per cent taken, and more wins in a row. */
const USUAL: Record<number, number> = { [RAGE]: 300, [TAUNT]: 30, [STREAK]: 5 };
const MOST_WINS = 5;

/** A talent in one duel: `maxHp` is what he has when it begins. */
export type WarTalent = UnionFightTalentTemp & { endHp: number };

export interface WarDuel {
  selfTalent: WarTalent;
  otherTalent: WarTalent;
}

/** Whose turn it is in a team, what he has left, and how many he has beaten. */
interface Champion {
  talent: UnionFightTalentTemp;
  waiting: UnionFightTalentTemp[];
  hp: number;
  wins: number;
}

/**
 * The battle of two unions, one against one, as the books of the talents have it. Nothing is left to chance, so the
 * server and whoever watches the battle later see the same. It is won once no rival comes any more.
 */
export function fightUnionWar(own: UnionFightTalentTemp[], rivals: UnionFightTalentTemp[]) {
  const duels: WarDuel[] = [];
  let [self, other] = [callUp(own), callUp(rivals)];
  while (self && other) {
    const [ownHp, otherHp] = [strengthOf(self, other), strengthOf(other, self)];
    const [ownEnd, otherEnd] = [Math.max(0, ownHp - otherHp), Math.max(0, otherHp - ownHp)];
    duels.push({
      selfTalent: { ...self.talent, maxHp: ownHp, endHp: ownEnd },
      otherTalent: { ...other.talent, maxHp: otherHp, endHp: otherEnd },
    });
    self = goOn(self, ownEnd);
    other = goOn(other, otherEnd);
  }
  return { duels, isWon: !other };
}

function callUp([talent, ...waiting]: UnionFightTalentTemp[]): Champion | null {
  return talent ? { talent, waiting, hp: talent.maxHp, wins: 0 } : null;
}

const holds = ({ talent }: Champion, book: number) => num(talent.itemType) === book;
const effectOf = (book: number) => num(reg.db.GoodsDB[book]?.param1) || USUAL[book]!;

/** With his own rage, and under his rival's taunts. */
function strengthOf(champion: Champion, rival: Champion): number {
  const raised = holds(champion, RAGE) ? 100 + effectOf(RAGE) : 100;
  const cut = holds(rival, TAUNT) ? 100 - effectOf(TAUNT) : 100;
  return Number(reg.arith.getNumberRemoveDian(reg.arith.mul(champion.hp, (raised * cut) / 10000)));
}

/** Rage lasts for one duel, whoever wins it, and nobody beats more than so many in a row. */
function goOn(champion: Champion, hp: number): Champion | null {
  const most = (num(reg.db.UNION_WAR_MAX_WIN_TIMES) || MOST_WINS) + (holds(champion, STREAK) ? effectOf(STREAK) : 0);
  const wins = champion.wins + 1;
  if (hp > 0 && wins < most && !holds(champion, RAGE)) return { ...champion, hp, wins };
  return callUp(champion.waiting);
}
