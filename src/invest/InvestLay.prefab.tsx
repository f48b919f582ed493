import { Button, part, prefab, Widget } from '../engine';
import { anchorOf } from '../ui/anchors';
import {
  Card,
  Column,
  color,
  DarkStat,
  Icon,
  IconButton,
  Label,
  PAPER,
  Picture,
  Piece,
  Plate,
  Progress,
  RoundButton,
  Row,
  Stage,
  size,
  TabPanel,
  Tile,
  Value,
  View,
} from '../ui/kit';
import { FillRest } from '../ui/layout/FillRest';
import { Segments } from '../ui/widgets/pieces';
import { CooperationFace } from './CooperationFace';
import { InvestFace } from './InvestFace';
import { InvestLay } from './InvestLay';

/** What hangs at the upper or lower edge of a view that grows. */
const [above, below] = [part(Widget, { top: 0 }), part(Widget, { bottom: 0 })];

/** A tap anywhere on it puts gold into the company, which is shown larger on longer phones. */
const Founding = () => (
  <node name="touchLay" width={PAPER} height={514} parts={[part(Button, { pressScale: 1 }), part(FillRest)]}>
    <View path="stage/venture" look="frame">
      <Picture name="companySpr" {...anchorOf('building')} width={396} height={403} y={-116} />
    </View>
    <node height={240} parts={[above]}>
      <Plate name="titlePlate" lab="nameLab" width={230} height={56} size={34} y={75} />
      <RoundButton name="helpBut" glyph="help" diameter={64} x={-304} y={71} />
      <node name="expSpr" width={120} height={112} x={-284} y={-53}>
        <Picture path="sticker/experience" size={100} y={14} />
        <Label name="expLab" style="captionOnMap" y={-36} />
      </node>
      <IconButton name="studyBut" icon="college" text="investLay_zhanlueBut_zhanlueLab" x={290} y={49} />
      <IconButton name="rankBut" icon="ranks" text="investLay_rankBut_rankLab" x={290} y={-71} />
    </node>
    <node height={70} parts={[below]}>
      <DarkStat text="赚钱速度" lab="speedLab" width={310} />
    </node>
  </node>
);

/** What the company has, and what it brings. */
const Till = () => (
  <Card width={PAPER} height={116}>
    <Progress name="goldPrb" fill="gold" lab="goldLab" width={654} height={42} y={26} />
    <Row name="rewardLay" y={-26} height={40} gap={6}>
      <Label text="investLay_huodeLab" size={24} soft />
      <Icon icon="gold" size={38} />
      <Label name="rewardLab" style="number" size={30} color={color.good.onLight} />
    </Row>
    <Value
      name="scaleLay"
      text="investLay_qiyeguimoLab"
      lab="scaleLab"
      size={30}
      ink={color.good.onLight}
      y={-26}
      active={false}
    />
  </Card>
);

export default prefab('prefabs/investLay', () => (
  <TabPanel component={InvestLay}>
    <Segments width={PAPER} texts={['investLay_tianshitouziBut_lab1', 'investLay_biaotiLab']} />
    <Stage width={PAPER} height={34}>
      <Value text="investLay_qiyeSpr_hezuoLab" lab="partnersLab" anchorX={0} x={-346} />
      <Value text="investLay_qiyeSpr_suduLab" lab="totalLab" ink={color.good.onLight} anchorX={1} x={346} />
    </Stage>
    <Column
      name="investFace"
      width={PAPER}
      height={874}
      gap={size.popup.gap}
      parts={[part(InvestFace), part(FillRest)]}
    >
      <Founding />
      <Till />
      <Row width={PAPER} height={92} gap={12}>
        <Tile icon="identity" text="investLay_shenfenLab" lab="identityLab" />
        <Tile icon="gold" text="investLay_zuigaoLab" lab="mostLab" />
        <Tile icon="experience" text="investLay_danbihuodeLab" lab="gainLab" />
      </Row>
      <Stage width={PAPER} height={110}>
        <Label text="investLay_cishuLab" size={22} soft x={-254} y={22} />
        <Label name="timesLab" style="number" size={34} x={-254} y={-14} width={180} />
        <Piece name="anniuBut" look="btn-gold" width={320} height={100} parts={[part(Button)]}>
          <Picture name="anniuSpr" path="myGui/invest/img_hezuo_2" y={6} />
        </Piece>
        <Label name="autoLab" text="自动投资>>" size={24} color={color.link.onLight} x={260} width={150} height={80} />
      </Stage>
    </Column>
    <CooperationFace />
  </TabPanel>
));
