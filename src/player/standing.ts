import type { Plot, Status, Title } from '../data/rows';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

export interface StoryTrigger {
  type: number;
  levelId: number;
}

/** Identity, title, blessings, mansion, and the small lookups around them. */
export class Standing {
  static readonly resets: (keyof Standing)[] = ['haitaoModel'];

  /** Key of `StatusDB`, 0 the lowest. */
  identityId = 0;
  identityGetRewardTime = 0;
  /** The butler's offer: 1 waits to be seen, 2 runs until `showEndTs`, 3 over. */
  haitaoModel: { status: number; showEndTs: number; shopId?: number } = { status: 0, showEndTs: 0 };

  /** "西瓜市平民", or the place alone. */
  getPlayerIdentityName(this: UserMgr, _identity?: Status | number | null, _placeOnly?: number): string {
    return toBuild();
  }
  isCanAddByIdentityType(this: UserMgr, _identity: Status | undefined, _feature: number): boolean {
    return false;
  }
  getFirstOpenByIdentityType(this: UserMgr, _feature: number): Status | null {
    return toBuild();
  }
  getMansionIsCanUpdate(this: UserMgr): boolean {
    return false;
  }
  /** Degrees by prize. */
  luckyWheelRateToAngle(this: UserMgr): Record<string, number> {
    return toBuild();
  }
  ShowStory(this: UserMgr, _trigger: StoryTrigger): void {}
  getPlotStory(this: UserMgr, _trigger: StoryTrigger): Plot | null {
    return toBuild();
  }
  getPlayerTitleData(this: UserMgr, _titleId?: string): Title | null {
    return toBuild();
  }
  getHeardAddValue(this: UserMgr, _hearts?: number): number {
    return toBuild();
  }
}
