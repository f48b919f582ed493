/*
 * Adds prize cells to the question dialog: the reward text is split into entries, which fill the
 * cells row by row, while buttons and answers stay those of the base class.
 */
import { Node } from '../engine';
import { bind } from './bind';
import { addCommonGoodInfo } from './common/cells';
import { entriesOf } from './common/prizes';
import { DialogLay } from './DialogLay';
import { isLongText } from './RuleLay';

declare module '../core/registry' {
  interface Screens {
    rewardLay: RewardLay;
  }
}

const ROW = 5;

/** A dialog that shows what there is to win, in up to two rows of five. */
export class RewardLay extends DialogLay {
  static override readonly key = 'rewardLay';
  private readonly rows = bind(this, { iconLay: Node, iconLay1: Node, iconLay2: Node });

  protected override showContent(content: string): void {
    this.showButtons();
    this.fill(isLongText(content), `<color=#5c3f07>${content}</c>`);
    const prizes = entriesOf(this.options.reward);
    const { iconLay, iconLay1, iconLay2 } = this.rows;
    iconLay.active = prizes.length > 0;
    iconLay2.active = prizes.length > ROW;
    for (const [line, row] of [iconLay1, iconLay2].entries()) {
      for (let i = 0; i < ROW; i++) {
        const cell = row.child(`iconSpf${i + 1}`);
        // The sixth prize has index 1 * 5 + 0 = 5 and goes to iconSpf1 of the second row; an
        // eleventh gets no cell.
        const reward = prizes[line * ROW + i];
        if (!cell) continue;
        // Cells beyond the last prize are hidden.
        cell.active = reward !== undefined;
        if (reward) addCommonGoodInfo({ node: cell, reward, isHaveFrame: true, isShowInfo: true });
      }
    }
  }
}
