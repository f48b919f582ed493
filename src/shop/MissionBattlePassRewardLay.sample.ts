/*
 * Fills the screen with one kind of reveal per sample. Each reveal is wrapped in a function, so
 * that reg.db is read when the node is set up and not when the module loads.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import type { Reveal } from '../ui/openers/rewards';
import { MissionBattlePassRewardLay } from './MissionBattlePassRewardLay';

const show = (reveal: () => Reveal) => (node: Node) => node.get(MissionBattlePassRewardLay)?.setData(reveal());

export default show(() => ({ unLockTalentData: reg.db.TalentDB[500001] }));

/**
 * Writes the third building id of the table as `id=1`, the text form that setData parses.
 */
export const building = show(() => ({
  missionStatic: { unlockbuilding: `${Object.keys(reg.db.BuildBaseDB)[2]}=1` },
}));

export const vehicle = show(() => ({ vehicleList: [{ typeId: 400026 }] }));

export const mansion = show(() => ({ unlockVillaData: 4 }));
