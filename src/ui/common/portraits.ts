/*
 * Puts a talent's picture on a node's sprite, with one path for each style of picture and a shared
 * step that loads it. A missing node loads nothing.
 */
import { reg } from '../../core/registry';
import { type Node, Sprite } from '../../engine';
import { ResMgr } from '../ResMgr';

/** The one talent with other pictures in the review edition. */
const REVIEWED_TALENT = 500001;

function showTalent(node: Node | null, path: string, talentId: number): void {
  // Ids may come as text, hence the conversion. During an audit the head of 500001 loads from
  // `myGui/talentHead/500001_1_test`; other talents keep the plain path.
  const edition =
    Number(talentId) === REVIEWED_TALENT && reg.pageVars.getPageVarAsBoolean(reg.pageVars.PV_IS_AUDIT) ? '_test' : '';
  if (node) ResMgr.loadSpf(path + edition, node.get(Sprite));
}

export const showTalentHead = (node: Node | null, id: number) => showTalent(node, `myGui/talentHead/${id}_1`, id);
export const showTalentHalfIcon = (node: Node | null, id: number) => showTalent(node, ResMgr.talentLayPath + id, id);
export const showTalentWholeIcon = (node: Node | null, id: number) => showTalent(node, ResMgr.talentFrontPath + id, id);
export const showTalentMatchIcon = (node: Node | null, id: number) => showTalent(node, `myGui/singleTalent2/${id}`, id);
