import { reg } from '../../core/registry';
import type { Talent } from '../../data/rows';
import { Label, Node, Outline, Sprite } from '../../engine';
import { bindUnder } from '../bind';
import { color, type Quality } from '../kit/look';
import { ResMgr } from '../ResMgr';

/** The first star is the one that nobody sees. */
const HIDDEN_STARS = 1;

/** Fills a `TalentCard`. Whoever the player doesn't own is grey and has neither level nor stars. */
export function showTalentCard(card: Node, { Id, name, quality }: Talent): void {
  const record = reg.userMgr.talentList[Id];
  const body = bindUnder(card, 'bodySpr', Sprite);
  const nameLab = bindUnder(card, 'nameLab', Label);
  const levelLab = bindUnder(card, 'levelLab', Label);
  nameLab.text = name;
  levelLab.text = record ? reg.lang.get('JZ_level', record.level) : '';
  ResMgr.loadSpf(`ui/card-${quality}`, card.get(Sprite));
  ResMgr.loadSpf(`ui/plate-${quality}`, nameLab.node.parent!.get(Sprite));
  for (const label of [nameLab, levelLab]) {
    const outline = label.node.get(Outline);
    if (outline) outline.color = color.quality[quality as Quality].deep;
  }
  reg.commonUi.showTalentHalfIcon(body.node, Id);
  body.grey = !record;
  const stars = (record?.star ?? HIDDEN_STARS) - HIDDEN_STARS;
  for (const [index, star] of bindUnder(card, 'stars', Node).children.entries()) star.active = index < stars;
}
