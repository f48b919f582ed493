/*
 * Puts five of the player's own talents into battleResultData as defenders, the last two without a
 * vehicle, so that the sixth row and missing vehicles can be seen too.
 */
import { reg } from '../../core/registry';
import type { smRobRichArea } from '../../net/records';

export default (): void => {
  const { userMgr } = reg;
  const enemyTalentList = userMgr
    .getTalentListByProfession()
    .slice(0, 5)
    .map((talent, index) => ({
      ...talent,
      curAttriValue: userMgr.getTalentAllAttriValue(talent),
      curApt: userMgr.getTalentApt(talent),
      vehicleTypeId: index < 3 ? Number(Object.keys(reg.db.VehicleDB)[5 * index]) : null,
    }));
  userMgr.battleResultData = { playerName: '江百川', unionName: '远航', enemyTalentList } as smRobRichArea;
};
