import { reg } from '../../core/registry';
import type { Talent } from '../../data/rows';
import { Label, Node, Outline, Sprite } from '../../engine';
import type { TalentTemp } from '../../net/records';
import { bindUnder } from '../bind';
import { addTalentLayEffect } from '../features/pictures';
import { professionIcon } from '../features/professions';
import { color, type Quality } from '../kit/look';
import { ResMgr } from '../ResMgr';
import { shownStars, showStars, tintPlate } from './looks';

type Held = Pick<TalentTemp, 'level' | 'star'>;
const held = ({ Id }: Talent): Held | null => reg.userMgr.talentList[Id] ?? null;

/** Fills a `TalentCard`. Whoever isn't held is grey and has neither level nor stars. */
export function showTalentCard(card: Node, row: Talent, record: Held | null = held(row)): void {
  const { name, quality } = row;
  const body = bindUnder(card, 'bodySpr', Sprite);
  const nameLab = bindUnder(card, 'nameLab', Label);
  const levelLab = bindUnder(card, 'levelLab', Label);
  nameLab.text = name;
  levelLab.text = record ? reg.lang.get('JZ_level', record.level) : '';
  ResMgr.loadSpf(`ui/card-${quality}`, card.get(Sprite));
  tintPlate(nameLab.node, quality);
  bindUnder(card, 'levelLab', Outline).color = color.quality[quality as Quality].deep;
  addTalentLayEffect(row, body.node);
  body.grey = !record;
  showStars(bindUnder(card, 'stars', Node), record ? shownStars(record.star) : 0);
}

/** Fills a `Candidate`. */
export function showCandidate(cell: Node, row: Talent, isChosen: boolean): void {
  showTalentCard(bindUnder(cell, 'card', Node), row);
  ResMgr.loadSpf(professionIcon(row.type), bindUnder(cell, 'jobSpr', Sprite));
  bindUnder(cell, 'selectSpr', Node).active = isChosen;
}
