import { prefab } from '../engine';
import { Card, Cost, color, GainButton, Icon, Label, Picture, Piece, Popup, Row, Stage } from '../ui/kit';
import { standing } from '../ui/standing';
import { MansionUpdateLay } from './MansionUpdateLay';

const LEFT = -295;

/** The house, the pool to its right and the statue to its left. */
const Mansion = () => (
  <Stage name="mansionSpr" y={-68} scaleX={0.62} scaleY={0.62}>
    <Picture name="1" {...standing('mansion')} />
    <Picture name="2" {...standing('statue')} x={-250} y={-60} />
    <Picture name="3" {...standing('pool')} x={230} y={-60} />
  </Stage>
);

const Earning = ({ name, text, value, y }: { name?: string; text: string; value: string; y: number }) => (
  <node name={name} x={LEFT} y={y}>
    <Label text={text} size={28} color={color.text.onLightSoft} align="left" />
    <Label name={value} style="number" size={32} color={color.good.onLight} align="left" x={160} />
  </node>
);

export default prefab('prefabs/HZ_mansionLay', () => (
  <Popup component={MansionUpdateLay} text="豪宅" height={968} gap={18}>
    <Stage width={638} height={324}>
      <Picture path="stage/meadow" />
      <Mansion />
    </Stage>
    <Card text="豪宅等级" height={284}>
      <Row anchorX={0} x={LEFT} y={50} height={56} gap={12}>
        <Label name="levelLab" style="number" size={36} color={color.text.onLightSoft} />
        <Piece name="arrowSpr" look="arrow" />
        <Label name="nextLevelLab" style="number" size={44} color={color.good.onLight} />
      </Row>
      <Earning text="HZ_mansionLay_jiachengLab" value="tapLab" y={-4} />
      <Earning text="豪宅加成：" value="bonusLab" y={-51} />
      <Earning name="autoLine" text="HZ_mansionLay_dianjiLab" value="autoLab" y={-98} />
      <Label name="tipLab" size={24} color={color.text.onLightHint} align="left" x={LEFT} y={-98} />
    </Card>
    <Card text="HZ_mansionLay_updateLay_cailiaoLab" height={210}>
      <node name="updateLay">
        <Cost name="goldCost" anchorX={0} x={LEFT} y={14} />
        <Cost name="itemCost" icon="material" need="needLab" anchorX={0} x={LEFT} y={-48} />
      </node>
      <Row name="completeLay" anchorX={0} x={LEFT} y={-16} height={92} gap={20}>
        <Icon icon="ranks" size={92} />
        <Label text="已升到最高等级" />
      </Row>
      <GainButton name="shengjiBut" text="升级" scale="large" x={182} y={-10} />
    </Card>
  </Popup>
));
