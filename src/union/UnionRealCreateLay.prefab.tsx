import { prefab } from '../engine';
import { Cost, color, Hero, Input, Label, ListRow, Picture, Popup, PrimaryButton, Row, Stage, Switch } from '../ui/kit';
import { UnionRealCreateLay } from './UnionRealCreateLay';

const Field = ({ text, name, hint, y, most = 15 }: FieldProps) => (
  <Stage y={y}>
    <Label text={text} size={24} color={color.text.onLightSoft} align="left" x={-296} width={156} />
    <Input name={name} hint={hint} maxLength={most} width={438} height={72} x={78} />
  </Stage>
);
interface FieldProps {
  text: string;
  name: string;
  hint: string;
  y: number;
  /** Characters. */
  most?: number;
}

/** A sign above the door, and how to reach whoever opens it. */
export default prefab('prefabs/JIAZ_chuangjianjiazuLay', () => (
  <Popup component={UnionRealCreateLay} title="titleLab" text="JIAZ_jiazuLay_chuangjianBut_Lab" height={986}>
    <Hero height={226} light={-238}>
      <Picture path="ui/glow" size={270} x={-238} opacity={190} />
      <Picture path="town/crest" width={134} height={150} x={-238} y={4} />
      <Row anchorX={0} height={40} gap={6} x={-160} y={46}>
        <Label text="商会名称：" size={27} color={color.text.onDark} />
        <Label text="（*必填）" size={23} color={color.text.onDarkGold} />
      </Row>
      <Input name="mingchengEdit" hint="请输入(4~12个字符)的名称（必填）" width={466} height={78} x={71} y={-22} />
    </Hero>
    <ListRow height={378}>
      <Field text="会长WeChat：" name="weixinEdit" hint="请输入15位以内会长VX" y={136} />
      <Field text="商会Q群：" name="qqEdit" hint="请输入15位以内商会Q群" y={54} />
      <Label text="家训：" size={24} color={color.text.onLightSoft} align="left" x={-296} y={-28} />
      <Input
        name="jiaxunEdit"
        hint="点击编辑本文，42字以内"
        maxLength={42}
        lines="several"
        width={438}
        height={72}
        x={78}
        y={-28}
      />
      <Switch name="suijiTog" text="*允许其他玩家随机加入" width={590} y={-124} />
    </ListRow>
    <Stage width={638} height={180}>
      <Cost icon="diamond" lab="costLab" y={54} />
      <PrimaryButton name="chuangjianBut" text="JIAZ_jiazuLay_chuangjianBut_Lab" scale="large" width={420} y={-34} />
    </Stage>
  </Popup>
));
