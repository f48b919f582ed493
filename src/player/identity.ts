import { storyType } from '../core/enums/home';
import { rankType } from '../core/enums/social';
import { reg } from '../core/registry';
import type { Plot, Status, Title } from '../data/rows';
import { canPay } from './tables';
import type { UserMgr } from './UserMgr';
import { num } from './values';

export interface StoryTrigger {
  type: number;
  levelId: number;
}

/** Where the place of an identity stands, by the row's `placeType`. */
const PLACES = ['', 'city', 'provincial', 'country', 'zhou', 'worldStr'] as const;
/** Degrees of the wheel's six prizes in the order of their row. */
const WHEEL_ANGLES = [180, 60, 300, 240, 120, 0];
/** Titles of this kind belong to a place on a board, all others to a gold speed. */
const RANK_TITLE = 2;

/** Identity, title, blessings and mansion, and the small lookups around them. */
export class Standing {
  static readonly resets: (keyof Standing)[] = ['haitaoModel'];

  /** Key of `StatusDB`, 0 the lowest. */
  identityId = 0;
  identityGetRewardTime = 0;
  /** The butler's offer: 1 waits to be seen, 2 runs until `showEndTs`, 3 over. */
  haitaoModel: { status: number; showEndTs: number; shopId?: number } = { status: 0, showEndTs: 0 };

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

  getMansionIsCanUpdate(this: UserMgr): boolean {
    const { MansionUpdateDB } = reg.db;
    const price = MansionUpdateDB[this.mansionLevel]?.consume;
    return Boolean(price && MansionUpdateDB[this.mansionLevel + 1]) && canPay(this, price);
  }

  /** Degrees by prize. */
  luckyWheelRateToAngle(this: UserMgr): Record<string, number> {
    const [row] = Object.values(reg.db.LuckyWheel ?? {});
    const prizes = row?.rate.split(';') ?? [];
    return Object.fromEntries(prizes.map((entry, index) => [entry.split('=')[0], WHEEL_ANGLES[index]]));
  }

  ShowStory(this: UserMgr, trigger: StoryTrigger): void {
    const { FIRST_GAME, MISSION } = storyType;
    if (!reg.config.isOpenStory || (trigger.type !== FIRST_GAME && trigger.type !== MISSION)) return;
    const story = this.getPlotStory(trigger);
    if (story) reg.commonUi.createStoryLay(story);
  }

  getPlotStory(this: UserMgr, { type, levelId }: StoryTrigger): Plot | null {
    const stories = reg.db.getDbListBySearch(reg.db.PlotText, { type, levelId });
    return stories.find(story => num(story.res) !== 0) ?? null;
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

  /** What blessings add to the gold speed, or rumours take from it. */
  getHeardAddValue(this: UserMgr, hearts = num(this.heartNum)): number {
    const { RED_HEARD_ADD_GOLD_RATE, RED_HEARD_ADD_GOLD_LIMIT, BLACK_HEARD_ADD_GOLD_RATE, BLACK_HEARD_ADD_GOLD_LIMIT } =
      reg.db;
    if (hearts > 0) return Math.min(num(RED_HEARD_ADD_GOLD_RATE) * hearts, num(RED_HEARD_ADD_GOLD_LIMIT));
    if (hearts < 0) return Math.max(num(BLACK_HEARD_ADD_GOLD_RATE) * hearts, num(BLACK_HEARD_ADD_GOLD_LIMIT));
    return 0;
  }
}
