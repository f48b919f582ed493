import { prefab } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import {
  color,
  DangerButton,
  Hero,
  IconButton,
  Input,
  Label,
  List,
  ListRow,
  MemberRow,
  Picture,
  Plate,
  Popup,
  PrimaryButton,
  Rich,
  Row,
  Stage,
} from '../ui/kit';
import { UnionInfoLay } from './UnionInfoLay';

const Fact = ({ text, lab, y, children }: { text: string; lab: string; y: number; children?: Children }) => (
  <Row anchorX={0} height={36} gap={4} x={-150} y={y}>
    <Label text={text} size={24} color={color.text.onDarkSoft} />
    <Label name={lab} size={25} color={color.text.onDark} />
    {children}
  </Row>
);

const Contact = ({ text, lab, copy, y }: { text: string; lab: string; copy: string; y: number }) => (
  <Row anchorX={0} height={40} gap={6} x={-292} y={y}>
    <Label text={text} size={24} color={color.text.onLightSoft} />
    <Label name={lab} size={25} />
    <Rich name={copy} text="<color=#0E83B8><u>复制</u></color>" size={24} />
  </Row>
);

const Field = ({ text, name, hint, y, most = 15 }: FieldProps) => (
  <Stage y={y}>
    <Label text={text} size={22} color={color.text.onLightSoft} align="left" x={-306} width={138} />
    <Input name={name} hint={hint} maxLength={most} width={334} height={68} x={3} />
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

/** The union's sign and standing, how to reach its master, and everybody in it. */
export default prefab('prefabs/JIAZ_jiazuxinxiLay', () => (
  <Popup component={UnionInfoLay} title="titleLab" text="商会信息" height={1180}>
    <Hero height={216}>
      <Picture path="town/crest" width={150} height={166} x={-234} y={12} />
      <Plate name="levelSpr" lab="levelLab" width={108} height={46} x={-234} y={-66} />
      <Row anchorX={0} height={46} gap={12} x={-150} y={66}>
        <Label name="nameLab" style="badge" size={34} outline={color.moor.night} />
        <Rich
          name="gaimingRit"
          text="<color=#1DD7FF><outline color=#0B4440 width=2><u>修改</u></outline></color>"
          size={24}
        />
      </Row>
      <Fact text="会长：" lab="masterLab" y={20} />
      <Fact text="总赚速：" lab="speedLab" y={-22} />
      <Fact text="" lab="countLab" y={-64} />
      <IconButton name="shenqingBut" icon="envelope" text="入族申请" x={252} y={-4} />
    </Hero>
    <Stage width={638} height={246}>
      <ListRow name="kanLay" height={246}>
        <Contact text="会长WeChat：" lab="weixinLab" copy="fuzhi1Rit" y={84} />
        <Contact text="Q群：" lab="qqLab" copy="fuzhi2Rit" y={38} />
        <Label
          name="jiaxunLab"
          size={24}
          align="left"
          wrap
          width={400}
          height={80}
          x={-292}
          y={-44}
          color={color.text.onLightSoft}
        />
        <DangerButton name="tuichuBut" text="退出商会" scale="small" width={164} height={72} x={214} y={-66} />
      </ListRow>
      <ListRow name="gaiLay" height={246} active={false}>
        <Field text="会长WeChat：" name="weixinEdit" hint="请输入15位以内会长VX" y={76} />
        <Field text="Q群：" name="qqEdit" hint="请输入15位以内商会Q群" y={1} />
        <Field text="家训：" name="jiaxunEdit" hint="点击编辑本文，42字以内" most={42} y={-74} />
        <PrimaryButton name="baocunBut" text="保存" scale="small" width={126} height={84} x={244} y={44} />
        <DangerButton name="jiesanBut" text="解散商会" scale="small" width={126} height={72} x={244} y={-62} />
      </ListRow>
    </Stage>
    <List name="list" width={638} height={576}>
      <MemberRow />
    </List>
  </Popup>
));
