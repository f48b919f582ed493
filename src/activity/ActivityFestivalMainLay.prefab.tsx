import { Button, Mask, part, prefab } from '../engine';
import {
  Bubble,
  color,
  Foot,
  Full,
  filled,
  GoodsCell,
  Ground,
  Header,
  Icon,
  Label,
  List,
  ListRow,
  Medals,
  PAPER,
  Picture,
  Piece,
  PrimaryButton,
  Progress,
  RedCount,
  Row,
  SecondaryButton,
  Stage,
  Sticker,
  Streets,
  TickBox,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { Segments } from '../ui/widgets/pieces';
import { ActivityFestivalMainLay, BAR } from './ActivityFestivalMainLay';
import { FestivalGoods } from './FestivalGoods';

const ROW = 55;

const Ranked = () => (
  <Stage width={PAPER} height={ROW}>
    <node width={PAPER - 40} height={2} y={-ROW / 2} color={color.panel.wellEdge} parts={[filled]} />
    <Medals scaleX={0.6} scaleY={0.6} x={-300} />
    <Label name="rank" style="number" size={28} soft x={-300} />
    <Label name="nichengLab" size={25} align="left" x={-240} width={360} />
    <Label name="lunLab" style="number" size={26} color={color.quality[4].deep} align="right" x={326} />
  </Stage>
);

/** The banquet at the end of the bar: its table is laid once it can be held. */
const Goal = ({ name, isReached = false }: { name: string; isReached?: boolean }) => (
  <node name={name} width={150} height={112} x={210} active={!isReached} parts={[part(Button)]}>
    <Picture path={isReached ? 'stage/hostTable' : 'stage/bareTable'} width={138} height={108} y={14} />
    <Label text="宴会" style="captionOnMap" y={-42} />
    {isReached ? <RedCount name="red" active x={52} y={34} /> : <Sticker icon="locked" size={36} y={26} />}
  </node>
);

/** A free stage: what is lit next, what it brings nearer, and who is ahead. */
export default prefab('prefabs/HD_festivalMainLay', () => (
  <Full name="ActivityFestivalMainLay" parts={[part(FullPage), part(ActivityFestivalMainLay)]}>
    <Streets />
    <Picture name="actBg" />
    <Header close="guanbiBut">
      <Stage name="top">
        <Progress name="progress" lab="Lab" fill="gold" width={BAR} height={46} x={-84} />
        <node name="effectMask" width={BAR} height={90} anchorX={0} x={-84 - BAR / 2} parts={[part(Mask)]} />
        <node name="shanEffect" x={-84 - BAR / 2} />
        <Sticker icon="festival" size={70} x={-320} y={4} />
        <Goal name="partyBtn" />
        <Goal name="openBtn" isReached />
      </Stage>
    </Header>
    <node name="daoju" width={440} height={330} y={20} parts={[part(FestivalGoods)]}>
      <Picture path="ui/rays" size={420} y={62} opacity={130} />
      <Piece name="itemKuang" look="cell-0" width={152} height={152} y={52} parts={[part(Button)]}>
        <Picture name="itemIcon" size={106} />
        <Piece name="numSpr" look="pill" width={86} height={40} x={28} y={-54}>
          <Label name="num" style="number" size={26} color={color.text.onDark} width={74} />
        </Piece>
        <Piece look="round-blue" width={50} height={53} x={56} y={56}>
          <Piece look="i-menu" width={32} height={32} y={2} />
        </Piece>
      </Piece>
      <TickBox name="tenTog" text="使用100个" width={204} x={-116} y={-88} />
      <PrimaryButton name="useBtn" text="使用" scale="large" width={210} x={98} y={-88}>
        <Picture name="btnSpr" size={54} x={-72} y={7} />
      </PrimaryButton>
      <Bubble name="choosePanel" width={524} height={150} y={220} active={false}>
        {[1, 2, 3, 4].map(slot => (
          <GoodsCell name={`item${slot}`} x={(slot - 2.5) * 122} y={4} />
        ))}
      </Bubble>
    </node>
    <Foot top={-140} gap={10}>
      <Segments name="tabs" texts={['玩家', '商会']} width={PAPER} />
      <Row width={PAPER} height={28} justify="start" padding={0}>
        <Label text="排名" style="caption" soft width={102} />
        <Label name="nichengTitleLab" style="caption" soft />
      </Row>
      <Ground look="well" width={PAPER} height={250} padding={6}>
        <List name="list" width={PAPER} height={238} ground={color.panel.well} grows empty={{ icon: 'festival' }}>
          <Ranked />
        </List>
      </Ground>
      <ListRow name="my" look="row-own" width={PAPER} height={88}>
        <Row anchorX={0} x={-326} y={2} height={48} gap={6}>
          <Label name="paimingLab" size={25} />
          <Label name="rank" style="number" size={38} color={color.good.onLight} align="left" width={165} />
        </Row>
        <Icon icon="festival" size={40} x={44} y={2} />
        <Label name="score" style="number" size={32} color={color.quality[4].deep} align="left" x={72} y={2} />
        <SecondaryButton name="rankBtn" text="榜单" scale="small" width={150} height={72} x={262} y={2} />
      </ListRow>
    </Foot>
  </Full>
));
