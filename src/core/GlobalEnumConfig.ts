import { colorType } from './enums/colors';
import * as goods from './enums/goods';
import * as home from './enums/home';
import * as rivals from './enums/rivals';
import * as social from './enums/social';
import * as town from './enums/town';

declare module './registry' {
  interface Registry {
    enum: typeof GlobalEnumConfig;
  }
}

const { unionPositionType } = rivals;
const { rankCrossType, rankType, rankWorshipType } = social;

/** Statues of the boards across all servers. */
const crossStatues: Record<number, number> = {
  [rankType.GOLD_SPEED]: rankWorshipType.CROSS_GOLD_SPEED,
  [rankType.UNION]: rankWorshipType.CROSS_UNION,
  [rankType.VEHICLE_LOOSE_MONEY]: rankWorshipType.CROSS_VEHICLE_LOOSE_MONEY,
};

/** The numbers that screens, static tables and server agree on, by name. */
export const GlobalEnumConfig = {
  ...home,
  ...town,
  ...rivals,
  ...goods,
  ...social,
  colorType,
  /** Names and colours of the positions in a union. */
  unionPosStr: {} as Record<number, string>,
  unionColorStr: {} as Record<number, string>,

  initStaticData(): void {
    const { MASTER, DEPUTY_MASTER, CREAM, CUSTOM } = unionPositionType;
    const { DRAK_RED, ORANGE, PURPLE, DEEP_GREEN } = colorType;
    this.unionPosStr = rivals.unionPosts;
    this.unionColorStr = { [MASTER]: DRAK_RED, [DEPUTY_MASTER]: ORANGE, [CREAM]: PURPLE, [CUSTOM]: DEEP_GREEN };
  },

  /** The statue that belongs to a rank board. */
  getMoBeiIndexByRankType(board = rankType.GOLD_SPEED, cross = rankCrossType.BASE): number | undefined {
    if (cross === rankCrossType.BASE) return board;
    return cross === rankCrossType.CROSS ? crossStatues[board] : undefined;
  },
};
