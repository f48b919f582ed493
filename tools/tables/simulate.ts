/** `npx tsx tools/tables/simulate.ts` plays a company for a month and prints how it grows. */
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { Company, priceOf, whole } from './company';
import { beginDay, play, vacancies } from './habits';

/** The rest goes by in reading, looking and laughing. */
const ATTENTION = 0.6;

const MARKS = new Map([
  [10 * MINUTE, '10 min'],
  [HOUR, '1 hour'],
  [DAY, '1 day'],
  [3 * DAY, '3 days'],
  [7 * DAY, '1 week'],
  [14 * DAY, '2 weeks'],
  [30 * DAY, '1 month'],
]);

/** An hour and a quarter at the first sitting, then four times a day for a quarter of an hour. */
function isThere(time: number): boolean {
  if (time < 75 * MINUTE) return true;
  return [0, 4, 9, 13].some(hour => time % DAY >= hour * HOUR && time % DAY < hour * HOUR + 15 * MINUTE);
}

function report(company: Company): Record<string, string | number> {
  const { player, user, speed, plot } = company;
  const top = (levels: { level: number }[]) => Math.max(0, ...levels.map(({ level }) => level));
  return {
    'gold/s': short(speed),
    buildings: player.buildings.length,
    'top level': top(player.buildings),
    staff: player.buildings.reduce((sum, { staffCount }) => sum + staffCount, 0),
    'next hire': span(Math.min(...vacancies(company).map(({ payback }) => payback))),
    'next plot': plot ? `${short(whole(plot.goldSpeed))}/s, ${span(priceOf(plot.consume) / speed)}` : '-',
    identity: player.identityId,
    talents: player.talents.length,
    'top talent': top(player.talents),
    'their gold/s': short(whole(user.getAllTalentSpeed())),
    ability: short(user.getAllTalentAllAttriValue()),
    stages: player.missionPassId - 1,
    mansion: player.mansionLevel,
  };
}

const short = (value: number) => (value < 1e4 ? String(Math.round(value)) : value.toExponential(1));

function span(seconds: number): string {
  if (seconds >= DAY) return `${(seconds / DAY).toFixed(1)} d`;
  if (seconds >= HOUR) return `${(seconds / HOUR).toFixed(1)} h`;
  return seconds >= MINUTE ? `${Math.round(seconds / MINUTE)} min` : `${Math.round(seconds)} s`;
}

const company = new Company();
const curve: Record<string, Record<string, string | number>> = {};
const openings: string[] = [];
for (let time = 0; time < 30 * DAY; ) {
  const day = 1 + Math.floor(time / DAY);
  if (time % DAY === 0) beginDay(company, day);
  const step = time < 15 * MINUTE ? 5 : time < DAY ? 30 : 150;
  if (isThere(time)) {
    const before = company.player.buildings.length;
    play(company, ATTENTION * step, day);
    if (company.player.buildings.length > before) openings.push(`${before + 1} after ${span(time)}`);
  }
  company.pass(step, time < 10 * MINUTE ? 3 : 0);
  time += step;
  const mark = MARKS.get(time);
  if (mark) curve[mark] = report(company);
}

console.table(curve);
console.log(`Buildings: ${openings.join(', ')}`);
