import { Button, Node, TouchEvt } from '../../src/engine';
import { bindUnder } from '../../src/ui/bind';
import { chooseTab } from '../../src/ui/widgets/navTabs';
import { enableButton } from '../../src/ui/widgets/states';
import { Tabs } from '../../src/ui/widgets/Tabs';
import { fill } from './fill';

/** How many stars each of the talents has. */
const STARS = [1, 2, 3, 4, 5];

export default (page: Node): void => {
  fill(page, {
    'events/redSpr': true,
    'task/redSpr': true,
    'task/countLab': 5,
    timeLab: '02:15:36',
    'gold/lab': '128.5万',
    'diamond/lab': 860,
    'consortiumBut/redSpr': true,
    'talent3/redSpr': true,
    greenBar: 0.7,
    'greenBar/barLab': '35/50',
    goldBar: 0.45,
    'goldBar/barLab': '45%',
    blueBar: 0.9,
    redBar: 0.55,
    'redBar/hpLab': '5.2万',
  });
  for (const count of STARS)
    for (let star = 1; star <= count; star++) fill(page, { [`talent${count}/star${star}`]: true });
  chooseTab(bindUnder(page, 'nav', Node), bindUnder(page, 'industryBut', Node));
  bindUnder(page, 'segments', Tabs).showRed(2, true);
  press(bindUnder(page, 'pressed', Button));
  enableButton(bindUnder(page, 'disabled', Button), false, '');
};

function press(button: Button): void {
  const point = { x: 0, y: 0 };
  button.onTouch(new TouchEvt('touchstart', button.node, point, point));
}
