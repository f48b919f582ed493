/*
 * Shows the outcome of one battle with a union monster: the damage done, whether it fell, and the
 * contribution earned. Everything is read once, on load, from the battle data in the user manager,
 * so that data must be stored before the screen opens. The button closes the screen and, if the
 * monster still lives, leads on to choosing the next line-up.
 */
import { itemIdType } from '../core/enums/goods';
import { battleType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import { bossThanks } from '../player/unionEvents';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import { onTap, spareResult } from '../ui/common/taps';

/** What the player's talents have done to the monster, and what the union thanks him with. */
export class UnionBossBattleEndLay extends Component {
  private readonly ui = bind(this, {
    guangSpr: Node,
    killSpr: Node,
    damageLab: Label,
    itemSpr: Node,
    itemLab: Label,
    jixuBut: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    spareResult(this.node);
    // Without battle data the kill stamp stays hidden and boosId falls back to 0.
    const { isKill, realDamage, talentList, boosId = 0 } = reg.userMgr.UnionBossBattleData ?? {};
    const damage = num(realDamage);
    const thanks = bossThanks(damage, talentList?.length);
    // The thanks are put into the id=count form, so that entriesOf can turn them into an entry for
    // the goods cell.
    const [reward] = entriesOf(`${itemIdType.UNION_CONTRIBUTION}=${thanks}`);
    reg.action.setNodeRotation(ui.guangSpr);
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_THUMBS_UP);
    ui.killSpr.active = isKill === 1;
    ui.damageLab.text = `本次战斗造成${damage}伤害`;
    ui.itemLab.text = reg.db.GoodsDB[itemIdType.UNION_CONTRIBUTION]?.name ?? '';
    addCommonGoodInfo({ node: ui.itemSpr, reward, isHaveFrame: true });
    onTap(ui.jixuBut, () => {
      this.node.destroy();
      // The result is only as fresh as the battle: the monster may have fallen since, so its
      // present state is asked as well.
      if (isKill !== 1 && reg.userMgr.getUnionBossIsAlive(boosId)) {
        reg.commonUi.createBattleArrayLay({ boosId, type: battleType.UNIONBOSS });
      }
    });
  }

  /**
   * The battle screen goes together with this one, however this one is closed.
   */
  override onDestroy(): void {
    reg.ui.unionBossBattleLay?.node?.destroy();
  }
}
