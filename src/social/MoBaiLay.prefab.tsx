import { prefab } from '../engine';
import { Badge, color, Head, Icon, Label, Moment, Picture, Piece, type Place, Plate, Row } from '../ui/kit';
import { MoBaiLay } from './MoBaiLay';

/** What the worshipper gets for it. */
const Gain = (place: Place) => (
  <Piece name="huodeNode" look="tip" width={400} height={96} {...place}>
    <Row width={380} height={80} gap={12} y={2}>
      <Label text="ZLHZ__huodeLab" size={30} color={color.text.onDark} />
      <Icon name="goldSpr" icon="gold" size={60} />
      <Icon name="diamondSpr" icon="diamond" size={60} active={false} />
      <Label name="numLab" style="number" size={40} color={color.text.onDarkGold} />
    </Row>
  </Piece>
);

/** A light that turns slowly behind whoever is honoured. */
const Light = () => (
  <node name="guang">
    <Picture path="ui/rays" size={1100} opacity={140} color={color.brass.light} />
  </node>
);

/** A moment over the board: a player, or a whole union, in gold. A tap beside it closes it. */
export default prefab('prefabs/Rank_mobai', () => (
  <Moment component={MoBaiLay} light={60}>
    <node name="bgSpr" y={60}>
      <Light />
      <Picture path="ui/glow" color={color.brass.base} size={760} />
      <Picture path="stage/wreath" width={560} height={518} y={25} />
      <node name="headBgSpr">
        <Head side={236} y={28} />
        <Plate lab="nameLab" width={330} height={70} size={42} y={-126} />
      </node>
      <Badge width={250} height={50} y={-200} />
      <node name="descBgSpr" y={-292}>
        <Piece look="bubble" width={610} height={92} />
        <Piece look="bubble-tip" y={52} rotation={180} />
        <Label name="Lab" size={28} y={4} width={580} />
      </node>
      <Gain y={-430} />
    </node>
    <node name="bgSpr2" y={60} active={false}>
      <Light />
      <Picture path="ui/glow" color={color.brass.base} size={760} />
      <Picture path="stage/wreath" width={560} height={518} y={25} />
      <Picture path="myGui/common/ranking_icon_04" size={230} y={36} />
      <Plate name="jiazuSpr" lab="jiazuLab" width={400} height={74} size={42} y={-126} />
      <Row height={52} gap={16} y={-206}>
        <Plate name="quSpr" lab="Lab" quality={2} width={210} height={50} size={27} />
        <Plate name="dengjiSpr" lab="Lab" quality={3} width={120} height={50} size={27} />
      </Row>
      <Gain y={-330} />
    </node>
  </Moment>
));
