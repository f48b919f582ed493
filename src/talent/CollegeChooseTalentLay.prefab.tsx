import { Button, part, prefab } from '../engine';
import { NOBODY } from '../ui/features/portraits';
import { PROFESSION_TABS } from '../ui/features/professions';
import { CONTENT, color, Head, Heading, Label, Picture, Popup, Row, Stage, Value } from '../ui/kit';
import { Candidate, Candidates, ChoiceButtons } from '../ui/widgets/candidates';
import { TalentPicker } from '../ui/widgets/TalentPicker';
import { CollegeChooseTalentLay } from './CollegeChooseTalentLay';

/** Somebody who could go, how good he is, and whether he may. */
const Pupil = () => (
  <Candidate
    refusals={[
      ['noJob', '职业不符'],
      ['noCount', '次数已满'],
    ]}
  >
    <Label name="abilityLab" style="number" size={22} soft width={196} y={-104} />
    <Label name="timesLab" style="number" size={22} color={color.good.onLight} y={-131} />
  </Candidate>
);

/** Who goes to a lesson at the college: six of one trade, the best that the player has. */
export default prefab('prefabs/DX_xuanzerencaiLay', () => (
  <Popup
    component={CollegeChooseTalentLay}
    text="TZ_xuanzerencaiLay_biaotiLab"
    parts={[part(TalentPicker)]}
    height={1190}
    gap={12}
  >
    <Stage height={166}>
      <Heading text="出战阵容" x={-314} y={62} />
      <Row anchorX={0} x={-158} y={62} height={42} gap={5}>
        <Label text="职业要求：" size={23} soft />
        <Picture name="needSpr" size={42} />
        <Label name="needLab" size={26} />
      </Row>
      <Value
        text="talentLay_zongshuxingLab"
        lab="totalLab"
        size={30}
        ink={color.good.onLight}
        anchorX={1}
        x={314}
        y={62}
      />
      <Row name="seats" width={CONTENT} height={104} gap={7} y={-24}>
        {[1, 2, 3, 4, 5, 6].map(number => (
          <node name={`slot${number}`} width={100} height={100} parts={[part(Button)]}>
            <Head side={100} path={NOBODY} />
          </node>
        ))}
      </Row>
    </Stage>
    <Candidates tabs={PROFESSION_TABS} height={652}>
      <Pupil />
    </Candidates>
    <Row height={44} gap={8}>
      <Label text="报名消耗：" size={25} soft />
      <Picture name="ticketSpr" size={44} />
      <Label name="ticketLab" style="number" size={27} />
    </Row>
    <ChoiceButtons name="chuzhanBut" text="出 战" />
  </Popup>
));
