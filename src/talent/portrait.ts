/*
 * Draws talents into nodes of a prefab: one as a portrait in the colours and with the badge of his
 * quality, or several as rows of small heads. Inner nodes are found by name below the one passed
 * in, so a caller has to hand over a tree with those names.
 */
import { reg } from '../core/registry';
import type { Talent } from '../data/rows';
import { Node, Sprite } from '../engine';
import { bindUnder } from '../ui/bind';
import { addTalentSkillEffect } from '../ui/features/pictures';
import { color, type Quality } from '../ui/kit/look';
import { ResMgr } from '../ui/ResMgr';

/** Puts somebody into a `Hero` and gives it the colour of his quality. */
export function showPortrait(hero: Node, talent: Talent): void {
  // The quality must be a key of the colour table; for another one the destructuring would throw.
  const { base, light } = color.quality[talent.quality as Quality];
  ResMgr.loadSpf(`ui/card-${talent.quality}`, hero.get(Sprite));
  bindUnder(hero, 'groundSpr', Node).color = base;
  bindUnder(hero, 'lightSpr', Node).color = light;
  ResMgr.loadSpf(`myGui/talent/talent_other_0${talent.quality}`, bindUnder(hero, 'badgeSpr', Sprite));
  addTalentSkillEffect(talent, bindUnder(hero, 'bodySpr', Node));
}

/** Leaders and others of somebody's profession, as far as there is room; grey where the player lacks them. */
export function showPeers(root: Node, { Id }: Talent): void {
  const [leaders, others] = reg.userMgr.getTalentListByQuality(Id);
  showHeads(bindUnder(root, 'lingjunSpr', Node), leaders);
  showHeads(bindUnder(root, 'tonghangSpr', Node), others);
}

function showHeads(peers: Node, talents: Talent[]): void {
  // Runs over the frames, not the talents: with five frames and three talents two frames are
  // hidden, and talents beyond the frames are left out.
  for (const [index, frame] of bindUnder(peers, 'heads', Node).children.entries()) {
    const talent = talents[index];
    frame.active = talent !== undefined;
    if (talent) showHead(frame.children[0]!, talent, reg.userMgr.talentList[talent.Id] !== undefined);
  }
}

export function showHead(head: Node, { icon }: Talent, isHeld = true): void {
  reg.commonUi.showTalentHead(head, Number(icon));
  const face = head.get(Sprite);
  // Set in both cases, so a head that is used again loses an earlier grey.
  if (face) face.grey = !isHeld;
}
