import { reg } from '../../core/registry';
import type { InvestScale } from '../../data/rows';
import { type Label, Outline } from '../../engine';
import type { Num } from '../../player/values';

/** Companies by their size, and partners by how close they are. */

const scales = (): InvestScale[] => Object.values(reg.db.InvestScaleDB);

/** The place of the size that a gold speed stands for; beyond the largest it is the largest. */
function placeOf(speed: Num): number {
  const place = scales().findIndex(({ goldspeed }) => reg.arith.isBigSame(goldspeed, speed));
  return place < 0 ? scales().length - 1 : place;
}

const scaleOf = (speed?: Num | null) => (speed ? scales()[placeOf(speed)] : undefined);

export const getCompanyScale = (speed?: Num | null): string => scaleOf(speed)?.name ?? '';
export const getCompanyScaleGrade = (speed?: Num | null): number => scaleOf(speed)?.id ?? 1;

/** What a company lacks to reach the next size. */
export function getNeedAddSpeedToCompanyNextModel(speed?: Num | null): Num {
  if (!speed) return 0;
  const { arith } = reg;
  const next = (scales()[placeOf(speed) + 1] ?? scales().at(-1))?.goldspeed;
  return arith.isBig(next, speed) ? arith.sub(next, speed) : 0;
}

const numbers = (list: string) => list.split(';').map(Number);
const bonuses = () => numbers(reg.db.COOP_COHESION_ADD);

/** What the friendship with a partner multiplies the earnings by. */
export function getCohesionTimes(cohesion?: Num | null): number {
  const steps = numbers(reg.db.COOP_COHESION_LV).filter(step => step <= (Number(cohesion) || 0));
  return bonuses()[steps.length - 1] ?? 1;
}

/** From 1; 0 while it multiplies by nothing. */
export function getCohesionIndex(times: number): number {
  return times > 1 ? bonuses().indexOf(times) + 1 : 0;
}

export function getCohesionTimesRes(times: number): string | undefined {
  return times > 1 ? `myGui/invest/icon_bei_${getCohesionIndex(times)}` : undefined;
}

const COLOURS = [
  ['#d0e9f9', '#446ca3'],
  ['#d0e9f9', '#446ca3'],
  ['#ecd5fd', '#7327b5'],
  ['#ffdc70', '#8b4710'],
  ['#f9dc8d', '#96350b'],
] as const;

export function updateCohesionLab({ node }: Label, cohesion?: Num | null): void {
  const [text, edge] = COLOURS[getCohesionIndex(getCohesionTimes(cohesion))] ?? COLOURS[0];
  node.color = text;
  const outline = node.get(Outline);
  if (outline) outline.color = edge;
}
