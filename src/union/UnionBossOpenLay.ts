/*
 * Offers two ways to pay for waking a monster or reviving a beaten one: from the union's wealth or
 * with the player's diamonds. setData keeps the monster, draw decides between waking and reviving,
 * and offer puts the price and the request on each button. A change of the monster or of the
 * diamonds draws it all again, and the popup closes once the monster is alive.
 */
import { reg } from '../core/registry';
import { Component, Label, Node, RichText, Sprite } from '../engine';
import type { UnionBossTemp } from '../net/records';
import { heldOf } from '../player/items';
import type { Changed } from '../player/screens';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { canPay } from '../ui/widgets/prices';

/** Who pays, as the server counts it. */
const [UNION, PLAYER] = [1, 2];

/**
 * Both messages are sent with the same fields, so offer can take either.
 */
type Waking = (typeof reg.pb)['M_ID_UNION_BOSS_OPEN' | 'M_ID_UNION_BOSS_RESET'];

/** Wakes a monster, or brings it back: the union pays, or the player does. */
export class UnionBossOpenLay extends Component implements Told<'UnionBossOpenLay'> {
  static readonly key = 'unionBossOpenLay';
  /**
   * Must be set through setData before onLoad, since draw reads it without a check.
   */
  private boss!: UnionBossTemp;
  private readonly ui = bind(this, {
    iconSpr: Sprite,
    wealthBut: Node,
    diamondBut: Node,
    wealthSpr: Sprite,
    diamondSpr: Sprite,
    wealthLab: Label,
    diamondLab: Label,
    noteRit: RichText,
  });

  setData(boss: UnionBossTemp): void {
    this.boss = boss;
    // Before loading the monster is only stored, and onLoad does the drawing.
    if (this.loaded) this.draw();
  }

  override onLoad(): void {
    this.draw();
  }

  /** Another member may have woken it meanwhile. */
  updateUiInfo(): void {
    const { userMgr } = reg;
    const { bossId } = this.boss;
    const boss = userMgr.unionBossList?.[bossId];
    // Alive is checked first: then there is nothing left to pay for. Any other news of the
    // monster, such as another resetTimes, redraws the prices.
    if (userMgr.getUnionBossIsAlive(bossId)) this.node.destroy();
    else if (boss) this.setData(boss.data);
  }

  /** The way to more diamonds begins here, and who has bought some comes back. */
  updateAttriUiInfo({ diamond }: Changed): void {
    if (diamond) this.draw();
  }

  private draw(): void {
    const { ui } = this;
    const { bossId, isOpen, remainBlood, resetTimes } = this.boss;
    const row = reg.db.UnionBoss[bossId]!;
    const [wealth, diamonds] = [row.ResetNeedWealth.split(';'), row.ResetNeedDiamond.split(';')];
    // A revival needs an open monster without blood and a price not yet used up; anything else is
    // treated as waking.
    const isRevival = isOpen === 1 && !remainBlood && resetTimes < wealth.length;
    const left = wealth.length - resetTimes;
    ResMgr.loadSpf(ResMgr.checkFrontPath + row.bossIcon.split(';')[0], ui.iconSpr);
    ResMgr.loadSpf('myGui/family/family_fontImg_03', ui.wealthSpr);
    ResMgr.loadSpf('myGui/family/family_fontImg_02', ui.diamondSpr);
    ui.noteRit.text = isRevival
      ? `<outline color=#FFFFFF width=1>今日还可买活<color=#158209>${left}</color>次</outline>`
      : '商会副本每日0点重置';
    const { pb } = reg;
    const message = isRevival ? pb.M_ID_UNION_BOSS_RESET : pb.M_ID_UNION_BOSS_OPEN;
    // resetTimes is the index of the next price: with "100;200;300" and one revival behind it, the
    // price is 200 and the note counts 2 left.
    this.offer(ui.wealthBut, ui.wealthLab, UNION, message, isRevival ? wealth[resetTimes] : row.needWealth);
    this.offer(ui.diamondBut, ui.diamondLab, PLAYER, message, isRevival ? diamonds[resetTimes] : row.needDiamond);
  }

  private offer(button: Node, label: Label, type: number, message: Waking, prize = ''): void {
    const [price] = entriesOf(prize);
    if (!price) return;
    const { bossId } = this.boss;
    // Held comes first, then the price: 50 held of 200 needed reads 50/200.
    label.text = `${num(heldOf(reg.userMgr, price.typeId))}/${price.count}`;
    onTap(button, () => {
      // What the union lacks is no matter of somebody who may not spend it: he reads whom to ask.
      const maySpend = type === PLAYER || reg.userMgr.isUnionLeader();
      if (maySpend && !canPay(price)) return;
      request(message, { bossId, type }, () => {
        reg.commonUi.createShowTipInfo(`商会副本 ${reg.db.UnionBoss[bossId]!.name} 开启成功`);
        // updateUiInfo may already have closed the popup by the time the reply is handled.
        if (this.valid) this.node.destroy();
      });
    });
  }
}
