import { reg } from '../core/registry';

const LEVELS: [investmentId: number, level: number, helpers: number][] = [
  [7, 2, 3],
  [10, 1, 2],
  [13, 5, 1],
  [16, 12, 4],
];

export default (): void => {
  const { userMgr } = reg;
  for (const talent of Object.values(userMgr.talentList)) talent.lvs = talent.lvs.map((_, slot) => 5 + slot);
  userMgr.initInvestmentLevelByMsg({
    list: LEVELS.map(([investmentId, level, helpers]) => ({
      investmentId,
      level,
      baseGoldSpeed: '56000',
      talentIds: userMgr.getTalentAndSkillById(investmentId).talent.slice(0, helpers),
    })),
  });
};

export const none = (): void => {
  reg.userMgr.investLevelList = {};
};
