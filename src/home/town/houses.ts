import { systemOpenId as S, systemGoToId } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { showSystemOpenTip } from '../../ui/common/locks';
import { open, openPlain } from '../../ui/common/setups';
import { shownTown } from '../shownTown';

interface Door {
  /** Has to be open. Visitors of another town find the house closed. */
  system: number;
  enter(): void;
}

/** The houses around the mansion, by their nodes. */
const DOORS: Record<string, Door> = {
  fameBut: { system: S.SYSTEM_FAME_HALL, enter: () => openPlain('MR_famousLay', 'famousLay') },
  collegeBut: { system: S.SYSTEM_COLLEGE, enter: enterCollege },
  huiyizhongxin: { system: S.SYSTEM_TOP_FORUM, enter: enterForum },
  vehicleBut: { system: S.SYSTEM_VEHICLE, enter: () => void reg.fun.goToLayById(systemGoToId.VEHICLE) },
};

export const HOUSE_NAMES = Object.keys(DOORS);

/** Tells whether it was open. */
export function enterHouse(name: string): boolean {
  const door = DOORS[name];
  if (!door || !shownTown.isShowSelf) return false;
  const isOpen = reg.userMgr.getSystemIsOpenById(door.system);
  if (isOpen) door.enter();
  else showSystemOpenTip(door.system);
  return isOpen;
}

/** The airship hovers over every town. */
export function showRanks(): void {
  if (reg.config.isHideCrossRank) reg.commonUi.createRankByState();
  else openPlain('PHB_paihangbangLay2', 'rankTypeSelectLay');
}

function enterCollege(): void {
  openPlain('DX_kechengLay', 'collegeLay');
  reg.userMgr.universityFlag ||= 1;
  reg.userMgr.collegeLogin = false;
}

/** Straight to his seat, if the player has one. */
function enterForum(): void {
  const { userMgr } = reg;
  const forum = userMgr.forum[userMgr.selfForumIndex()];
  if (!forum) openPlain('LT_forumLay', 'topForumLay');
  else {
    open('LT_forumDetailLay', 'topForumDetailLay', 'TopForumDetailLay', screen =>
      screen.updateForumInfo(forum.createUid),
    );
  }
}
