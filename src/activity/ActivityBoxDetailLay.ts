import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { boxPrizes } from './ActivityBoxLay';

/** What is in each chest, and which ones are open. */
export class ActivityBoxDetailLay extends Component {
  private readonly ui = bind(this, { boxes: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.boxes, {
      records: boxPrizes,
      fill(row, prizes, index) {
        const isOpen = reg.userMgr.totalRewardBoxCount > index;
        ResMgr.loadSpf(isOpen ? 'ui/row-own' : 'ui/row', bindUnder(row, 'ground', Sprite));
        ResMgr.loadSpf(`stage/chest${isOpen ? 'Open' : 'Shut'}${index + 1}`, bindUnder(row, 'boxSpr', Sprite));
        bindUnder(row, 'index', Label).text = index + 1;
        bindUnder(row, 'goods', PrizeSlots).show(prizes);
        bindUnder(row, 'gou', Node).active = isOpen;
      },
    });
  }
}
