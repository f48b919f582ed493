import { rankCrossType, rankType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Button, Component, Node } from '../engine';
import { canWorship, hasWorshipped, statueOf } from '../player/worship';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';

declare module '../core/registry' {
  interface Screens {
    rankTypeSelectLay: RankTypeSelectLay;
  }
}

const { GOLD_SPEED, INVESTMENT_COOPERATION_GOLD_SPEED, CONSORTIUM_TURN_TIMES } = rankType;
const { VEHICLE_LOOSE_MONEY, UNION, TALENT_ATTRI } = rankType;
const { BASE, CROSS } = rankCrossType;

/** Of each row, the first board without a bow today decides whether there is a red point. */
const BOARDS = {
  [BASE]: [[GOLD_SPEED, INVESTMENT_COOPERATION_GOLD_SPEED, CONSORTIUM_TURN_TIMES, VEHICLE_LOOSE_MONEY], [TALENT_ATTRI]],
  [CROSS]: [[GOLD_SPEED, UNION, VEHICLE_LOOSE_MONEY]],
};

/** The boards of this town, or those of all. */
export class RankTypeSelectLay extends Component {
  static readonly key = 'rankTypeSelectLay';
  private readonly ui = bind(this, { benfuSpr: Button, kuafuSpr: Button });

  override onLoad(): void {
    for (const [button, scope] of this.ways) {
      onTap(button.node, () => reg.commonUi.createRankByState(GOLD_SPEED, scope, () => this.node.destroy()));
    }
    this.loopUpdate();
  }

  /** Once a second: at midnight all may be worshipped again. */
  loopUpdate(): void {
    for (const [button, scope] of this.ways) {
      bindUnder(button.node, 'redSpr', Node).active = BOARDS[scope]!.some(row => {
        const next = row.find(board => !hasWorshipped(statueOf(board, scope)));
        return next !== undefined && canWorship(next, scope);
      });
    }
  }

  private get ways(): [Button, number][] {
    return [
      [this.ui.benfuSpr, BASE],
      [this.ui.kuafuSpr, CROSS],
    ];
  }
}
