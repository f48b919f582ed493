import { reg } from '../core/registry';
import type { BuildUpdate } from '../data/rows';
import { findRow } from '../player/tables';

/** What a building is at a level; none beyond the last. */
export const levelRow = (buildingId: number, Level: number): BuildUpdate | undefined =>
  findRow(reg.db.BuildUpdateDB, { buildingId, Level });

/** "12.8万金/秒" */
export const speedText = (speed: string | number): string =>
  reg.lang.get('JZ_gold_second', reg.arith.getCostStrUnitNumber(speed));
