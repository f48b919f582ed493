import { prefab } from '../engine';
import {
  Chosen,
  color,
  Label,
  List,
  Plate,
  Popup,
  PrimaryButton,
  Rich,
  Row,
  SecondaryButton,
  Stage,
  TalentCard,
  Well,
} from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { BuildEmpoyTalentLay } from './BuildEmpoyTalentLay';
import { TalentRow } from './TalentSlots';

const CELL = { width: 206, height: 300 };
const CARD = { width: 184, height: 246 };

const Talent = () => (
  <node name="modelNode" {...CELL}>
    <TalentCard name="card" {...CARD} y={24}>
      <Plate lab="addLab" width={100} height={36} y={-CARD.height / 2} zOrder={4} />
      <Chosen {...CARD} />
    </TalentCard>
    <Label name="placeLab" style="caption" size={20} color={color.text.onLightSoft} width={190} y={-134} />
    <SecondaryButton
      name="getBut"
      text="JZ_xuanzerencaiLay_rencaibgSpr_goToBut_Lab"
      scale="small"
      width={150}
      height={60}
      y={-117}
    />
  </node>
);

const FILTERS = [5, 1, 2, 3, 4].map(button => `TZ_xuanzerencaiLay_But${button}_Lab`);

export default prefab('prefabs/JZ_xuanzerencaiLay', () => (
  <Popup component={BuildEmpoyTalentLay} text="TZ_xuanzerencaiLay_biaotiLab" height={1180} gap={14}>
    <Stage width={638} height={210}>
      <Rich name="qualityRit" size={24} anchorX={0} x={-310} y={84} />
      <Row anchorX={1} x={312} y={84} height={40}>
        <Label text="JZ_xuanzerencaiLay_jiachengLab" size={24} color={color.text.onLightSoft} />
        <Label name="skillLab" style="number" color={color.good.onLight} />
      </Row>
      <TalentRow name="slots" y={0} />
      <Rich name="bonusRit" size={24} y={-88} />
    </Stage>
    <Segments texts={FILTERS} />
    <Well height={652}>
      <List name="talents" width={3 * CELL.width} height={632} ground={color.panel.well}>
        <Talent />
      </List>
    </Well>
    <Row gap={28} height={88}>
      <SecondaryButton name="recallBut" text="JZ_xuanzerencaiLay_zhaohuiBut_zhaohuiLab" width={260} />
      <PrimaryButton name="confirmBut" text="确定" width={260} />
    </Row>
  </Popup>
));
