/*
 * Renames the player or his union, at the price of one card. The kind of renaming decides the
 * card, and through it the icon, the count shown and the check on what is held. A confirmed name
 * passes the local checks, then the card check, then checkText, and only then goes out by the
 * request for its kind. The popup closes when the renaming has succeeded.
 */
import { itemIdType } from '../core/enums/goods';
import { changeNameType } from '../core/enums/social';
import { nameFault } from '../core/names';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { Button, Component, EditBox, Label, Sprite } from '../engine';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { checkText } from '../ui/checkText';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { tint } from '../ui/widgets/states';

/**
 * Merges this popup into the Screens type, under the same name as its static key.
 */
declare module '../core/registry' {
  interface Screens {
    changeNameLay: ChangeNameLay;
  }
}

/** A new name for the player or for his union. Each takes a card of its own. */
export class ChangeNameLay extends Component implements Told<'ChangeNameLay'> {
  static readonly key = 'changeNameLay';
  private kind = changeNameType.PLAYER_CHANGE_NAME;
  private readonly ui = bind(this, {
    changeNameEdb: EditBox,
    suijiBut: Button,
    spr: Sprite,
    countLab: Label,
    quedingBut: Button,
  });

  /**
   * May be called before loading, when the kind is only stored and onLoad draws it. Without a call
   * the popup renames the player.
   */
  setState(kind: number = changeNameType.PLAYER_CHANGE_NAME): void {
    this.kind = kind;
    if (this.loaded) this.updateItemUiInfo();
  }

  override onLoad(): void {
    const { changeNameEdb, suijiBut, quedingBut } = this.ui;
    onTap(suijiBut.node, () => {
      changeNameEdb.write(reg.tool.createName());
    });
    onTap(quedingBut.node, () => this.confirm());
    this.updateItemUiInfo();
  }

  /** Also when the bag has changed. */
  updateItemUiInfo(): void {
    const { spr, countLab } = this.ui;
    const held = num(reg.userMgr.getItemNumByType(this.card));
    ResMgr.loadSpf(`myGui/item/${reg.db.GoodsDB[this.card]?.iconId}`, spr);
    // One card is the price, so three held cards read "3/1" and none reads "0/1".
    countLab.text = `${held}/1`;
    tint(countLab, held > 0);
  }

  private get isUnion(): boolean {
    return this.kind === changeNameType.UNION_CHANGE_NAME;
  }

  /**
   * The count, the icon and the check in confirm all take the card from here, so they can't
   * disagree.
   */
  private get card(): number {
    return this.isUnion ? itemIdType.UNION_CHANGE_NAME_CARD : itemIdType.CHANGE_NAME_CARD;
  }

  private confirm(): void {
    const { commonUi, tool, userMgr } = reg;
    const name = this.ui.changeNameEdb.text;
    // The search for forbidden words runs only when nameFault finds nothing, and gives false for a
    // good name. The first fault found is the one shown.
    const fault =
      nameFault(name, this.isUnion ? '名称' : '昵称') ??
      (tool.isHaveDirtyByStr(name) && '您输入的名称含有非法字符!请重新输入!');
    if (fault) commonUi.createShowTipInfo(fault);
    else if (userMgr.isEnoughItemNum({ itemType: this.card, num: 1, isGoTo: true })) {
      checkText(name, () => (this.isUnion ? this.renameUnion(name) : this.renamePlayer(name)), '昵称不合法');
    }
  }

  private renamePlayer(name: string): void {
    request(reg.pb.M_ID_CHANGE_NAME, { name }, reply => {
      // The name in the reply wins over the typed one, which serves only when the reply has none.
      // It is stored before the player's page is redrawn.
      reg.userMgr.playerName = reply.name ?? name;
      reg.ui.playerInfoLay?.showPlayerInfo();
      this.close('恭喜您，改名成功!');
    });
  }

  private renameUnion(name: string): void {
    reg.userMgr.sendUnionModifyMsg({ name }, isDone => {
      // After a refusal the popup stays open with the typed name still in it.
      if (!isDone) return;
      refresh('unionModifyLay', 'updateUiInfo');
      this.close('恭喜你，商会改名成功!');
    });
  }

  /**
   * The tip appears even if the popup was closed before the reply came.
   */
  private close(tip: string): void {
    reg.commonUi.createShowTipInfo(tip);
    if (this.valid) this.node.destroy();
  }
}
