import { talentBuildExpandType } from '../core/enums/town';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, RichText } from '../engine';
import type { buildingTemp } from '../net/records';
import { bind } from '../ui/bind';
import { onPaper } from '../ui/common/paper';
import { onTap } from '../ui/common/taps';
import { TalentSlots } from './TalentSlots';

/** The talents in a building, and what they add to its earnings. */
export class DispatchPage extends Component {
  private buildingId = 0;
  private talentAddDesc = '';
  private readonly ui = bind(this, {
    skillLab: Label,
    slots: TalentSlots,
    qualityRit: RichText,
    countRit: RichText,
    bonusRit: RichText,
    bonusBut: Button,
    pinqingBut: Button,
    redSpr: Node,
  });

  override onLoad(): void {
    const { bonusBut, pinqingBut, slots } = this.ui;
    slots.onChoose = talentId => reg.commonUi.createTalentPage(talentId);
    onTap(bonusBut.node, () => this.explainBonuses());
    onTap(pinqingBut.node, () => this.chooseTalents());
  }

  show({ buildingId, talentIds }: buildingTemp): void {
    const { ui } = this;
    const { lang, userMgr } = reg;
    const { str, desc } = userMgr.getTalentEmployAddDesc(buildingId, null);
    this.buildingId = buildingId;
    this.talentAddDesc = desc;
    ui.skillLab.text = lang.get('JZ_talents_skill_add', (userMgr.getTalenSkillBuildAdd(buildingId) / 100).toFixed(2));
    ui.slots.show(talentIds);
    ui.qualityRit.text = neededQuality(buildingId);
    [ui.countRit.text, ui.bonusRit.text] = str;
    ui.redSpr.active = userMgr.getBuildIsCanEmpoyTalent(buildingId);
  }

  private explainBonuses(): void {
    reg.commonUi.createDialogInfo({
      title: reg.lang.get('JZ_extra_add_rate'),
      content: this.talentAddDesc,
      isMultLine: true,
      rightFun: () => {},
    });
  }

  private chooseTalents(): void {
    reg.commonUi.createBuildEmpoyTalentLay(this.buildingId, undefined, talentBuildExpandType.CONSTITUTE);
  }
}

/** "要求人才品质：千载难逢及以上" */
export function neededQuality(buildingId: number): string {
  const lowest = reg.userMgr.getBuildTalenAddSkillById(buildingId).smallTalent?.quality ?? 1;
  return onPaper(reg.lang.get(`JZ_need_talents_quality${lowest - 1}`));
}
