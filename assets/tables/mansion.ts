import type { MansionUpdate, Table } from '../../src/data/rows';
import { prize } from './ids';
import { keyed, round } from './table';

const TOP = 15;
/** Levels at which the butler taps along once more a second. */
export const AUTOMATIC = [4, 8, 11, 15];

export const MansionUpdateDB: Table<MansionUpdate> = keyed(
  'level',
  Array.from({ length: TOP }, (_, index) => {
    const level = index + 1;
    const looks = 1 + Math.floor(level / 4);
    return {
      level,
      consume: level < TOP ? prize({ gold: round(800 * 8 ** index), buildingCard: 2 + 3 * index }) : '',
      addGoldSpeed: Number(round(5 * 3.2 ** index)),
      autoClickTimes: AUTOMATIC.filter(from => level >= from).length,
      addGoldAddition: 10 * index,
      pic: `main_${looks};west_${looks};east_${looks}`,
    };
  }),
);
