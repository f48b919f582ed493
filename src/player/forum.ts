import { reg } from '../core/registry';
import type { ForumRewardTemp, ForumSkillTemp, ForumTemp } from '../net/records';
import type { UserMgr } from './UserMgr';
import { replaced, sum } from './values';

/** One for each profession; they rise in turn. */
const SKILLS = 5;

/** Whose turn it is when they have so many levels together. */
export const nextSkill = (levels: number): number => (levels % SKILLS) + 1;

const isOver = ({ endTs }: ForumTemp) => reg.time.getServerTime() >= endTs;

/** The summit forum: open forums, and the skills that sitting in them raises. */
export class Forum {
  static readonly resets: (keyof Forum)[] = [];

  forum: ForumTemp[] = [];
  /** Waits to be claimed. */
  forumRewards: ForumRewardTemp | null = null;
  /** One skill for each profession; null until the server sent them. */
  forumSkill: Record<number, ForumSkillTemp> | null = null;
  forumExp = 0;

  initForum(this: UserMgr, list: ForumTemp[]): void {
    this.forum = list;
  }

  updateForumReward(this: UserMgr, reward: ForumRewardTemp | null): void {
    this.forumRewards = reward;
  }

  /** A forum that has ended leaves with its last news. */
  updateForum(this: UserMgr, forum: ForumTemp): void {
    this.forum = replaced(this.forum, forum, 'createUid', !isOver(forum));
  }

  /** What happened in a forum; who sits there stays. */
  updateForumDynamic(this: UserMgr, { createUid, endTs, dynamic }: ForumTemp): void {
    const held = this.getForumByUid(createUid);
    if (held) this.updateForum({ ...held, endTs, dynamic });
  }

  /** Once a second. The news of a forum's end may come before this clock has reached it, or never. */
  dropEndedForums(this: UserMgr): void {
    if (this.forum.some(isOver)) this.forum = this.forum.filter(forum => !isOver(forum));
  }

  getForumByUid(this: UserMgr, id: number): ForumTemp | null {
    return this.forum.find(({ createUid }) => createUid === id) ?? null;
  }

  getForumCount(this: UserMgr): number {
    return this.forum.length;
  }

  /** Place of the forum that the player opened or sits in, -1 for none. */
  selfForumIndex(this: UserMgr): number {
    return this.forum.findIndex(
      ({ createUid, member }) => createUid === this.playerId || member.some(seat => seat.member === this.playerId),
    );
  }

  initForumSkill(this: UserMgr, list: ForumSkillTemp[]): void {
    this.forumSkill = Object.fromEntries(list.map(skill => [skill.skillid, skill]));
  }

  updateForumSkill(this: UserMgr, skill: ForumSkillTemp): void {
    if (this.forumSkill) this.forumSkill[skill.skillid] = skill;
  }

  getForumSkillLevel(this: UserMgr, skillId: number): number {
    return this.forumSkill?.[skillId]?.level ?? 0;
  }

  getForumTotalSkillLevel(this: UserMgr): number {
    return sum(Object.values(this.forumSkill ?? {}).map(({ level }) => level));
  }

  /** The skill whose turn it is can be paid for. */
  hasForumSkillCanUpgrade(this: UserMgr): boolean {
    if (!this.forumSkill) return false;
    const next = nextSkill(this.getForumTotalSkillLevel());
    const price = reg.db.FORUM_SKILL_UPGRADE_NEED_EXPS[this.getForumSkillLevel(next)];
    return price !== undefined && this.forumExp >= price;
  }
}
