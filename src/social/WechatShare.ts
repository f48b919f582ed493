import { reg } from '../core/registry';
import { Button, Component, Label, Node, RichText } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { Tabs } from '../ui/widgets/Tabs';

const [SILVER_BOX, GOLD_BOX] = [370058, 370059];
/** The setting with the pictures and words to share. */
const SHARED = '141';

/** Whoever follows a link that the player has shared brings him a key for a box. */
export class WechatShare extends Component {
  static readonly key = 'WechatShare';
  private readonly ui = bind(this, {
    tabs: Tabs,
    meiriSpr: Node,
    gengduoSpr: Node,
    haoyouSpr: Node,
    shengLab: Label,
    baiyinSpr: Node,
    huangjinSpr: Node,
    recordBut: Button,
    shareBut: Button,
  });

  override onLoad(): void {
    const { ui } = this;
    const { db, lang } = reg;
    ui.shengLab.text = lang.get('lingjinagLay_bgSpr_tip1');
    const boxes: [Node, number][] = [
      [ui.baiyinSpr, SILVER_BOX],
      [ui.huangjinSpr, GOLD_BOX],
    ];
    for (const [box, id] of boxes) {
      bindUnder(box, 'Rit', RichText).text = db.GoodsDB[id]?.introduct ?? '';
      onTap(bindUnder(box, 'openBut', Button).node, () => this.onGetBoxKey());
    }
    ui.tabs.onChange = index => this.onTabButton(index);
    onTap(ui.recordBut.node, () => reg.commonUi.createWechatRewardRecord());
    onTap(ui.shareBut.node, onShareButton);
    this.onTabButton(0);
  }

  private onTabButton(chosen: number): void {
    const { meiriSpr, gengduoSpr, haoyouSpr } = this.ui;
    for (const [index, panel] of [meiriSpr, gengduoSpr, haoyouSpr].entries()) panel.active = index === chosen;
  }

  private onGetBoxKey(): void {
    const { commonUi, lang } = reg;
    commonUi.createDialogInfo({
      title: lang.get('lingjinagLay_bgSpr_title'),
      content: lang.get('lingjinagLay_bgSpr_tip'),
      rightData: { name: lang.get('lingjinagLay_bgSpr_title1'), fun: onShareButton },
    });
  }
}

const onShareButton = () => reg.commonUi.gotoWechatShare(SHARED);
