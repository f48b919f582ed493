import type { ForumRewardTemp, ForumSkillTemp, ForumTemp } from '../net/records';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

/** The summit forum: open forums, and the skills that sitting in them raises. */
export class Forum {
  static readonly resets: (keyof Forum)[] = [];

  forum: ForumTemp[] = [];
  /** Waits to be claimed. */
  forumRewards: ForumRewardTemp | null = null;
  /** One skill for each profession; null until the server sent them. */
  forumSkill: Record<number, ForumSkillTemp> | null = null;
  forumExp = 0;

  initForum(this: UserMgr, _list: ForumTemp[]): void {}
  updateForumReward(this: UserMgr, _reward: ForumRewardTemp | null): void {}
  updateForum(this: UserMgr, _forum: ForumTemp): void {}
  updateForumDynamic(this: UserMgr, _forum: ForumTemp): void {}
  initForumSkill(this: UserMgr, _list: ForumSkillTemp[]): void {}
  updateForumSkill(this: UserMgr, _skill: ForumSkillTemp): void {}

  getForumByUid(this: UserMgr, _createUid: number): ForumTemp | null {
    return toBuild();
  }
  getForumCount(this: UserMgr): number {
    return this.forum.length;
  }
  selfForumIndex(this: UserMgr): number {
    return toBuild();
  }
  getForumSkillLevel(this: UserMgr, _skillId: number): number {
    return toBuild();
  }
  getForumTotalSkillLevel(this: UserMgr): number {
    return toBuild();
  }
  hasForumSkillCanUpgrade(this: UserMgr): boolean {
    return false;
  }
}
