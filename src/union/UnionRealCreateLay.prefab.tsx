import { prefab } from '../engine';
import { Cost, color, Hero, Input, Label, ListRow, Picture, Popup, PrimaryButton, Row, Stage, Switch } from '../ui/kit';
import { Field } from './pieces';
import { UnionRealCreateLay } from './UnionRealCreateLay';

/** A sign above the door, and how to reach whoever opens it. */
export default prefab('prefabs/JIAZ_chuangjianjiazuLay', () => (
  <Popup component={UnionRealCreateLay} title="titleLab" text="JIAZ_jiazuLay_chuangjianBut_Lab" height={1010}>
    <Hero height={226} light={-238}>
      <Picture path="ui/glow" size={270} x={-238} opacity={190} />
      <Picture path="town/crest" width={134} height={150} x={-238} y={4} />
      <Row anchorX={0} height={40} gap={6} x={-160} y={46}>
        <Label text="商会名称：" size={27} color={color.text.onDark} />
        <Label text="（*必填）" size={23} color={color.text.onDarkGold} />
      </Row>
      <Input name="mingchengEdit" hint="请输入(4~12个字符)的名称（必填）" width={466} height={78} x={71} y={-22} />
    </Hero>
    <ListRow height={450}>
      <Field text="JIAZ_zuzhangLab" name="weixinEdit" hint="请输入15位以内会长VX" y={172} />
      <Field text="JIAZ_qunLab" name="qqEdit" hint="请输入15位以内商会Q群" y={90} />
      <Field text="JIAZ_jiaxunLab" name="jiaxunEdit" hint="点击编辑本文，42字以内" most={42} height={144} y={-28} />
      <Switch name="suijiTog" text="*允许其他玩家随机加入" width={590} y={-160} />
    </ListRow>
    <Stage height={180}>
      <Cost icon="diamond" lab="costLab" y={54} />
      <PrimaryButton name="chuangjianBut" text="JIAZ_jiazuLay_chuangjianBut_Lab" scale="large" width={420} y={-34} />
    </Stage>
  </Popup>
));
