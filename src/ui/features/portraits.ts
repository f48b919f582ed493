import { isAudit } from '../../core/isAudit';
import { type Node, Sprite } from '../../engine';
import { ResMgr } from '../ResMgr';

/** Where nobody has been sent yet. */
export const NOBODY = 'myGui/common/common_other_23';
/** The one talent with other pictures in the review edition. */
const REVIEWED_TALENT = 500001;

function showTalent(node: Node | null, path: string, talentId: number): void {
  const edition = Number(talentId) === REVIEWED_TALENT && isAudit() ? '_test' : '';
  if (node) ResMgr.changeSpf(path + edition, node.get(Sprite));
}

/** The face of whoever has a place; without an id it is free. */
export function showTalentHead(node: Node | null, id?: number): void {
  if (id) showTalent(node, `myGui/talentHead/${id}_1`, id);
  else if (node) ResMgr.loadSpf(NOBODY, node.get(Sprite));
}
export const showTalentHalfIcon = (node: Node | null, id: number) => showTalent(node, ResMgr.talentLayPath + id, id);
export const showTalentWholeIcon = (node: Node | null, id: number) => showTalent(node, ResMgr.talentFrontPath + id, id);
export const showTalentMatchIcon = (node: Node | null, id: number) => showTalent(node, `myGui/singleTalent2/${id}`, id);
