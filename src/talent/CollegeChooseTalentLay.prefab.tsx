import { Button, part, prefab } from '../engine';
import { PROFESSION_TABS } from '../ui/common/professions';
import {
  Chosen,
  color,
  Head,
  Heading,
  Label,
  List,
  Picture,
  Piece,
  Plate,
  Popup,
  PrimaryButton,
  Row,
  SecondaryButton,
  Stage,
  TalentCard,
  Well,
} from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { TalentPicker } from '../ui/widgets/TalentPicker';
import { CollegeChooseTalentLay } from './CollegeChooseTalentLay';

const CELL = { width: 208, height: 300 };
const CARD = { width: 188, height: 238 };

/** Somebody who could go, how good he is, and whether he may. */
const Pupil = () => (
  <node name="modelNode" {...CELL}>
    <TalentCard name="card" {...CARD} y={26}>
      <Picture name="jobSpr" size={44} x={30 - CARD.width / 2} y={CARD.height / 2 - 62} />
      <Piece name="greySpr" look="veil" width={CARD.width} height={CARD.height} active={false} zOrder={2} />
      <Plate name="noJob" text="职业不符" quality={5} width={150} height={46} size={25} active={false} zOrder={3} />
      <Plate name="noCount" text="次数已满" quality={0} width={150} height={46} size={25} active={false} zOrder={3} />
      <Chosen {...CARD} />
    </TalentCard>
    <Row height={32} gap={10} y={-115}>
      <Label name="abilityLab" size={21} />
      <Label name="timesLab" style="number" size={21} color={color.good.onLight} />
    </Row>
  </node>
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
    <Stage width={638} height={166}>
      <Heading text="出战阵容" x={-314} y={62} />
      <Row anchorX={0} x={-158} y={62} height={42} gap={5}>
        <Label text="职业要求：" size={23} color={color.text.onLightSoft} />
        <Picture name="needSpr" size={42} />
        <Label name="needLab" size={26} />
      </Row>
      <Row anchorX={1} x={314} y={62} height={42} gap={4}>
        <Label text="总能力：" size={23} color={color.text.onLightSoft} />
        <Label name="totalLab" style="number" size={31} color={color.good.onLight} />
      </Row>
      <Row name="seats" width={638} height={104} gap={7} y={-24}>
        {[1, 2, 3, 4, 5, 6].map(number => (
          <node name={`slot${number}`} width={100} height={100} parts={[part(Button)]}>
            <Head side={100} path="myGui/common/common_other_23" />
          </node>
        ))}
      </Row>
    </Stage>
    <Segments texts={PROFESSION_TABS} />
    <Well height={708}>
      <List name="talents" width={3 * CELL.width} height={688} ground={color.panel.well}>
        <Pupil />
      </List>
    </Well>
    <Row gap={28} height={88}>
      <SecondaryButton name="xiazhenBut" text="一键下阵" width={260} />
      <PrimaryButton name="chuzhanBut" text="出 战" width={260} />
    </Row>
  </Popup>
));
