/*
 * Shows a talent whom the player may still win and lets him leaf through others like him. setData
 * picks the talent and his place in the list, updateData looks up his row, and updateUiInfo writes
 * everything from it. The list belongs to userMgr, not to this screen, so whoever opens the popup
 * has to set it before calling setData. Drawing waits for onLoad, so data may come before or after
 * loading.
 */
import { mainButType, sysRule, systemGoToId } from '../core/enums/home';
import { skillOwnerType } from '../core/enums/town';
import { reg } from '../core/registry';
import type { Talent } from '../data/rows';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { skillIds } from '../player/talentFormulas';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { professionIcon, professionName } from '../ui/features/professions';
import { ResMgr } from '../ui/ResMgr';
import { write } from '../ui/write';
import { showPeers, showPortrait } from './portrait';

declare module '../core/registry' {
  interface Screens {
    talentInfoLay: TalentInfoLay;
  }
}

/** Somebody whom the player may still win: who he is, what he can do, and where he is found. */
export class TalentInfoLay extends Component implements Told<'TalentInfoLay'> {
  static readonly key = 'talentInfoLay';
  private talentId = 0;
  private selectIndex = -1;
  private readonly ui = bind(this, {
    biaotiLab: Label,
    helpBut: Button,
    heroSpr: Node,
    leftBut: Button,
    rightBut: Button,
    qualityLab: Label,
    jobSpr: Sprite,
    jobLab: Label,
    descLab: Label,
    skillLay: Node,
    wayLay: Node,
    wayLab: Label,
    qianwangBut: Button,
    peersLay: Node,
  });

  /**
   * Somebody who isn't in the list gets index -1 and is shown all the same, because the row is
   * found by his id.
   */
  setData(talentId: number): void {
    this.talentId = talentId;
    this.selectIndex = this.list.findIndex(({ Id }) => Id === talentId);
    this.updateData();
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.helpBut.node, () => reg.commonUi.createRuleLay(sysRule.TALENT_RULE));
    onTap(ui.leftBut.node, () => this.setSelectIndexAdd(-1));
    onTap(ui.rightBut.node, () => this.setSelectIndexAdd(1));
    this.updateData();
  }

  /**
   * Does nothing before loading, when the nodes aren't bound yet, or for an id without a row, such
   * as the initial 0.
   */
  updateData(): void {
    const row = reg.db.TalentDB[this.talentId];
    if (this.loaded && row) this.updateUiInfo(row);
  }

  /**
   * Leafs in a circle: adding the length keeps the sum from going negative, so of three entries
   * index 0 with step -1 gives (0 - 1 + 3) % 3 = 2. The check before it also keeps an empty list
   * from dividing by zero, which would make the index NaN.
   */
  setSelectIndexAdd(step: number): void {
    const { length } = this.list;
    if (length < 2) return;
    this.selectIndex = (this.selectIndex + step + length) % length;
    this.talentId = this.list[this.selectIndex]!.Id;
    this.updateData();
  }

  /** Whom the arrows lead to. */
  private get list(): Talent[] {
    return reg.userMgr.curSelectNoHaveTalentList ?? [];
  }

  private updateUiInfo(row: Talent): void {
    const { ui } = this;
    ui.biaotiLab.text = row.name;
    showPortrait(ui.heroSpr, row);
    ui.qualityLab.text = row.qualification;
    ui.jobLab.text = professionName(row.type);
    ResMgr.loadSpf(professionIcon(row.type), ui.jobSpr);
    ui.descLab.text = row.description;
    for (const arrow of [ui.leftBut, ui.rightBut]) arrow.node.active = this.list.length > 1;
    // Ids without a row are dropped first, so the remaining skills fill the lines from the top
    // without gaps.
    const skills = skillIds(row).filter(id => reg.db.TalentSkillDB[id]);
    for (const [index, line] of ui.skillLay.children.entries()) this.showSkill(line, skills[index]);
    this.showWay(row);
    showPeers(ui.peersLay, row);
  }

  /**
   * A line beyond the last skill gets undefined, which becomes id 0; it is hidden as long as the
   * table has no row 0.
   */
  private showSkill(line: Node, skillId = 0): void {
    const skill = reg.db.TalentSkillDB[skillId];
    line.active = skill !== undefined;
    if (!skill) return;
    const { pic, name, description, param3 } = skill;
    ResMgr.loadSpf(ResMgr.talentSkillPath + pic, bindUnder(line, 'skillSpr', Sprite));
    write(line, { skillLab: name, effectLab: reg.userMgr.getSkillAddPerDesc(description, param3) });
    const info = { title: '技能信息', type: skillOwnerType.TALENT, lv: 0, param: '等级：1', skillId };
    onTap(line, () => reg.commonUi.createSkillInfo(info));
  }

  /** The table names text, place and, where it matters, what to show there: "充值好礼=1029=3". */
  private showWay({ getWay }: Talent): void {
    const { wayLay, wayLab, qianwangBut } = this.ui;
    // Of several ways parted by semicolons the first counts. "充值好礼=1029=3" gives the text, place
    // "1029" and about "3"; without an equals sign place is undefined and the whole row is hidden.
    const [text = '', place, about] = getWay.split(';')[0]!.split('=');
    wayLay.active = place !== undefined && reg.fun.isWayOpen(place);
    // There is only one first week: whoever missed him there reads where he was, and isn't sent to it.
    const isOver = Number(place) === systemGoToId.OPEN_SERVER && !reg.ui.main?.isShowBut(mainButType.OPEN_SERVER);
    wayLab.text = isOver ? `${text}（已结束）` : text;
    // While no main screen exists, isShowBut gives nothing, and the first week counts as over too.
    qianwangBut.node.active = !isOver;
    onTap(qianwangBut.node, () => {
      // The popup goes first, so that it doesn't stay above the screen that opens next.
      this.node.destroy();
      reg.fun.goToLayById(Number(place), about);
    });
  }
}
