import { reg } from '../core/registry';
import { Button, Label } from '../engine';
import type { smPlayerData, TalentTemp, VehicleTemp } from '../net/records';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { Roster } from './Roster';

declare module '../core/registry' {
  interface Screens {
    otherTalentLay: OtherTalentLay;
  }
}

/** The roster of a player who is being visited. Nothing here can be changed. */
export class OtherTalentLay extends Roster implements Told<'OtherTalentLay'> {
  static readonly key = 'otherTalentLay';
  private playerName = '';
  private readonly ui = bind(this, { titleLab: Label, backBut: Button });

  setData(
    { playerName }: Pick<smPlayerData, 'playerName'>,
    talentList: Record<number, TalentTemp>,
    vehicleList: Record<number, VehicleTemp>,
  ): void {
    const { db, userMgr } = reg;
    this.playerName = playerName ?? '';
    this.talentList = mapped(talentList, talent => ({ ...talent, static: db.TalentDB[talent.talentId] }));
    this.vehicleList = mapped(vehicleList, vehicle => {
      const entry = { ...vehicle, static: db.VehicleDB[vehicle.typeId] };
      userMgr.updateVehicleApt(entry);
      return entry;
    });
  }

  override onLoad(): void {
    super.onLoad();
    this.ui.titleLab.text = `${this.playerName}的人才`;
    onTap(this.ui.backBut.node, () => this.node.destroy());
  }
}

const mapped = <T, E>(records: Record<number, T>, entry: (record: T) => E): Record<number, E> =>
  Object.fromEntries(Object.entries(records).map(([id, record]) => [id, entry(record)]));
