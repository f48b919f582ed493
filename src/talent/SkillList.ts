import { reg } from '../core/registry';
import { Component } from '../engine';
import { type HeldSkill, skillsOf } from '../player/talentFormulas';
import type { TalentEntry } from '../player/talents';
import { num } from '../player/values';
import { bind, componentOf } from '../ui/bind';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { SKILL_HEIGHT, SkillRow } from './SkillRow';

/** What a talent can do, and what he will be able to do with more stars. */
export class SkillList extends Component {
  private talent!: TalentEntry;
  private skills: HeldSkill[] = [];
  /** Whose skills have been looked at from where the list begins. */
  private begun: TalentEntry | null = null;
  /** The slot that was raised just now. */
  private raised = -1;
  private readonly ui = bind(this, { skills: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.skills, {
      records: () => this.skills,
      fill: (cell, skill, index) => {
        const row = componentOf(cell, SkillRow);
        row.onRaise = () => this.raise(skill.pos);
        row.show(this.talent, skill, index + 1);
        if (skill.pos !== this.raised) return;
        this.raised = -1;
        row.celebrate();
      },
    });
    // The screen around it is there first.
    if (this.talent) this.show(this.talent);
  }

  show(talent: TalentEntry): void {
    this.talent = talent;
    this.skills = skillsOf(talent);
    this.ui.skills.reloadData(() => this.begin());
  }

  /** Whoever follows a red point sees its button at once: most skills lie beyond the edge. */
  private begin(): void {
    if (this.begun === this.talent) return;
    this.begun = this.talent;
    const learned = reg.userMgr.getTalentGoldSkillToRaise(this.talent);
    // It begins in the middle, so that the one above it doesn't fade out at the edge.
    this.ui.skills.scrollTo(Math.max(0, SKILL_HEIGHT * learned - this.node.height / 2));
  }

  private raise(skillPos: number): void {
    const { pb } = reg;
    request(pb.M_ID_TALENT_SKILL_UPDATE, { talentId: this.talent.talentId, skillPos }, ({ talentId, lv }) => {
      const { userMgr } = reg;
      const talent = userMgr.talentList[num(talentId)];
      if (talent) talent.lvs[skillPos] = num(lv);
      if (talent === this.talent) this.raised = skillPos;
      userMgr.refreshTalentUi();
    });
  }
}
