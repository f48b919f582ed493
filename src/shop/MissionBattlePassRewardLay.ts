/*
 * Presents something newly unlocked, on the layer that belongs to its kind. setData sorts the
 * reveal into four fields, onLoad wires the buttons and hands the pictures to whenDrawn, and show
 * then picks the layer. Confirming leads through the remaining vehicles and finally closes the
 * screen, while the other button closes it at once and goes to the matching place. As onLoad reads
 * the fields for the pictures, setData has to come first.
 */
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import type { BuildBase, Talent } from '../data/rows';
import { Component, Label, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { nodeOf } from '../ui/common/layers';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { whenDrawn } from '../ui/common/whenDrawn';
import { addTalentSkillEffect, vehiclePictures } from '../ui/features/pictures';
import type { Reveal } from '../ui/openers/rewards';
import { ResMgr } from '../ui/ResMgr';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    missionBattlePassRewardLay: MissionBattlePassRewardLay;
  }
}

const STARS = 7;
/** The glow of a talent is twice as large here. */
const LARGE = 4;

const buildingPicture = ({ id }: BuildBase) => `myGui/build/${id}_01`;

/** Something new of one's own, on a stand in the light: a building, a talent, vehicles one after another, a mansion. */
export class MissionBattlePassRewardLay extends Component implements Told<'MissionBattlePassRewardLay'> {
  static readonly key = 'missionBattlePassRewardLay';
  private unlockBuildData: BuildBase | undefined;
  private unLockTalentData: Talent | undefined;
  /**
   * Vehicles still to be shown. showNextVehicle takes them out from the front, so the length tells
   * goOn whether another one follows.
   */
  private vehicles: { typeId: number }[] = [];
  /**
   * The level reached; 0 stands for no mansion in this reveal.
   */
  private unlockVillaData = 0;
  private readonly ui = bind(this, {
    buildLay: Node,
    talentLay: Node,
    vehicleLay: Node,
    villaLay: Node,
    goBuildBut: Node,
    goTalentBut: Node,
    goVehicleBut: Node,
  });

  /**
   * The first entry of unlockbuilding decides how that text is read: as a building, a talent or a
   * list of vehicles. A talent or vehicles given directly count only where the text doesn't bring
   * that kind itself. A missing text gives no bigType, and an id without a row leaves its field
   * undefined.
   */
  setData({ missionStatic, unLockTalentData, vehicleList, unlockVillaData = 0 }: Reveal): void {
    const { db, goods } = reg;
    const prizes = entriesOf(missionStatic?.unlockbuilding);
    const { bigType, typeId = 0 } = prizes[0] ?? {};
    this.unlockBuildData = bigType === goods.ITEM_BIG_TYPE_BUILD ? db.BuildBaseDB[typeId] : undefined;
    this.unLockTalentData = bigType === goods.ITEM_BIG_TYPE_TALENT ? db.TalentDB[typeId] : unLockTalentData;
    const vehicles = bigType === goods.ITEM_BIG_TYPE_VEHICLE ? prizes : (vehicleList ?? []);
    // Ids without a row are dropped here, which is what lets showNextVehicle read its row without
    // a check.
    this.vehicles = vehicles.filter(({ typeId }) => db.VehicleDB[typeId]);
    this.unlockVillaData = unlockVillaData;
  }

  override onLoad(): void {
    const { buildLay, talentLay, vehicleLay, villaLay, goBuildBut, goTalentBut, goVehicleBut } = this.ui;
    // Each layer has its own quedingBut, and all of them lead to goOn.
    for (const layer of [buildLay, talentLay, vehicleLay, villaLay]) {
      onTap(bindUnder(layer, 'quedingBut', Node), () => this.goOn());
    }
    onTap(goBuildBut, () => this.leaveFor(systemGoToId.BUILDING_LOCK, this.unlockBuildData?.id));
    onTap(goTalentBut, () => this.leaveFor(systemGoToId.TALENT, this.unLockTalentData?.Id));
    onTap(goVehicleBut, () => this.leaveFor(systemGoToId.VEHICLE));
    // The paths are collected now, from what setData stored. Only the callback turns on a layer,
    // so the stand does not appear before that.
    whenDrawn(this, this.pictures, () => this.show());
  }

  /**
   * Ends the voice that showTalent started, so that it does not talk on after the screen is gone.
   */
  override onDestroy(): void {
    if (this.unLockTalentData) reg.audioMgr.stopTalentVoice();
  }

  /**
   * What the layers will need, empty if nothing was unlocked. The mansion adds no path, because
   * its picture is fixed in the prefab.
   */
  private get pictures(): string[] {
    const { unlockBuildData: building, unLockTalentData: talent, vehicles } = this;
    return [
      ...(building ? [buildingPicture(building)] : []),
      ...(talent ? [ResMgr.talentFrontPath + talent.icon] : []),
      ...vehiclePictures(vehicles),
    ];
  }

  /**
   * Every show method hides the other layers, so the last one called is what the player sees. A
   * talent therefore covers a building or a mansion, and so does a vehicle. Vehicles that come
   * along with a talent wait until it is confirmed.
   */
  private show(): void {
    if (this.unlockBuildData) this.showBuilding(this.unlockBuildData);
    if (this.unlockVillaData) this.showVilla(this.unlockVillaData);
    if (this.unLockTalentData) this.showTalent(this.unLockTalentData);
    else if (this.vehicles.length) this.showNextVehicle();
    // What only a newer server knows is his all the same. Before an empty stand, without a button, he would stay for good.
    else if (!this.unlockBuildData && !this.unlockVillaData) this.butCallBack();
  }

  /**
   * Turns on one layer and turns off the other three, so that two stands never overlap.
   */
  private only(layer: Node): void {
    const { buildLay, talentLay, vehicleLay, villaLay } = this.ui;
    for (const other of [buildLay, talentLay, vehicleLay, villaLay]) other.active = other === layer;
    spareFingerOnTop();
  }

  private showBuilding(building: BuildBase): void {
    const { buildLay } = this.ui;
    this.only(buildLay);
    bindUnder(buildLay, 'nameLab', Label).text = building.name;
    ResMgr.loadSpf(buildingPicture(building), bindUnder(buildLay, 'buildSpr', Sprite));
  }

  /**
   * Shows the step up: level 4 gives LV3 and LV4. show calls it only for a level other than 0.
   */
  private showVilla(level: number): void {
    const { villaLay } = this.ui;
    this.only(villaLay);
    write(villaLay, { lastLab: `LV${level - 1}`, nextLab: `LV${level}` });
  }

  private showTalent(talent: Talent): void {
    const { talentLay } = this.ui;
    this.only(talentLay);
    write(talentLay, {
      nameLab: talent.name,
      aptitudeLab: `总资质:${talent.qualification}`,
      descLab: talent.description,
    });
    addTalentSkillEffect(talent, bindUnder(talentLay, 'talentSpr', Node), LARGE);
    ResMgr.loadSpf(`myGui/talent/talent_title_0${talent.quality}`, bindUnder(talentLay, 'titleSpr', Sprite));
    reg.audioMgr.playTalentVoice(talent.sentence);
  }

  /**
   * Takes the first vehicle out of the list and shows it; the caller has to make sure that there
   * is one. With two vehicles, show brings the first, one confirm brings the second, and the next
   * confirm closes the screen.
   */
  private showNextVehicle(): void {
    const { vehicleLay } = this.ui;
    const row = reg.db.VehicleDB[this.vehicles.shift()!.typeId]!;
    this.only(vehicleLay);
    bindUnder(vehicleLay, 'nameLab', Label).text = row.name;
    ResMgr.changeSpf(ResMgr.vehicleFrontPath + row.pic, bindUnder(vehicleLay, 'vehicleSpr', Sprite));
    // All seven are set each time, since the vehicle before may have had more stars. A row with
    // star 3 leaves star1 to star3 on and star4 to star7 off.
    for (let star = 1; star <= STARS; star++) {
      bindUnder(vehicleLay, `star${star}`, Node).active = star <= row.star;
    }
  }

  private goOn(): void {
    if (this.vehicles.length) this.showNextVehicle();
    else this.butCallBack();
  }

  /**
   * Closes this screen first and then opens the target. The id in `about` was read by the tap
   * handler before that. Vehicles not yet shown are skipped.
   */
  private leaveFor(place: number, about?: number): void {
    this.butCallBack();
    reg.fun.goToLayById(place, about);
  }

  /** After a cleared stage the player is back on the map. */
  butCallBack(): void {
    // The battle screen is closed along with this one if it is open; the reveal can also come
    // without it.
    nodeOf('missionBattleLay')?.destroy();
    this.node.destroy();
  }
}
