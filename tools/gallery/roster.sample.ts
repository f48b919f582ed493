import { reg } from '../../src/core/registry';
import { Node } from '../../src/engine';
import { bindUnder } from '../../src/ui/bind';
import { ScrollViewEx } from '../../src/ui/ScrollViewEx';
import { fillList } from '../../src/ui/widgets/fillList';
import { showTalentCard } from '../../src/ui/widgets/talentCard';
import { fill } from './fill';

export default (page: Node): void => {
  const talents = Object.values(reg.db.TalentDB);
  fill(page, { countLab: `人才 12 / ${talents.length}`, abilityLab: '总能力 86.4万', 'hireBut/redSpr': true });
  fillList(bindUnder(page, 'talents', ScrollViewEx), {
    columns: 4,
    records: () => talents,
    fill: (cell, talent) => showTalentCard(bindUnder(cell, 'card', Node), talent),
  });
};
