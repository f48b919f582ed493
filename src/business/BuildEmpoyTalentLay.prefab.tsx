/*
 * Lays out the popup for choosing who works in a building. The upper part has the texts on quality
 * and bonus around a row of slots, below it come the candidates under quality tabs, and at the
 * foot the buttons to recall or confirm. The names given here are the handles by which code can
 * reach the parts.
 */
import { prefab } from '../engine';
import { color, Label, Plate, Popup, Rich, SecondaryButton, Stage, Value } from '../ui/kit';
import { Candidate, Candidates, ChoiceButtons, QUALITY_TABS } from '../ui/widgets/candidates';
import { BuildEmpoyTalentLay } from './BuildEmpoyTalentLay';
import { TalentRow } from './TalentSlots';

/** Somebody who could work here, what he would add, and where he works now. */
const Talent = () => (
  <Candidate over={<Plate lab="addLab" width={100} height={36} y={-119} zOrder={4} />}>
    <Label name="placeLab" style="caption" soft width={190} y={-126} />
    <SecondaryButton
      name="getBut"
      text="JZ_xuanzerencaiLay_rencaibgSpr_goToBut_Lab"
      scale="small"
      width={150}
      height={60}
      y={-117}
    />
  </Candidate>
);

/**
 * The quality text is anchored at its left end and the skill value at its right, so longer texts
 * grow towards the middle and not over the edge.
 */
export default prefab('prefabs/JZ_xuanzerencaiLay', () => (
  <Popup component={BuildEmpoyTalentLay} text="TZ_xuanzerencaiLay_biaotiLab" height={1180} gap={14}>
    <Stage height={210}>
      <Rich name="qualityRit" size={24} anchorX={0} x={-310} y={84} />
      <Value
        text="JZ_xuanzerencaiLay_jiachengLab"
        lab="skillLab"
        size={30}
        ink={color.good.onLight}
        anchorX={1}
        x={312}
        y={84}
      />
      <TalentRow name="slots" y={0} />
      <Rich name="bonusRit" size={24} y={-88} />
    </Stage>
    <Candidates tabs={QUALITY_TABS} height={652}>
      <Talent />
    </Candidates>
    <ChoiceButtons none="recallBut" noneText="JZ_xuanzerencaiLay_zhaohuiBut_zhaohuiLab" name="confirmBut" text="确定" />
  </Popup>
));
