import { storyType } from '../core/enums/home';
import { reg } from '../core/registry';
import type { Plot } from '../data/rows';
import type { UserMgr } from './UserMgr';
import { num } from './values';

export interface StoryTrigger {
  type: number;
  levelId: number;
}

/** What is told at the beginning and after some missions. */
export class Stories {
  static readonly resets: (keyof Stories)[] = [];

  /** `done` follows the story, or comes at once where there is none. */
  ShowStory(this: UserMgr, trigger: StoryTrigger, done = () => {}): void {
    const story = this.storyToTell(trigger);
    if (story) reg.commonUi.createStoryLay(story, done);
    else done();
  }

  /** What `ShowStory` tells then. */
  storyToTell(this: UserMgr, trigger: StoryTrigger): Plot | null {
    const { FIRST_GAME, MISSION } = storyType;
    const isTold = reg.config.isOpenStory && (trigger.type === FIRST_GAME || trigger.type === MISSION);
    return isTold ? this.getPlotStory(trigger) : null;
  }

  getPlotStory(this: UserMgr, { type, levelId }: StoryTrigger): Plot | null {
    const stories = reg.db.getDbListBySearch(reg.db.PlotText, { type, levelId });
    return stories.find(story => num(story.res) !== 0) ?? null;
  }
}
