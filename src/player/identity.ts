import { rankType } from '../core/enums/social';
import { reg } from '../core/registry';
import type { Status, Title } from '../data/rows';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** Where the place of an identity stands, by the row's `placeType`. */
const PLACES = ['', 'city', 'provincial', 'country', 'zhou', 'worldStr'] as const;
/** Titles of this kind belong to a place on a board, all others to a gold speed. */
const RANK_TITLE = 2;

/** Who the player is in town: his identity, with its place, and his title. */
export class Identity {
  static readonly resets: (keyof Identity)[] = [];

  /** Key of `StatusDB`, 0 the lowest. */
  identityId = 0;
  identityGetRewardTime = 0;

  /** "西瓜市平民", or with a 1 the place alone. */
  getPlayerIdentityName(this: UserMgr, identity?: Status | number | null, placeOnly = 0): string {
    const row = typeof identity === 'number' ? reg.db.StatusDB[identity] : identity;
    if (!row) return '';
    const field = PLACES[row.placeType];
    const place = field ? this[field] : '';
    return placeOnly === 1 ? place : place + row.name;
  }

  isCanAddByIdentityType(this: UserMgr, identity: Status | undefined, feature: number): boolean {
    return num(identity?.tenAddtalent?.split(';')[feature - 1]) === 1;
  }

  getFirstOpenByIdentityType(this: UserMgr, feature: number): Status | null {
    return Object.values(reg.db.StatusDB).find(row => this.isCanAddByIdentityType(row, feature)) ?? null;
  }

  /** By the id given, else by the best place on a board, else by the gold speed. */
  getPlayerTitleData(this: UserMgr, titleId = this.titleId): Title | null {
    const { TitleDB } = reg.db;
    if (titleId) return TitleDB[titleId] ?? null;
    const { GOLD_SPEED, INVESTMENT_COOPERATION_GOLD_SPEED, CONSORTIUM_TURN_TIMES } = rankType;
    const ranks = [GOLD_SPEED, INVESTMENT_COOPERATION_GOLD_SPEED, CONSORTIUM_TURN_TIMES].map(
      board => this.rankList[board]?.rank ?? -1,
    );
    const best = [1, 2, 3].find(rank => ranks.includes(rank));
    const titles = Object.values(TitleDB);
    const ofRank = titles.find(row => row.conditionType === RANK_TITLE && num(row.conditionValue) === best);
    if (ofRank) return ofRank;
    const next = titles.findIndex(
      row => row.conditionType === RANK_TITLE || reg.arith.isBig(row.conditionValue, this.goldSpeed),
    );
    return titles[next - 1] ?? null;
  }
}
