import { reg } from '../../core/registry';

/** Somebody who has just played this far. */
function face(missionPassId: number, taken = '0', gold = '328650000'): void {
  reg.userMgr.gold = gold;
  reg.userMgr.syncMissonData({ missionPassId, missionRemoveBlood: taken });
}

export default (): void => face(32, '21000000');
/** The last wave of a stage. */
export const boss = (): void => face(35);
/** A new player has neither a helper nor a faster pace. */
export const early = (): void => {
  face(1, '0', '21600');
  reg.userMgr.vipLevel = 0;
};
/** More than the player has. */
export const dear = (): void => face(201, '0');
