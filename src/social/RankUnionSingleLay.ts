import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Component, Label, Sprite } from '../engine';
import type { PersionnalAttriTemp } from '../net/records';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import type { UnionInRace } from '../ui/openers/ranks';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { showStanding } from '../ui/widgets/showStanding';
import { write } from '../ui/write';
import { valueText } from './race';

/** What each member has given to his union's race. */
export class RankUnionSingleLay extends Component implements Told<'RankUnionSingleLay'> {
  private union!: UnionInRace;
  private readonly ui = bind(this, { biaotiLab: Label, suduLab: Label, list: ScrollViewEx });

  setData(union: UnionInRace): void {
    this.union = union;
  }

  override onLoad(): void {
    const { activity, unionId, unionName } = this.union;
    const { net, pb, arith } = reg;
    this.ui.biaotiLab.text = unionTitle(unionName);
    this.ui.suduLab.text = activity.static.conditionalText2 ?? '';
    const message = pb.M_ID_GET_PLAYER_UNION_ATTRI;
    const show = (list: PersionnalAttriTemp[]) =>
      this.show(list.toSorted((a, b) => Number(arith.isBig(b.attri, a.attri)) - Number(arith.isBig(a.attri, b.attri))));
    const body = { unionId, unionName, actId: activity.activityId };
    net.sendPbMsg(message, body, ({ list }) => this.valid && show(list), message);
  }

  private show(members: PersionnalAttriTemp[]): void {
    fillList(this.ui.list, {
      records: () => members,
      fill: (cell, { name, headUrl, attri }, index) => {
        showStanding(cell, index + 1);
        showHead(bindUnder(cell, 'headSpr', Sprite), headUrl);
        write(cell, { nameLab: name, lunLab: valueText(this.union.activity, attri) });
      },
    });
  }
}
