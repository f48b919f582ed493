import { reg } from '../../core/registry';

function learn(total: number, forumExp: number): void {
  const { userMgr } = reg;
  userMgr.initForumSkill([1, 2, 3, 4, 5].map(id => ({ skillid: id, level: Math.floor((total + 5 - id) / 5) })));
  userMgr.forumExp = forumExp;
}

export default (): void => learn(17, 5760);

export const topLevel = (): void => learn(50, 90_000);
