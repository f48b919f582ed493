/*
 * Lays out the sign-in popup: a banner with the count of signed days and a bar with three boxes,
 * and below it a scrolling list of days. SignInLay fills both by name, copies the Day cell for its
 * rows and sets each box at its place along the bar. The length of the bar comes from there too,
 * so that the drawn bar and the computed places agree.
 */
import { Button, part, prefab } from '../engine';
import {
  color,
  GainButton,
  Hero,
  Label,
  List,
  ListRow,
  Picture,
  Piece,
  Plate,
  Popup,
  Progress,
  RedPoint,
  Row,
  Stage,
  Stamp,
  Well,
} from '../ui/kit';
import { Prizes } from '../ui/widgets/pieces';
import { BAR, SignInLay } from './SignInLay';

/** One of the three that stand on the bar; its foot is at its day. */
const Box = ({ number }: { number: number }) => (
  <node name={`box${number}`} width={100} height={130} y={-34} parts={[part(Button)]}>
    <node name="shakeLay" y={26} />
    <Picture name="bgSpr" size={78} y={26} />
    <Piece name="gouSpr" look="tick" width={36} height={36} x={26} y={6} active={false} />
    <RedPoint x={34} y={56} />
    <Label name="tianshuLab" style="number" size={22} color={color.text.onDark} y={-52} />
  </node>
);

/**
 * The bar and the boxes share one parent node, because showBox counts a box's x from the middle of
 * the bar. The boxes get no x here; until then all three stand at the centre.
 */
const Banner = () => (
  <Hero>
    <Picture path="myGui/buildManager/signIn" width={176} height={200} x={-235} y={-7} />
    <Row anchorX={0} x={-132} y={69} height={60} gap={14}>
      <Label text="已签到" color={color.text.onDarkSoft} />
      <Label name="tianLab" style="title" size={52} color={color.text.onDarkGold} outline={color.text.outlineMoor} />
      <Label text="天" color={color.text.onDarkSoft} />
    </Row>
    <node x={68}>
      <Progress name="tianPrB" lab="" fill="gold" width={BAR} y={-57} />
      <Box number={1} />
      <Box number={2} />
      <Box number={3} />
    </node>
  </Hero>
);

/**
 * List, Stage and row share this width. The Stage is 250 high around a row of 235, which leaves 15
 * between two days. In a row, the button and the stamp lie on the same spot, and showDay turns on
 * just one of them.
 */
const WIDTH = 604;

/** What a day brings, and how far it is. */
const Day = () => (
  <Stage width={WIDTH} height={250}>
    <ListRow name="ground" width={WIDTH} height={235}>
      <Plate name="plate" quality={0} lab="tian" width={128} height={46} size={26} x={-219} y={75} />
      <Label name="todayLab" text="今天" size={24} color={color.quality[4].deep} x={-113} y={77} active={false} />
      <Prizes count={2} side={130} gap={18} x={-144} y={-31} />
      <GainButton name="anniuBut" lab="anniuLab" scale="large" width={228} x={167} y={-30} redPoint />
      <Stamp name="Spr" text="已签到" x={167} y={-30} active={false} />
    </ListRow>
  </Stage>
);

/** A gift for every day that one comes by, and a box for every fifth. */
export default prefab('prefabs/RW_qiandaoLay', () => (
  <Popup component={SignInLay} title="titleLab" text="每日签到" height={1128} gap={17} close="guanbiBut">
    <Banner />
    <Well height={776}>
      <List name="days" width={WIDTH} height={752} ground={color.panel.well}>
        <Day />
      </List>
    </Well>
  </Popup>
));
