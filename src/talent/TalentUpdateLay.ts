/*
 * Runs the screen of one owned talent, from his figures and level card to the face below the
 * chosen tab. setData and leaf choose the talent, updateUiInfo draws the whole screen, and
 * showFace fills just the face in view. Raising goes from the level card through raise to the
 * server; the answer is stored in userMgr, and celebrate adds the effects. The list for the arrows
 * lives in userMgr and has to be set before setData.
 */
import { sysRule } from '../core/enums/home';
import { talentUpdateType } from '../core/enums/town';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { Talent } from '../data/rows';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { smTalentLevelUp, TalentTemp } from '../net/records';
import type { Changed } from '../player/screens/traits';
import type { TalentEntry } from '../player/talents';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { professionIcon, professionName } from '../ui/features/professions';
import { speedText } from '../ui/features/speed';
import { ResMgr } from '../ui/ResMgr';
import { shownStars, showStars, tintPlate } from '../ui/widgets/looks';
import { Tabs } from '../ui/widgets/Tabs';
import { LevelCard } from './LevelCard';
import { showPeers, showPortrait } from './portrait';
import { SkillList } from './SkillList';
import { VehicleFace } from './VehicleFace';

declare module '../core/registry' {
  interface Screens {
    talentUpdateLay: TalentUpdateLay;
  }
}

/** One of the player's talents: his next level, his skills, what he drives and who else does what he does. */
export class TalentUpdateLay extends Component implements Told<'TalentUpdateLay'> {
  static readonly key = 'talentUpdateLay';
  /**
   * Has to be set through setData before the screen loads, since onLoad draws at once and looks up
   * his row by it.
   */
  private talent!: TalentEntry;
  private index = 0;
  /** He says something when he appears. */
  private isVoiceDue = true;
  private readonly ui = bind(this, {
    helpBut: Button,
    heroSpr: Node,
    jobBut: Button,
    vehicleSpr: Node,
    stars: Node,
    nameLab: Label,
    levelLab: Label,
    aptLab: Label,
    abilityLab: Label,
    speedLab: Label,
    descLab: Label,
    leftBut: Button,
    rightBut: Button,
    levelCard: LevelCard,
    tabs: Tabs,
    skillLay: SkillList,
    vehicleLay: VehicleFace,
    peersLay: Node,
  });

  /** Entries of the roster change in place, so the screen shows whatever arrives. */
  setData(talent: TalentTemp): void {
    this.talent = talent;
    this.index = this.list.findIndex(({ talentId }) => talentId === talent.talentId);
    if (this.loaded) this.updateUiInfo();
  }

  /**
   * The tab is chosen before onChange is attached, so that choice can't run showFace; the full
   * drawing at the end does it once everything is wired.
   */
  override onLoad(): void {
    const { ui } = this;
    ui.tabs.node.children[talentUpdateType.TALENT - 1]!.active = !reg.config.isBanShu;
    if (reg.userMgr.isTalentShowVehicleEquip) ui.tabs.chosen = talentUpdateType.VEHICLE - 1;
    ui.tabs.onChange = () => this.showFace();
    onTap(ui.helpBut.node, () => reg.commonUi.createRuleLay(sysRule.TALENT_RULE));
    onTap(ui.jobBut.node, ({ location }) =>
      reg.commonUi.createTiShiLay(location.x, location.y, professionName(this.row.type)),
    );
    onTap(ui.leftBut.node, () => this.leaf(-1));
    onTap(ui.rightBut.node, () => this.leaf(1));
    ui.levelCard.onRaise = times => this.raise(times);
    this.updateUiInfo();
  }

  /**
   * His level, skills or vehicle may have changed here, so the screens that show them are brought
   * up to date on leaving. The voice is stopped because it would otherwise go on after the popup.
   */
  override onDestroy(): void {
    reg.audioMgr.stopTalentVoice();
    refresh('talentLay', 'updateUiByState');
    refresh('talentBuildSkillLay', 'updateUiInfo');
    refresh('expandLay', 'updateUiInfo');
    refresh('buildingLay', 'updateUiShow');
  }

  updateUiInfo(): void {
    const { ui, talent, row } = this;
    const { db, userMgr } = reg;
    // A star without a row leaves the screen as it was, as there would be no top level to write
    // behind the slash.
    const star = db.TalentUpdateStarDB[talent.star];
    if (!star) return;
    const vehicle = userMgr.getCurTalentEquipVehicle(talent);
    ui.tabs.node.children[talentUpdateType.VEHICLE - 1]!.active = userMgr.getSystemIsOpenById(
      reg.enum.systemOpenId.SYSTEM_VEHICLE,
    );
    showPortrait(ui.heroSpr, row);
    tintPlate(ui.nameLab.node, row.quality);
    ui.nameLab.text = row.name;
    ui.aptLab.text = userMgr.getTalentApt(talent);
    ui.levelLab.text = `${talent.level}/${star.level}`;
    ui.descLab.text = row.description;
    ui.abilityLab.text = userMgr.getTalentAllAttriValue(talent);
    ui.speedLab.text = speedText(userMgr.getTalentSpeed(talent));
    ResMgr.loadSpf(professionIcon(row.type), bindUnder(ui.jobBut.node, 'spr', Sprite));
    ui.vehicleSpr.active = vehicle !== null;
    if (vehicle) reg.fun.updateVehicleImgByData(vehicle, ui.vehicleSpr);
    // leaf has no check of its own for an empty list and counts on the arrows being hidden then.
    for (const arrow of [ui.leftBut, ui.rightBut]) arrow.node.active = this.list.length > 1;
    showStars(ui.stars, shownStars(talent.star));
    ui.levelCard.show(talent);
    this.showFace();
    // Due on the first drawing and after leafing, so that redrawing the same talent doesn't make
    // him speak again.
    if (this.isVoiceDue) reg.audioMgr.playTalentVoice(row.sentence);
    this.isVoiceDue = false;
  }

  /**
   * Experience matters to the level card alone, so the rest isn't drawn again.
   */
  updateAttriUiInfo({ talentExp }: Changed): void {
    if (talentExp && this.node.active) this.ui.levelCard.show(this.talent);
  }

  /** Skills are paid with items, too. */
  updateItemUiInfo(): void {
    this.ui.levelCard.show(this.talent);
    this.showFace();
  }

  private get row(): Talent {
    return reg.db.TalentDB[this.talent.talentId]!;
  }

  /** Whom the arrows lead to. */
  private get list(): TalentEntry[] {
    return reg.userMgr.curSelectSkillList ?? [];
  }

  /**
   * The tabs count from 0 and talentUpdateType from 1, so chosen 1 is face 2, the vehicle. A
   * hidden face isn't kept up to date; it is filled again when its tab is chosen.
   */
  private showFace(): void {
    const { ui, talent } = this;
    const face = ui.tabs.chosen + 1;
    ui.skillLay.node.active = face === talentUpdateType.SKILL;
    ui.vehicleLay.node.active = face === talentUpdateType.VEHICLE;
    ui.peersLay.active = face === talentUpdateType.TALENT;
    if (face === talentUpdateType.SKILL) ui.skillLay.show(talent);
    else if (face === talentUpdateType.VEHICLE) ui.vehicleLay.show(talent);
    else showPeers(ui.peersLay, this.row);
  }

  /**
   * Goes round at both ends: of four entries index 3 with step 1 gives (3 + 1 + 4) % 4 = 0.
   */
  private leaf(step: number): void {
    const { length } = this.list;
    this.index = (this.index + step + length) % length;
    this.talent = this.list[this.index]!;
    this.isVoiceDue = true;
    this.updateUiInfo();
  }

  private raise(times: number): void {
    const { net, pb, userMgr } = reg;
    const id = pb.M_ID_TALENT_LEVEL_UP;
    // The answer may come after the popup has been closed. The player's data takes it in
    // regardless, while the effects need a successful reply and nodes that still exist.
    const answered = (reply: smTalentLevelUp) => {
      userMgr.updateSingleTalent(reply);
      if (isDone(reply) && this.valid) this.celebrate();
    };
    net.sendPbMsg(id, { talentId: this.talent.talentId, times }, answered, id);
  }

  /**
   * Plays one effect on the body and one on each figure that a level raises. The figures use the
   * parent of the label, so that the effect covers the box around the number; a time scale of 0.5
   * plays it at half speed.
   */
  private celebrate(): void {
    const { audioMgr, fun } = reg;
    const { levelLab, abilityLab, speedLab, heroSpr } = this.ui;
    const shine = (node: Node, actionName: string) =>
      fun.addNodeAndCreateSpineAction({ node, path: `rencai/${actionName}`, actionName, timeScale: 0.5 });
    shine(bindUnder(heroSpr, 'bodySpr', Node), 'shengji');
    for (const { node } of [levelLab, abilityLab, speedLab]) shine(node.parent!, 'UIshengjixiao');
    audioMgr.playSFX(audioMgr.SOUND_PATH_TALENT_UP);
  }
}
