import type { Feature } from '../feature';

const FORUM_SKILLS = [1, 2, 3, 4, 5];

export const forum: Feature = {
  answers: {
    M_ID_TOPFORUM_GET_SKILL: () => ({ forumSkill: FORUM_SKILLS.map(skillid => ({ skillid, level: 0 })) }),
  },
};
