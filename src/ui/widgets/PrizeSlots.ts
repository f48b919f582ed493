import type { PrizeEntry } from '../../data/DbGoods';
import { Component, type Node } from '../../engine';
import { addCommonGoodInfo } from '../common/cells';
import { entriesOf } from '../common/prizes';

/** Shows a prize text in the cells below its node; what has no cell is not shown. */
export class PrizeSlots extends Component {
  show(prizes: string | PrizeEntry[] | null | undefined, isTaken = false): void {
    const entries = entriesOf(prizes);
    for (const [index, cell] of this.node.children.entries()) this.fill(cell, entries[index], isTaken);
  }

  private fill(cell: Node, reward: PrizeEntry | undefined, isTaken: boolean): void {
    cell.active = reward !== undefined;
    if (reward) addCommonGoodInfo({ node: cell, reward, isHaveFrame: true, isShowInfo: true });
    const veil = cell.child('takenSpr');
    if (veil) veil.active = isTaken;
  }
}
