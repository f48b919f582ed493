import { Button, part, prefab } from '../../engine';
import {
  color,
  EmptyCell,
  Head,
  Hero,
  Icon,
  Label,
  List,
  Picture,
  Piece,
  Popup,
  PrimaryButton,
  Row,
  SecondaryButton,
  Stage,
} from '../../ui/kit';
import { Segments } from '../../ui/widgets/pieces';
import { TalentPicker } from '../../ui/widgets/TalentPicker';
import { ConsortiumEditBALay } from './ConsortiumEditBALay';

/** Somebody's place in the lineup; a tap sends him back. */
const Seat = ({ number }: { number: number }) => (
  <node name={`seat${number}`} width={98} height={132} parts={[part(Button)]}>
    <EmptyCell name="emptySpr" side={94} y={17} />
    <node name="fullLay" width={98} height={98} y={17}>
      <Head side={96} />
    </node>
    <node name="suoLay" width={98} height={132} active={false}>
      <Piece look="well" width={94} height={94} y={17} opacity={110} />
      <Icon icon="locked" size={52} y={17} />
      <Label name="suoLab" style="badge" size={22} y={-50} outline={color.moor.night} />
    </node>
    <Label name="countLab" style="badge" size={24} y={-50} outline={color.moor.night} />
    <Row name="zuanshiLay" height={32} gap={2} y={-50} active={false}>
      <Icon icon="diamond" size={30} />
      <Label name="zuanshiLab" style="badge" size={24} />
    </Row>
  </node>
);

/** One of the roster: who, how able, how rested. */
const Talent = () => (
  <node name="modelNode" width={213} height={300}>
    <Piece name="pinzhiSpr" look="card-1" width={203} height={288}>
      <Piece look="inside" color={color.panel.row} width={183} height={128} y={-66} opacity={235} />
      <Head side={132} y={66} />
      <Piece look="inside" color={color.panel.row} width={50} height={50} x={-70} y={112}>
        <Picture name="zhiyeSpr" path="myGui/talent/talent_icon_22" size={38} />
      </Piece>
      <Row name="jinengLay" height={46} gap={10} y={-6}>
        <Picture name="jineng1" size={46} />
        <Picture name="jineng2" size={46} active={false} />
      </Row>
      <Label name="nameLab" size={26} y={-46} width={176} />
      <Label name="nengliLab" style="number" size={22} color={color.text.onLightSoft} y={-76} width={176} />
      <Label name="cishuLab" style="number" size={22} color={color.good.onLight} y={-106} width={176} />
      <Row name="zuanshiLay" height={32} gap={4} y={-106} active={false}>
        <Icon icon="diamond" size={30} />
        <Label name="zuanshiLab" style="number" size={24} />
      </Row>
      <Piece name="greySpr" look="veil" width={203} height={288} active={false} />
    </Piece>
    <Piece name="paiqianSpr" look="tag" width={84} height={38} x={56} y={118} active={false}>
      <Label text="派驻中" size={22} color={color.text.onDark} />
    </Piece>
    <Piece name="xuanzhongSpr" look="select" width={211} height={296} active={false} zOrder={3}>
      <Piece name="gouSpr" look="tick" width={56} height={56} x={72} y={108} />
    </Piece>
  </node>
);

/** Who goes into battle: the places above, the roster below. */
export default prefab('prefabs/SZ_zhenrongbianjiLay', () => (
  <Popup
    component={ConsortiumEditBALay}
    text="SZ_zhenrongbianjiLay_biaotiLab"
    height={1196}
    parts={[part(TalentPicker)]}
  >
    <Hero height={222}>
      <Row anchorX={0} height={40} gap={0} x={-297} y={82}>
        <Label text="人才数量：" size={24} color={color.text.onDarkSoft} />
        <Label name="countLab" style="number" size={28} color={color.text.onDarkGold} />
      </Row>
      <Row anchorX={1} height={44} gap={0} x={297} y={82}>
        <Label name="sumLab" text="总能力：" size={24} color={color.text.onDarkSoft} />
        <Label name="abilityLab" style="badge" size={36} color={color.text.onDarkGold} outline={color.moor.night} />
      </Row>
      <Row height={40} gap={12} x={-18} y={82}>
        <Row name="kapianLay" height={40} gap={4} active={false}>
          <Icon name="kapianSpr" icon="cards" size={38} />
          <Label name="kapianLab" style="badge" color={color.good.onDark} outline={color.moor.night} />
        </Row>
        <Row name="zuanshiSumLay" height={40} gap={4} active={false}>
          <Icon icon="diamond" size={36} />
          <Label name="zuanshiSumLab" style="badge" outline={color.moor.night} />
        </Row>
      </Row>
      <Row name="seats" width={610} height={132} gap={4} y={-18}>
        {[1, 2, 3, 4, 5, 6].map(number => (
          <Seat number={number} />
        ))}
      </Row>
    </Hero>
    <Segments texts={[2, 3, 4, 5, 6, 1].map(tab => `talentLay_btnSpr${tab}_lab`)} />
    <List name="talents" width={640} height={640}>
      <Talent />
    </List>
    <Stage width={638} height={100}>
      <SecondaryButton name="xiazhenBut" text="SZ_zhenrongbianjiLay_xiazhenLab" height={92} width={214} x={-212} />
      <PrimaryButton name="chuzhanBut" text="SZ_zhenrongbianjiLay_chuzhanLab" scale="large" width={408} x={115} />
    </Stage>
  </Popup>
));
