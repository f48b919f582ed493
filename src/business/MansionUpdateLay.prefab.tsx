import { prefab } from '../engine';
import { anchorOf } from '../ui/anchors';
import {
  Card,
  Column,
  Cost,
  color,
  Deal,
  Facts,
  GainButton,
  Growth,
  Icon,
  Label,
  Meadow,
  Picture,
  Popup,
  Row,
  Stage,
} from '../ui/kit';
import { MansionUpdateLay } from './MansionUpdateLay';

/** The house, the pool to its right and the statue to its left. */
const Mansion = () => (
  <Stage name="mansionSpr" y={-68} scaleX={0.62} scaleY={0.62}>
    <Picture name="1" {...anchorOf('mansion')} />
    <Picture name="2" {...anchorOf('statue')} x={-250} y={-60} />
    <Picture name="3" {...anchorOf('pool')} x={230} y={-60} />
  </Stage>
);

const Earning = ({ name, text, value }: { name?: string; text: string; value: string }) => (
  <node name={name} width={400} height={40} anchorX={0}>
    <Label text={text} size={28} soft align="left" />
    <Label name={value} style="number" size={32} color={color.good.onLight} align="left" x={160} />
  </node>
);

export default prefab('prefabs/HZ_mansionLay', () => (
  <Popup component={MansionUpdateLay} text="豪宅" height={968} gap={18}>
    <Meadow>
      <Mansion />
    </Meadow>
    <Card text="豪宅等级" height={284}>
      <Facts>
        <Growth now="levelLab" next="nextLevelLab" />
        <Earning text="HZ_mansionLay_jiachengLab" value="tapLab" />
        <Earning text="豪宅加成：" value="bonusLab" />
        <Earning name="autoLine" text="HZ_mansionLay_dianjiLab" value="autoLab" />
        <Label name="tipLab" size={24} color={color.text.onLightHint} align="left" />
      </Facts>
    </Card>
    <Card text="HZ_mansionLay_updateLay_cailiaoLab" height={210}>
      <Facts>
        <Column name="updateLay" gap={6} align="start">
          <Cost name="goldCost" />
          <Cost name="itemCost" icon="material" need="needLab" />
        </Column>
        <Row name="completeLay" height={92} gap={20}>
          <Icon icon="ranks" size={92} />
          <Label text="已升到最高等级" />
        </Row>
      </Facts>
      <Deal>
        <GainButton name="shengjiBut" text="升级" scale="large" />
      </Deal>
    </Card>
  </Popup>
));
