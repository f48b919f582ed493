import { Node } from '../../src/engine';
import { bindUnder } from '../../src/ui/bind';
import { chooseTab } from '../../src/ui/widgets/navTabs';
import { fill } from './fill';

export default (page: Node): void => {
  fill(page, {
    'gold/lab': '3,286.5万',
    'diamond/lab': '12,680',
    'speed/lab': '128.6万金/秒',
    'giftBut/redSpr': true,
    'prizeBut/redSpr': true,
    'prizeBut/countLab': 3,
    levelLab: 'Lv36',
    staffLab: 420,
    priceLab: '2,400万',
    taskLab: '招募员工到50人',
    stepLab: '30 / 50',
    'investBut/redSpr': true,
    'talentBut/redSpr': true,
    'talentBut/countLab': 2,
  });
  chooseTab(bindUnder(page, 'nav', Node), bindUnder(page, 'industryBut', Node));
};
