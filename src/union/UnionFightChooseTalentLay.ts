import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import type { UnionFightTalentInfoTemp } from '../net/records';
import type { TalentEntry } from '../player/talents';
import { carWarsLeft, talentWarsLeft } from '../player/unionWar';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { write } from '../ui/write';

/** Who of the player's talents goes to war, or in whose place. */
export class UnionFightChooseTalentLay extends Component implements Told<'UnionFightChooseTalentLay'> {
  static readonly key = 'unionFightChooseTalentLay';
  /** Who goes now; 0 for nobody. */
  private replaced = 0;
  private talents: TalentEntry[] = [];
  private readonly ui = bind(this, { list: ScrollViewEx });

  setData(entry: UnionFightTalentInfoTemp | null): void {
    this.replaced = entry?.talentId ?? 0;
  }

  override onLoad(): void {
    const { userMgr } = reg;
    const ability = (talent: TalentEntry) => num(userMgr.getTalentAllAttriValue(talent));
    this.talents = Object.values(userMgr.talentList)
      .filter(({ talentId }) => reg.db.TalentDB[talentId])
      .sort(
        (a, b) =>
          Number(this.isReplaced(b)) - Number(this.isReplaced(a)) ||
          num(a.unionFightTimes) - num(b.unionFightTimes) ||
          ability(b) - ability(a),
      );
    fillList(this.ui.list, { records: () => this.talents, fill: (cell, talent) => this.fill(cell, talent) });
  }

  updateUiInfo(): void {
    this.ui.list.reloadData();
  }

  private isReplaced({ talentId }: TalentEntry): boolean {
    return talentId === this.replaced;
  }

  private fill(cell: Node, talent: TalentEntry): void {
    const { commonUi, db, userMgr } = reg;
    const left = talentWarsLeft(talent);
    const car = userMgr.getCurTalentEquipVehicle(talent);
    const isCarTired = car !== null && carWarsLeft(car) <= 0;
    const isReplaced = this.isReplaced(talent);
    const button = bindUnder(cell, 'but', Node);
    commonUi.showTalentHead(bindUnder(cell, 'headSpr', Node), talent.talentId);
    write(cell, {
      nameLab: db.TalentDB[talent.talentId]?.name ?? '',
      attriLab: userMgr.getTalentAllAttriValue(talent),
      timesLab: left,
      carLab: car ? `${db.VehicleDB[car.typeId]?.name}${isCarTired ? ' (已出战)' : ''}` : '未配备座驾',
    });
    write(button, { lab: isReplaced ? '撤  回' : this.replaced ? '更  换' : '参  战' });
    button.active = isReplaced || left > 0;
    bindUnder(cell, 'noneSpr', Node).active = !button.active;
    onTap(button, () => {
      if (isCarTired && !isReplaced) offerOtherCar(talent.talentId);
      else this.send(isReplaced ? 0 : talent.talentId);
    });
  }

  private send(upTalentId: number): void {
    const body = { upTalentId, downTalentId: this.replaced };
    request(reg.pb.M_ID_UNION_FIGHT_DISPATCH_TALENT, body, () => this.valid && this.node.destroy());
  }
}

function offerOtherCar(talentId: number): void {
  reg.commonUi.createDialogInfo({
    title: '更换座驾',
    content: '座驾本月次数已用完，是否前往更换座驾?',
    leftData: {},
    rightFun: () => reg.commonUi.createVehicleEqupLay(talentId),
  });
}
