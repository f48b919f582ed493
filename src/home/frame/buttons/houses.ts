import { systemOpenId as S, systemGoToId } from '../../../core/enums/home';
import { reg } from '../../../core/registry';
import { mayAct } from '../../shownTown';

/** Opens a feature for the owner of the town, or tells him what is still missing. */
const house = (system: number, enter: () => void) => () => {
  if (!mayAct()) return;
  if (reg.userMgr.getSystemIsOpenById(system)) enter();
  else reg.commonUi.showSystemOpenTip(system);
};

/** What the houses around the mansion lead to, by their nodes. */
export const ENTRANCES: Record<string, () => void> = {
  // Visitors may look at the boards too.
  'mansionLay/airship': () => {
    if (reg.config.isHideCrossRank) reg.commonUi.createRankByState();
    else reg.commonUi.createRankTypeSelectLay();
  },
  'mansionLay/fameBut': house(S.SYSTEM_FAME_HALL, () => reg.commonUi.createFamousLay()),
  'mansionLay/collegeBut': house(S.SYSTEM_COLLEGE, () => reg.commonUi.createCollegeLay()),
  'mansionLay/huiyizhongxin': house(S.SYSTEM_TOP_FORUM, enterForum),
  'mansionLay/vehicleBut': house(S.SYSTEM_VEHICLE, () => void reg.fun.goToLayById(systemGoToId.VEHICLE)),
};

/** The player's own forum, or all of them while he sits in none. */
function enterForum(): void {
  const { userMgr } = reg;
  const forum = userMgr.forum[userMgr.selfForumIndex()];
  if (forum) reg.commonUi.createForumDetailLay(forum.createUid);
  else reg.commonUi.createTopForumLay();
}
