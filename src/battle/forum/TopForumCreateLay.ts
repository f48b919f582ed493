import { reg } from '../../core/registry';
import { Button, Component, Label, Node, Sprite } from '../../engine';
import { bind } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ownTitlePlace } from '../../ui/features/titles';
import { ResMgr } from '../../ui/ResMgr';
import { request } from '../../ui/request';
import { experienceRate } from './faces';

declare module '../../core/registry' {
  interface Screens {
    topForumCreateLay: TopForumCreateLay;
  }
}

/** Asks whether the player wants to hold a forum: what it is worth with him as its chairman, and what it costs. */
export class TopForumCreateLay extends Component {
  static readonly key = 'topForumCreateLay';
  private readonly ui = bind(this, {
    identityBut: Node,
    gainLab: Label,
    costSpr: Sprite,
    costLab: Label,
    cancelBut: Button,
    createBut: Button,
  });

  override onLoad(): void {
    const { commonUi, db, userMgr } = reg;
    const { ui } = this;
    const item = db.CREATE_FORUM_COST_ITEM;
    commonUi.updateIndetityInfoByData(ui.identityBut, userMgr.identityId, ownTitlePlace());
    ui.gainLab.text = experienceRate(userMgr.identityId);
    ResMgr.loadSpf(`myGui/item/${db.GoodsDB[item]?.iconId}`, ui.costSpr);
    onTap(ui.cancelBut.node, () => this.node.destroy());
    onTap(ui.createBut.node, () => this.create());
    this.updateItemUiInfo();
  }

  /** He may have bought one on the way. */
  updateItemUiInfo(): void {
    const { db, userMgr } = reg;
    const item = db.CREATE_FORUM_COST_ITEM;
    this.ui.costLab.text = `${db.GoodsDB[item]?.name} ${userMgr.getItemNumByType(item)}/1`;
  }

  private create(): void {
    const { db, pb, userMgr } = reg;
    if (!userMgr.isEnoughItemNum({ itemType: db.CREATE_FORUM_COST_ITEM, num: 1, isGoTo: true })) return;
    // The forum itself has arrived before the reply.
    request(pb.M_ID_TOPFORUM_CREATE_FORUM, {}, () => {
      const list = reg.ui.topForumLay;
      if (list?.valid) list.enterRoom(userMgr.selfForumIndex(), () => {});
    });
    this.node.destroy();
  }
}
