/*
 * Shows one skill in a popup that closes on its button. The caller passes the info to setData
 * before onLoad draws it once; the type in it decides which table, picture folder and value are
 * used.
 */
import { skillOwnerType } from '../core/enums/town';
import { reg } from '../core/registry';
import { Button, Component, Label, RichText, Sprite } from '../engine';
import { tidy } from '../player/values';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import type { SkillInfo } from '../ui/openers/talents';
import { ResMgr } from '../ui/ResMgr';

declare module '../core/registry' {
  interface Screens {
    skillInfoLay: skillInfoLay;
  }
}

/** One skill of a talent or of his vehicle, and what it does. */
export class skillInfoLay extends Component implements Told<'skillInfoLay'> {
  static readonly key = 'skillInfoLay';
  private info!: SkillInfo;
  private readonly ui = bind(this, {
    biaotiLab: Label,
    skillSpr: Sprite,
    nameLab: Label,
    descRit: RichText,
    quedingBut: Button,
  });

  setData(info: SkillInfo): void {
    this.info = info;
  }

  override onLoad(): void {
    onTap(this.ui.quedingBut.node, () => this.node.destroy());
    this.updateUiInfo();
  }

  private updateUiInfo(): void {
    const { ui, info } = this;
    const { db, userMgr } = reg;
    const { title = '', type, skillId, lv, param } = info;
    const talentSkill = db.TalentSkillDB[skillId];
    // A vehicle's lv is already the value to print. A talent's skill is reckoned from its level:
    // with param3 = 5 and param4 = 0.5, level 2 gives 5 + 0.5 * 2 = 6.
    const [row, path, value] =
      type === skillOwnerType.VEHICLE
        ? [db.VehicleSkillDB[skillId], 'myGui/vehicle/', lv]
        : [talentSkill, ResMgr.talentSkillPath, talentSkill && tidy(talentSkill.param3 + talentSkill.param4 * lv)];
    ui.biaotiLab.text = title;
    // An unknown skill still gets its title and a working button, while the rest keeps what the
    // prefab holds.
    if (!row) return;
    ResMgr.loadSpf(path + row.pic, ui.skillSpr);
    ui.nameLab.text = row.name;
    ui.descRit.text = `${param}<br/>描述：${userMgr.getSkillAddPerDesc(row.description, value)}`;
  }
}
