/*
 * Shows the union's buildings with their level, progress and prizes, and sends two requests: a
 * donation of gold, and the upgrade that is offered to leaders. `updateUiInfo` reloads the list,
 * which has `fill` draw each house, and `fill` leaves the part about the next level to `showNext`.
 * The number of donations given today sets the counter, the price and the tone of the button.
 * Answers are handed to `userMgr`, whose `buildingList` is what the list reads.
 */
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { UnionBuilding } from '../data/rows';
import { Button, Component, Label, Node, ProgressBar, Sprite } from '../engine';
import { findRow } from '../player/tables';
import { levelProgress } from '../player/union';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { canPay } from '../ui/widgets/prices';
import { enableButton, toneButton } from '../ui/widgets/states';
import { write } from '../ui/write';

/**
 * `static` is the table row for the house at its present level, so `Reward` and `needUnionLv` are
 * those of that level too.
 */
interface House {
  static: UnionBuilding;
  exp: number;
}

/** Where the price stands beside what the next level brings. */
const BESIDE = 158;

/** Four houses that all members pay for, each of which thanks them with something else. */
export class UnionTreasureHouseLay extends Component {
  static readonly key = 'unionTreasureHouseLay';
  private readonly ui = bind(this, { timesLab: Label, list: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.list, {
      // Until the buildings are known, the list is simply empty.
      records: () => Object.values(reg.userMgr.buildingList ?? {}),
      fill: (cell, house) => this.fill(cell, house),
    });
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { length } = reg.db.unionBuildCosts;
    refresh('unionLay', 'updateRedPoint');
    // The table has one price for each donation of the day, so its length is the daily limit: with
    // 5 prices and 2 donations given it reads "3/5".
    this.ui.timesLab.text = `${length - this.given}/${length}`;
    this.ui.list.reloadData();
  }

  /** Donations today. */
  private get given(): number {
    // One count for all houses together: a gift to one of them moves the price on at the others as
    // well.
    return num(reg.userMgr.selfUnionMemberData?.buildingTimes);
  }

  private fill(cell: Node, { static: row, exp }: House): void {
    const { arith, db } = reg;
    const { ID, Lv, Name, icon, Reward } = row;
    const before = findRow(db.UnionBuilding, { ID, Lv: Lv - 1 });
    const { done, span } = levelProgress(row, before, exp);
    // The count serves as the index of the next price: after 2 donations it is entry 2, the third.
    // After the last one the index lies past the end and `cost` is undefined.
    const cost = db.unionBuildCosts[this.given];
    ResMgr.loadSpf(`myGui/singleFamily/${icon}`, bindUnder(cell, 'iconSpr', Sprite));
    bindUnder(cell, 'prizes', PrizeSlots).show(Reward);
    bindUnder(cell, 'expPrb', ProgressBar).progress = done / span;
    write(cell, {
      nameLab: `${Name}lv${Lv}`,
      expLab: `${done}/${span}`,
      costLab: cost ? arith.getCostStrUnitNumber(cost) : '0',
    });
    // The upgrade depends on the same two figures that the bar shows: 300/300 is full, 299/300 is
    // not.
    this.showNext(cell, row, done >= span);
    const button = bindUnder(cell, 'juanzengBut', Node);
    // Once the day's donations are given the price reads 0, as if the next were free.
    toneButton(button.get(Button)!, cost ? 'gold' : 'grey');
    onTap(button, () => this.give(row, cost, button));
  }

  private give({ ID, Reward }: UnionBuilding, cost: string | undefined, button: Node): void {
    // The gold is checked before anything is sent, with the price put into the "id=count" form
    // that `entriesOf` reads.
    if (cost && !canPay(...entriesOf(`${reg.goods.PRIZE_GOLD_ID}=${cost}`))) return;
    request(reg.pb.M_ID_UNION_BUILDING, { buildingId: ID }, ({ building }) => {
      if (building) reg.userMgr.updateUnionSingleBuilding(building, true);
      // The next costs more.
      spareFingerOnTop();
      // The cell may have gone while the request was on its way, so the button is passed on only
      // if it still exists.
      reg.commonUi.createRewardFloatEffectByNode(Reward, button.valid ? button : null);
      reg.commonUi.createShowTipInfo('恭喜您，建设成功!');
    });
  }

  /** Leaders see what the next level brings, and decide when it comes. */
  private showNext(cell: Node, { ID, Lv, needUnionLv }: UnionBuilding, isFull: boolean): void {
    const { db, pb, userMgr } = reg;
    // No row one level up means that the house is at its top level. Then `manjiLab` takes the left
    // side and nothing below the early return is needed.
    const next = findRow(db.UnionBuilding, { ID, Lv: Lv + 1 });
    const button = bindUnder(cell, 'shengjiBut', Button);
    bindUnder(cell, 'manjiLab', Node).active = !next;
    // Three layouts follow from this: a leader sees the next level beside the price, another
    // member sees the price alone in the middle, and at the top level the price stays at `BESIDE`,
    // next to `manjiLab`.
    bindUnder(cell, 'nextLay', Node).active = next !== undefined && userMgr.isUnionLeader();
    // With nothing beside it, the price stands in the middle.
    bindUnder(cell, 'giveLay', Node).x = next && !userMgr.isUnionLeader() ? 0 : BESIDE;
    if (!next) return;
    write(cell, {
      nextLab: entriesOf(next.Reward)
        .map(({ typeId, count }) => `${db.GoodsDB[typeId]?.name}+${count}`)
        .join('\n'),
      needLab: `${needUnionLv}级`,
    });
    // Both conditions must hold, and the reason given names missing experience first. A full house
    // that needs level 5 in a union of level 4 gives the text about the union's level.
    enableButton(
      button,
      isFull && num(userMgr.union?.lv) >= needUnionLv,
      isFull ? `商会达到${needUnionLv}级才能升级` : '先捐赠，经验满了才能升级',
    );
    onTap(button.node, () =>
      request(pb.M_ID_UNION_BUILDING_UPDATE, { buildingId: ID }, ({ building }) => {
        if (building) userMgr.updateUnionSingleBuilding(building, true);
        reg.commonUi.createShowTipInfo('恭喜您，升级成功!');
      }),
    );
  }
}
