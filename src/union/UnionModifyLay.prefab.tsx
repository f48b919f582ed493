import { prefab } from '../engine';
import { color, Hero, Input, Label, ListRow, Picture, Plate, Popup, PrimaryButton, Rich, Row, Stage } from '../ui/kit';
import { UnionModifyLay } from './UnionModifyLay';

const Fact = ({ text, lab, x, y }: { text: string; lab: string; x: number; y: number }) => (
  <Row anchorX={0} height={34} gap={0} x={x} y={y}>
    <Label text={text} size={23} color={color.text.onDarkSoft} />
    <Label name={lab} size={24} color={color.text.onDark} />
  </Row>
);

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

/** What a union says about itself. */
export default prefab('prefabs/JIAZ_xinxixiugaiLay', () => (
  <Popup component={UnionModifyLay} title="titleLab" text="JIAZ_xinxiBut_Lab" height={772} gap={20}>
    <Hero height={226} light={-230}>
      <Picture path="town/crest" width={150} height={166} x={-234} y={10} />
      <Plate name="levelSpr" lab="levelLab" width={108} height={46} x={-234} y={-66} />
      <Row anchorX={0} height={44} gap={10} x={-144} y={68}>
        <Label name="nameLab" style="badge" size={34} outline={color.moor.night} />
        <Rich name="xiugaiBut" text="JIAZ_xinxiSpr_mingchengLab_xiugaiBut" size={24} />
      </Row>
      <Fact text="JIAZ_xinxiSpr_zuzhangLab" lab="masterLab" x={-144} y={20} />
      <Fact text="JIAZ_xinxiSpr_renshuLab" lab="countLab" x={-144} y={-22} />
      <Fact text="JIAZ_xinxiSpr_zhuansuLab" lab="speedLab" x={-144} y={-64} />
    </Hero>
    <ListRow height={270}>
      <Field text="JIAZ_zuzhangLab" name="weixinEdit" hint="请输入15位以内会长VX" y={84} />
      <Field text="JIAZ_qunLab" name="qqEdit" hint="请输入20位以内商会Q群" y={2} />
      <Field text="JIAZ_jiaxunLab" name="jiaxunEdit" hint="点击编辑本文，40字以内" most={40} y={-80} />
    </ListRow>
    <PrimaryButton name="baocunBut" text="JIAZ_bgSpr_baocunBut_baocunLab" scale="large" width={380} />
  </Popup>
));
