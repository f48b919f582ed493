/*
 * Lays out the dinner: a scrolling list of tables over the hall, and a panel with the union's
 * figures, the time and the buttons at the bottom. Table is the one template for all rows of the
 * list, holding both the host's table and a laid one, and UnionPartyLay's fill turns on whichever
 * the row needs. Node names such as seat1, freeSpr, guestLay and jubanBut are how the screen class
 * finds its parts, so a rename has to be made in both places.
 */
import { Button, part, prefab, Widget } from '../engine';
import {
  Column,
  color,
  Full,
  Head,
  Header,
  Icon,
  Label,
  List,
  PAPER,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  Row,
  SecondaryButton,
  Stage,
  Stamp,
  Sticker,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { News, Talk } from './pieces';
import { UnionPartyLay } from './UnionPartyLay';

/** Around a table, those behind it first. */
const SEATS = [
  [-138, 82],
  [0, 96],
  [138, 82],
  [-252, -20],
  [252, -20],
  [-130, -166],
  [130, -166],
] as const;
/**
 * Splits SEATS where the table picture is drawn. The first three seats come before it and are
 * covered by its edge, the other four come after it and stand in front. The second group adds this
 * number back, so its first seat is 3 + 0 + 1 = 4 and the names run on without a gap. Reordering
 * SEATS therefore also changes which seats the table covers.
 */
const BEHIND = 3;

/** A chair waits for whoever takes the seat; his name stands in front of him. */
const Seat = ({ number }: { number: number }) => {
  // Seats count from 1, the array from 0: seat 4 stands at SEATS[3], which is -252, -20. The chair
  // picture lies outside the named node, so it stays visible while that node is inactive, as it is
  // until fill turns it on. The name plate and the free sign are inside and vanish with it.
  const [x, y] = SEATS[number - 1]!;
  return (
    <node x={x} y={y}>
      <Picture path="stage/chair" width={118} height={142} y={52} />
      <node name={`seat${number}`} width={118} height={140} y={46} active={false} parts={[part(Button)]}>
        <node name="guestLay" y={-46}>
          <Picture name="guestSpr" width={106} height={120} anchorY={0} y={-8} />
          <Head side={84} y={52} />
          <Plate name="nameSpr" lab="nameLab" quality={1} width={126} height={34} size={20} />
        </node>
        <Piece name="freeSpr" look="round-green" width={64} height={67} y={6} active={false}>
          <Piece look="i-plus" width={42} height={42} y={2} />
        </Piece>
      </node>
    </node>
  );
};

/** Seven to a table; above the first one the host's, which shines while there is something to eat. */
const Table = () => (
  <Stage width={640} height={390}>
    <node name="headLay" active={false}>
      <node name="siren">
        <Picture path="ui/rays" size={560} opacity={190} y={10} />
        <Sticker icon="party-popper" size={96} x={-216} y={54} />
        <Sticker icon="party-popper" size={96} x={216} y={54} scaleX={-1} />
      </node>
      <Picture path="stage/hostTable" scaleX={1.16} scaleY={1.16} />
    </node>
    <node name="tableLay">
      {SEATS.slice(0, BEHIND).map((_, i) => (
        <Seat number={i + 1} />
      ))}
      <Picture path="stage/laidTable" y={-20} />
      {SEATS.slice(BEHIND).map((_, i) => (
        <Seat number={BEHIND + i + 1} />
      ))}
    </node>
  </Stage>
);

/** The union at dinner. */
export default prefab('prefabs/JIAZ_jiayanLay', () => (
  <Full name="UnionPartyLay" parts={[part(UnionPartyLay), part(FullPage)]}>
    <Picture path="stage/banquetHall" />
    <Column width={640} height={900} parts={[part(Widget, { centerX: 0, top: 176, bottom: 262 })]}>
      <List name="list" width={640} height={900} ground="" grows>
        <Table />
      </List>
    </Column>
    <Header text="家 宴" help="guizeBut" />
    <News parts={[part(Widget, { centerX: 0, top: 124 })]} />
    <node width={750} height={262} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
      <Piece look="panel" width={782} height={350} y={-52} />
      <Talk height={56} y={126} />
      <Picture path="town/crest" width={92} height={104} x={-304} y={38} />
      <Plate name="dengjiSpr" lab="levelLab" width={78} height={34} x={-304} y={-8} />
      <Column anchorX={0} x={-242} y={40} height={84} gap={4} align="start">
        <Label name="nameLab" size={30} />
        <Row height={36} gap={6}>
          <Icon icon="staff" size={32} />
          <Label name="memberLab" style="number" size={25} soft />
          <Icon name="joinedSpr" icon="pot-of-food" size={34} />
          <Label name="joinedLab" style="number" size={25} color={color.good.onLight} />
        </Row>
      </Column>
      <Column anchorX={1} x={350} y={40} height={84} gap={2} align="end">
        <Label name="timeTitleLab" size={23} soft />
        <Label name="timeLab" style="number" size={36} color={color.good.onLight} />
      </Column>
      <Row width={PAPER} height={90} gap={24} y={-68}>
        <SecondaryButton name="yulanBut" text="奖励预览" width={270} height={84} />
        <PrimaryButton name="jubanBut" text="举 办" scale="large" width={408} height={88} active={false} />
        <Stamp name="canjiaSpr" text="已参加" width={190} active={false} />
      </Row>
    </node>
  </Full>
));
