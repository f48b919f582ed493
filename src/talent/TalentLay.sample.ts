import { reg } from '../core/registry';

/** Some drive, one could get his next star, another has learned much. */
export default (): void => {
  const { userMgr } = reg;
  const [ready, keen, ...others] = userMgr.getTalentListByProfession();
  Object.values(userMgr.vehicleList).forEach((vehicle, index) => {
    vehicle.talentId = others[2 * index]?.talentId ?? 0;
  });
  ready!.level = reg.db.TalentUpdateStarDB[ready!.star]!.level;
  keen!.exp = 100_000;
};
