import { reg } from '../../core/registry';

const at = (missionPassId: number) => reg.userMgr.syncMissonData({ missionPassId, missionRemoveBlood: '0' });

const [WAVES, STAGES] = [5, 6];
const stage = (chapter: number, place: number) => 1 + WAVES * (STAGES * (chapter - 1) + place - 1);

export default (): void => at(stage(1, 4));
/** Nothing won yet. */
export const first = (): void => at(stage(1, 1));
export const second = (): void => at(stage(2, 6));
export const third = (): void => at(stage(3, 3));
/** The last stage of the last chapter is cleared. */
export const over = (): void => at(Number(Object.keys(reg.db.MissionDB).at(-1)) + WAVES);
