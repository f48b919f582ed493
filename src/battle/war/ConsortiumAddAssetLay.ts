import { Component, Label, Node } from '../../engine';
import { bind } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import { onTap } from '../../ui/common/taps';
import type { NumberChoice } from '../../ui/openers/battles';
import { Stepper } from '../../ui/widgets/Stepper';

/** How much money is given out: a number that grows and shrinks by taps. Nothing in the game opens it. */
export class ConsortiumAddAssetLay extends Component implements Told<'ConsortiumAddAssetLay'> {
  private choice: NumberChoice | null = null;
  private readonly ui = bind(this, { mostLab: Label, stepper: Stepper, anniuBut: Node });

  setData(choice: NumberChoice): void {
    this.choice = choice;
  }

  override onLoad(): void {
    const { choice, ui } = this;
    if (!choice) return;
    ui.mostLab.text = `请输入分配资金，最多${choice.maxNum}亿`;
    ui.stepper.pace = Math.floor;
    ui.stepper.set(choice.maxNum, choice.curNum, choice.smallNum);
    onTap(ui.anniuBut, () => {
      choice.fun(ui.stepper.chosen);
      this.node.destroy();
    });
  }
}
