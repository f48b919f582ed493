/*
 * Lists the parts that make up a building's earnings and keeps them current. The building must be
 * set before loading, which fills the labels at once through the same method that later refreshes
 * them. A link leads away to the talents and closes this screen on the way.
 */
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import type { buildingTemp } from '../net/records';
import { levelRow } from '../player/tables';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { speedText } from '../ui/features/speed';

declare module '../core/registry' {
  interface Screens {
    buildingDetailLay: BuildingDetailLay;
  }
}

/** What a building's earnings are made of. */
export class BuildingDetailLay extends Component implements Told<'BuildingDetailLay'> {
  static readonly key = 'buildingDetailLay';
  private building!: buildingTemp;
  private readonly ui = bind(this, {
    speedLab: Label,
    staffSpeedLab: Label,
    talentSpeedLab: Label,
    gotoBut: Node,
    staffLab: Label,
    skillLab: Label,
    levelLab: Label,
    missionLab: Label,
  });

  setData(building: buildingTemp): void {
    this.building = building;
  }

  override onLoad(): void {
    onTap(this.ui.gotoBut, () => this.goToTalents());
    this.loopUpdate();
  }

  /** Once a second: whoever was hired just before arrives meanwhile. */
  loopUpdate(): void {
    const { ui } = this;
    const { db, lang, userMgr } = reg;
    // The player state's record comes first, since the one handed over on opening may have been
    // replaced; that one serves only when the list has no such building.
    const { buildingId, level, staffCount } = userMgr.buildList[this.building.buildingId] ?? this.building;
    const times = (factor: string | number) => lang.get('JZ_gold_double', factor);
    ui.speedLab.text = speedText(userMgr.getSingleBuildGoldSpeed(buildingId));
    ui.staffSpeedLab.text = speedText(db.BuildBaseDB[buildingId]!.staffAddGold);
    // Takes no building, unlike the other speeds here, so the figure is not particular to the one
    // on show.
    ui.talentSpeedLab.text = speedText(userMgr.getAllTalentSpeed());
    ui.staffLab.text = staffCount;
    // The two factors come in different units: the skill's is divided by 100, so 150 reads 1.50,
    // and the missions' further down by 1000, so 1500 becomes 1.5.
    ui.skillLab.text = times((userMgr.getTalenSkillBuildAdd(buildingId) / 100).toFixed(2));
    ui.levelLab.text = times(levelRow(buildingId, level)!.productionAddition);
    ui.missionLab.text = times(userMgr.getSingleBuildMissionAditionByBuildID(buildingId) / 1000);
  }

  /**
   * Closes both screens before leaving, so that neither stays open over the destination.
   * Destroying the building screen also sends the hires it still holds.
   */
  private goToTalents(): void {
    this.node.destroy();
    reg.ui.buildingLay?.node.destroy();
    reg.fun.goToLayById(systemGoToId.TALENT);
  }
}
