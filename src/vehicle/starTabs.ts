import { reg } from '../core/registry';
import { Label, Node, Sprite } from '../engine';
import { bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';

const STARS = 7;
/** The tab for all has no name, so its picture stands in the middle. */
const [ABOVE_NAME, ALONE] = [16, 3];

/** The tabs by stars, the last for seven. With one more than that, the first is for all: 0. */
export function showStarTabs(strip: Node, chosen: number, choose: (star: number) => void): void {
  const first = STARS + 1 - strip.children.length;
  for (const [index, tab] of strip.children.entries()) {
    const star = first + index;
    const icon = star === 0 ? 'common_other_24' : `talent_icon_${star === STARS ? 36 : 22 + star}`;
    const sprite = bindUnder(tab, 'iconSpr', Sprite);
    ResMgr.loadSpf(`myGui/vehicle/${icon}`, sprite);
    sprite.node.y = star ? ABOVE_NAME : ALONE;
    bindUnder(tab, 'nameLab', Label).text = star ? reg.lang.get(`ZJ_xingjiLab${star}`) : '';
    bindUnder(tab, 'kuangSpr', Node).active = star === chosen;
    onTap(tab, () => choose(star));
  }
}
