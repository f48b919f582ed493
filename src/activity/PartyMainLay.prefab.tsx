import { Button, part, prefab, Widget } from '../engine';
import {
  Amount,
  Badge,
  Countdown,
  Counter,
  color,
  Full,
  GainButton,
  Head,
  Header,
  Label,
  PAPER,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  SecondaryButton,
  Stage,
  Well,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { PartyMainLay } from './PartyMainLay';

/** Three places on each side of the table; the nearer, the larger. */
const PLACES = [
  { x: -174, y: 328, scale: 0.42 },
  { x: 174, y: 328, scale: 0.42 },
  { x: -208, y: 86, scale: 0.5 },
  { x: 208, y: 86, scale: 0.5 },
  { x: -248, y: -194, scale: 0.6 },
  { x: 248, y: -194, scale: 0.6 },
] as const;

const Chair = ({ scale }: { scale: number }) => (
  <Picture path="stage/chair" width={330 * scale} height={398 * scale} y={176 * scale - 34} />
);

/** A guest's talent on his chair, and below it whose it is and what the seat has earned. */
const Guest = ({ seat }: { seat: number }) => {
  const { scale, ...place } = PLACES[seat - 1]!;
  return (
    <Stage name={`person${seat}`} {...place}>
      <Chair scale={scale} />
      <Picture name="icon" anchorY={0} y={12} scaleX={scale} scaleY={scale} />
      <Piece look="row" width={196} height={80} y={-14}>
        <Label name="playerName" size={24} y={17} width={176} />
        <Label name="attr" size={21} soft y={-14} width={176} />
      </Piece>
      <Plate lab="score" quality={4} width={110} height={34} size={20} y={34} />
    </Stage>
  );
};

const FreeSeat = ({ seat }: { seat: number }) => {
  const { scale, ...place } = PLACES[seat - 1]!;
  return (
    <Stage name={`no${seat}`} {...place}>
      <Chair scale={scale} />
    </Stage>
  );
};

/** Who has invited, and what the table has earned; below, for himself only, two ways to invite. */
const Host = () => (
  <node name="bottom" width={750} height={366} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
    <node name="panel">
      <Piece look="panel" width={782} height={600} y={-114} />
      <Head side={104} x={-290} y={104} />
      <Label name="playerName" size={32} align="left" x={-222} y={128} width={380} />
      <Badge width={172} height={36} x={-136} y={82} />
      <Label name="partyId" style="caption" soft align="left" x={-36} y={82} />
      <Countdown name="time" width={172} x={258} y={128} />
      <Counter lab="num" icon="staff" inside width={120} height={44} x={284} y={76} />
      <Well width={PAPER} height={68} y={10}>
        <Amount icon="festival" lab="score" size={34} ink={color.quality[4].deep} />
      </Well>
      <node name="invitations" y={-84}>
        <SecondaryButton name="friendBtn" text="邀请好友" scale="large" width={340} x={-181} />
        <PrimaryButton name="serverBtn" text="全服邀请" scale="large" width={340} x={181} />
        <Label name="friendTime" style="number" size={23} soft x={-181} y={-66} />
        <Label name="serverTime" style="number" size={23} soft x={181} y={-66} />
      </node>
    </node>
  </node>
);

const SEATS = [1, 2, 3, 4, 5, 6];

/** Six seats at a long table, and its host below. */
export default prefab('prefabs/YH_partyMainLay', () => (
  <Full name="PartyMainLay" parts={[part(FullPage), part(PartyMainLay), part(Button, { pressScale: 1 })]}>
    <Picture path="stage/banquetTable" />
    <node name="center">
      {SEATS.map(seat => (
        <Guest seat={seat} />
      ))}
      {SEATS.map(seat => (
        <FreeSeat seat={seat} />
      ))}
      <GainButton name="sitBtn" text="入座" width={170} height={80} active={false} />
    </node>
    <Host />
    <Header text="欢乐宴会" help="wenhaoBut" close="guanbiBut" />
  </Full>
));
