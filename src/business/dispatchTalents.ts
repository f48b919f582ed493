import { buildingPostType } from '../core/enums/town';
import { reg } from '../core/registry';
import { request } from '../ui/request';

/** Sends exactly these talents to work in a building; without any, all of them come back. */
export function dispatchTalents(buildingId: number, talentIds: number[], done: () => void): void {
  const operate = talentIds.length ? buildingPostType.APPOINT : buildingPostType.DISMISS;
  request(reg.pb.M_ID_BUILD_CONSTITUTE, { buildingId, talentIds, operate }, reply => {
    reg.userMgr.updateBuildByMsg(reply);
    done();
  });
}
