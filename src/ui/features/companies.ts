/*
 * Turns the cohesion with a company's owner into a multiplier, and that into a picture and label
 * colours for the lists. The thresholds and scales are worked out in the player module, whose
 * functions are passed on from here.
 */
import { reg } from '../../core/registry';
import { type Label, Outline } from '../../engine';
import { getCohesionIndex, getCohesionTimes } from '../../player/companies';
import type { Num } from '../../player/values';

/** Companies and their partners, as the lists show them. */

export {
  getCohesionIndex,
  getCohesionTimes,
  getCompanyScale,
  getCompanyScaleGrade,
  getNeedAddSpeedToCompanyNextModel,
} from '../../player/companies';

/** What the friendship with a company's owner multiplies; 1 for strangers. */
export const friendTimes = ({ userid }: { userid: number }): number =>
  getCohesionTimes(reg.userMgr.getFriendById(userid)?.cohesion ?? -1);

export function getCohesionTimesRes(times: number): string | undefined {
  // A multiplier of 1 has no picture, so callers must cope with undefined.
  return times > 1 ? `myGui/invest/icon_bei_${getCohesionIndex(times)}` : undefined;
}

/**
 * Text and outline colour by cohesion index; an index beyond the table falls back to the first
 * pair.
 */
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
