/*
 * Shows which talents have come back and what they have gained, and closes on a tap. setData has
 * to run before onLoad, which reads the ids just once and gives each to the place of the same
 * index. One gain holds for all of them.
 */
import { reg } from '../core/registry';
import { Button, Component, Label, Node } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';

declare module '../core/registry' {
  interface Screens {
    tzTalentExpLay: TzTalentExpLay;
  }
}

/** Talents come back from their armchairs with what they have learned. */
export class TzTalentExpLay extends Component implements Told<'TzTalentExpLay'> {
  static readonly key = 'tzTalentExpLay';
  private talentIds: number[] = [];
  private addExp = 0;
  private readonly ui = bind(this, { talents: Node, click: Button });

  setData(talentIds: number[], addExp: number): void {
    Object.assign(this, { talentIds, addExp });
  }

  override onLoad(): void {
    for (const [index, place] of this.ui.talents.children.entries()) {
      const talentId = this.talentIds[index];
      // Two ids leave the third and fourth place hidden, and nothing is drawn in those.
      place.active = talentId !== undefined;
      if (talentId === undefined) continue;
      reg.commonUi.showTalentHead(bindUnder(place, 'headSpr', Node), talentId);
      bindUnder(place, 'expLab', Label).text = `+ ${this.addExp}`;
    }
    onTap(this.ui.click.node, () => this.node.destroy());
  }
}
