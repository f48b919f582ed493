import { Button, Mask, part, prefab, Widget } from '../engine';
import { KeyHolder } from '../ui/common/keys';
import { FullPage } from '../ui/FullPage';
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
  Rich,
  Row,
  SecondaryButton,
  Stage,
  Stamp,
  Sticker,
} from '../ui/kit';
import { NoticeTicker } from '../ui/widgets/NoticeTicker';
import { unionSingleTalkLay } from '../ui/widgets/talkTickers';
import { UnionPartyLay } from './UnionPartyLay';

/** Around a table, those behind it first. */
const SEATS = [
  [-168, 118],
  [0, 138],
  [168, 118],
  [-252, 8],
  [252, 8],
  [-124, -112],
  [124, -112],
] as const;

const Seat = ({ name, x, y }: { name: string; x: number; y: number }) => (
  <node name={name} width={118} height={118} x={x} y={y} active={false} parts={[part(Button)]}>
    <node name="guestLay">
      <Head side={88} y={10} />
      <Plate name="nameSpr" lab="nameLab" quality={1} width={124} height={34} size={20} y={-44} />
    </node>
    <node name="freeSpr" active={false}>
      <Picture path="stage/chair" width={106} height={128} y={-2} />
      <Piece look="round-green" width={56} height={59} y={12}>
        <Piece look="i-plus" width={36} height={36} y={2} />
      </Piece>
    </node>
  </node>
);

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
      {SEATS.slice(0, 3).map(([x, y], i) => (
        <Seat name={`seat${i + 1}`} x={x} y={y} />
      ))}
      <Picture path="stage/laidTable" y={-20} />
      {SEATS.slice(3).map(([x, y], i) => (
        <Seat name={`seat${i + 4}`} x={x} y={y} />
      ))}
    </node>
  </Stage>
);

/** The union at dinner. */
export default prefab('prefabs/JIAZ_jiayanLay', () => (
  <Full name="UnionPartyLay" parts={[part(UnionPartyLay), part(FullPage)]}>
    <Picture path="stage/banquetHall" />
    <Column width={640} height={900} parts={[part(Widget, { centerX: 0, top: 176, bottom: 262 })]}>
      <List name="list" width={640} height={900} ground="#C98743" grows>
        <Table />
      </List>
    </Column>
    <Header text="家 宴" help="guizeBut" />
    <Piece
      name="noticeLay"
      look="input"
      width={PAPER}
      height={50}
      parts={[part(Button), part(Widget, { centerX: 0, top: 124 }), part(NoticeTicker, { keepsTags: true })]}
    >
      <Icon icon="notice" size={34} x={-322} />
      <node name="contentMas" width={620} height={40} x={22} parts={[part(Mask)]}>
        <Rich name="noticeLab" size={23} anchorX={0} active={false} />
      </node>
    </Piece>
    <node width={750} height={262} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
      <Piece look="panel" width={782} height={350} y={-52} />
      <Piece
        name="unionTalkLay"
        look="tip"
        width={PAPER}
        height={56}
        y={126}
        parts={[part(Button), part(KeyHolder), part(unionSingleTalkLay)]}
      >
        <Icon icon="chat" size={38} x={-314} />
        <Label name="lab" size={23} color={color.text.onDark} align="left" x={-280} width={610} />
      </Piece>
      <Picture path="town/crest" width={92} height={104} x={-304} y={38} />
      <Plate name="dengjiSpr" lab="levelLab" width={78} height={34} x={-304} y={-8} />
      <Column anchorX={0} x={-242} y={40} height={84} gap={4} align="start">
        <Label name="nameLab" size={30} />
        <Row height={36} gap={6}>
          <Icon icon="staff" size={32} />
          <Label name="memberLab" style="number" size={25} color={color.text.onLightSoft} />
          <Icon name="joinedSpr" icon="pot-of-food" size={34} />
          <Label name="joinedLab" style="number" size={25} color={color.good.onLight} />
        </Row>
      </Column>
      <Column anchorX={1} x={350} y={40} height={84} gap={2} align="end">
        <Label name="timeTitleLab" size={23} color={color.text.onLightSoft} />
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
