/*
 * Fills the result screen with one made-up result for each look it can take: won or lost wars,
 * stages and seats. Each sample goes through show, which hands its result to setData.
 */
import { battleResultType, battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import type { BattleResult } from '../../ui/openers/battles';
import { CommonBattleResultLay } from './CommonBattleResultLay';

const { WIN, LOST, PASS } = battleResultType;

const show = (node: Node, result: BattleResult) => node.get(CommonBattleResultLay)?.setData(result);
/**
 * Three prizes fit into one line; six need the second.
 */
const [LITTLE, MUCH] = [
  '100001=365000;100002=20;370036=2',
  '100001=365000;100002=200;370036=2;300001=12;310001=3;370038=1',
];

/** A streak in the business war. */
export default (node: Node): void =>
  show(node, {
    state: battleType.CONSORTIUM,
    resultType: WIN,
    reward: MUCH,
    killTalentCount: 6,
    enemyTalentCount: 6,
  });

export const lost = (node: Node): void =>
  show(node, { state: battleType.CONSORTIUM, resultType: LOST, reward: '', killTalentCount: 0, enemyTalentCount: 6 });

export const stage = (node: Node): void => {
  // With '0' nothing is unlocked, so closing takes the plain way without a reveal.
  const missionStatic = { unlockbuilding: '0', addAddition: '200100,200' };
  show(node, { state: battleType.MISSION, resultType: PASS, reward: LITTLE, missionStatic });
};

export const stageLost = (node: Node): void => show(node, { state: battleType.MISSION, resultType: LOST });

/** A seat in the rich area has been won, or nobody sat there. */
const took = (enemyTalentCount: number) => (node: Node) => {
  // Up to six of the player's own talents take the seat; the two samples differ just in how many
  // rivals were there.
  const talentIds = Object.keys(reg.userMgr.talentList).map(Number).slice(0, 6);
  show(node, { state: battleType.RICH, resultType: WIN, richareaId: 12, talentIds, enemyTalentCount });
};
export const seat = took(6);
export const freeSeat = took(0);
