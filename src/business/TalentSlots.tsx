import { reg } from '../core/registry';
import { Button, Component, Label, Node, part } from '../engine';
import { skillsOf } from '../player/talentFormulas';
import { tidy } from '../player/values';
import { bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { NOBODY } from '../ui/features/portraits';
import { Head, type Place, Plate } from '../ui/kit';

/** What the first skill of a talent adds to the building that he works in: 12 is 0.12 times. */
export function talentAddition(talentId: number): number {
  const skill = skillsOf(reg.userMgr.talentList[talentId]).find(({ pos }) => pos === 0);
  return skill ? reg.userMgr.getTalentSkillAddPer(skill) : 0;
}

const quotient = (hundredths: number) => reg.lang.get('JZ_gold_double', tidy(hundredths / 100));

/** The talents that work in a building, each with what he adds. */
export class TalentSlots extends Component {
  onChoose: ((talentId: number) => void) | null = null;

  show(talentIds: readonly number[], times = quotient): void {
    for (const [index, slot] of this.node.children.entries()) {
      const talentId = talentIds[index];
      const label = bindUnder(slot, 'addLab', Label);
      label.node.parent!.active = talentId !== undefined;
      if (talentId) label.text = times(talentAddition(talentId));
      reg.commonUi.showTalentHead(bindUnder(slot, 'headSpr', Node), talentId);
      onTap(slot, talentId ? () => this.onChoose?.(talentId) : null);
    }
  }
}

const STEP = 148;

/** Four of them side by side. */
export const TalentRow = (place: Place) => (
  <node width={4 * STEP} height={130} {...place} parts={[part(TalentSlots)]}>
    {[-1.5, -0.5, 0.5, 1.5].map(step => (
      <node x={step * STEP} width={124} height={130} parts={[part(Button)]}>
        <Head side={116} path={NOBODY} />
        <Plate lab="addLab" width={96} height={36} y={-50} />
      </node>
    ))}
  </node>
);
