import { Button, part, prefab, Widget } from '../engine';
import {
  CloseButton,
  color,
  Full,
  Head,
  Label,
  Medal,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  SecondaryButton,
  Stage,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { CollegeStationLay } from './CollegeStationLay';

const [COLUMNS, WIDTH, STEP] = [5, 146, 138];

/** Somebody at his desk, or a place that can still be taken. */
const Seat = ({ number }: { number: number }) => {
  const [row, column] = [Math.floor((number - 1) / COLUMNS), (number - 1) % COLUMNS];
  return (
    <node
      name={`seat${number}`}
      width={WIDTH}
      height={STEP}
      x={(column - 2) * WIDTH}
      y={(2.5 - row) * STEP}
      parts={[part(Button)]}
    >
      <node name="renLay">
        <Head side={78} y={26} />
        {number < 4 && <Medal place={number as 1 | 2 | 3} x={-46} y={34} scaleX={0.62} scaleY={0.62} />}
        <Label name="nameLab" style="badge" size={22} y={-29} width={136} outline="#5F3A2A" />
        <Label name="titleLab" size={20} color="#FFE9BF" y={-54} width={136} />
      </node>
      <Piece name="kongSpr" look="inside" color="#3F9A8C" width={70} height={70} y={26} active={false}>
        <Piece name="joinSpr" look="i-plus" color="#E4F8F0" width={42} height={42} />
      </Piece>
    </node>
  );
};

const SEATS = Array.from({ length: 30 }, (_, i) => i + 1);

/** A class of thirty: who sits where, and who led the last term. */
export default prefab('prefabs/DX_zuoweiLay', () => (
  <Full name="CollegeStationLay" parts={[part(FullPage), part(CollegeStationLay)]}>
    <Picture path="stage/lecture" />
    <Stage name="seatLay" width={730} height={828} y={-110}>
      {SEATS.map(number => (
        <Seat number={number} />
      ))}
    </Stage>
    <node width={750} height={320} y={476}>
      <Stage name="topLay" x={-258} y={-2}>
        <Picture path="stage/honour" />
        <Plate text="上届榜首" quality={4} width={150} height={44} size={27} y={108} />
        <Head side={112} y={22} />
        <Label name="nameLab" style="badge" size={26} y={-54} width={160} outline={color.quality[5].deep} />
        <Label name="titleLab" size={21} color={color.panel.paper} y={-84} width={160} />
      </Stage>
      <Stage x={78} y={14}>
        <Picture path="stage/board" />
        <Label name="classLab" size={48} color="#FFFDF4" y={34} width={390} />
        <Label name="stateLab" size={24} color="#CFE9DF" y={-16} width={390} />
        <Label name="timeLab" style="number" size={34} color="#84E132" y={-54} width={390} />
      </Stage>
    </node>
    <node width={750} height={110} parts={[part(Widget, { centerX: 0, bottom: 12 })]}>
      <PrimaryButton name="jiangliBut" text="报名奖励" scale="large" width={340} active={false} />
      <SecondaryButton name="yulanBut" text="奖励预览" scale="large" width={340} />
    </node>
    <node width={76} height={76} parts={[part(Widget, { right: 12, top: 8 })]}>
      <CloseButton />
    </node>
  </Full>
));
