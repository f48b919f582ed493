import { battleLogType } from '../../core/enums/rivals';
import { Button, Layout, part, prefab, Widget } from '../../engine';
import { anchorOf } from '../../ui/anchors';
import {
  color,
  Full,
  Icon,
  IconButton,
  Label,
  List,
  Picture,
  Piece,
  PrimaryButton,
  RoundButton,
  Scrim,
  SecondaryButton,
  Station,
  size,
} from '../../ui/kit';
import { Ticker } from '../core/Ticker';
import { RichLay } from './RichLay';
import { PAGE, StationPage } from './StationPage';

/** As the streets are drawn; the screen is a little wider. */
const [WIDTH, HEIGHT] = [720, 1262];
const STEP = HEIGHT / 5;

/** The blocks of a page, in the order of its stations: two at the sides, then one between them. */
const BLOCKS = Array.from({ length: 15 }, (_, i) => {
  const row = Math.floor(i / 3);
  const column = [0, 2, 1][i % 3]!;
  return { x: (column - 1) * STEP, y: HEIGHT / 2 - 25 - (row + (column === 1 ? 0.5 : 0)) * STEP };
});
const SQUARE = BLOCKS[8]!;

const Square = () => (
  <node name="selfStation" width={350} height={230} {...SQUARE} parts={[part(Button)]}>
    <Picture path="town/square" width={352} height={231} {...anchorOf('square')} />
    <Piece look="pill" width={180} height={66} y={-86}>
      <Label name="nameLab" style="number" size={22} color={color.text.onDark} y={14} width={158} />
      <Label name="countLab" style="number" size={22} color={color.text.onDarkGold} y={-14} />
    </Piece>
  </node>
);

const Page = () => (
  <node {...PAGE} anchorY={1} parts={[part(StationPage)]}>
    <node y={-PAGE.height / 2} scaleX={PAGE.width / WIDTH} scaleY={PAGE.width / WIDTH}>
      <Picture name="bgSpr" width={WIDTH} height={HEIGHT + 1} />
      {BLOCKS.map((block, i) => (
        <Picture
          name={`park${i + 1}`}
          path={`town/park${1 + (i % 4)}`}
          width={350}
          height={233}
          {...block}
          {...anchorOf('park')}
        />
      ))}
      <Square />
      {BLOCKS.map((block, i) => (
        <Station name={`station${i + 1}`} {...block} />
      ))}
    </node>
  </node>
);

/** Above the map: the news, the rules, and where one looks up who sits where. */
const Signs = () => (
  <node width={750} height={220} parts={[part(Widget, { centerX: 0, top: size.topBar })]}>
    <Scrim height={200} y={160} />
    <Ticker y={86} state={battleLogType.RICH} />
    <RoundButton name="ruleBut" glyph="help" diameter={66} x={-318} y={24} />
    <Piece look="pill" width={214} height={122} x={259} y={6} />
    <IconButton name="rankBut" icon="ranks" text="richLay_paihangbangLab" x={206} y={6} />
    <IconButton name="reportBut" icon="story" text="战报" x={312} y={6} />
  </node>
);

const DOCK = 128;

/** Below it: what the seats have earned, where to spend it, and the seats themselves. */
const Dock = () => (
  <node width={750} height={DOCK} parts={[part(Widget, { centerX: 0, bottom: size.tabBar })]}>
    <Piece look="panel" width={782} height={DOCK + 110} y={-55} />
    <Icon icon="yen-banknote" size={70} x={-315} y={-8} />
    <Label name="financeLab" style="number" size={38} align="left" x={-268} y={-8} width={150} />
    <SecondaryButton name="exchangeBut" text="richLay_duihuanLab" width={136} height={76} x={-36} y={-10} />
    <PrimaryButton name="paizhuBut" text="richLay_paizhuLab" scale="large" width={290} x={200} y={-10} />
  </node>
);

/** A map of houses that goes on downwards, between the news and the balance. */
export default prefab('prefabs/richLay', () => (
  <Full name="RichLay" parts={[part(RichLay)]}>
    <Full parts={[part(Layout, { type: 'vertical' })]}>
      <List name="stations" width={PAGE.width} height={PAGE.height} ground="" grows>
        <Page />
      </List>
    </Full>
    <Signs />
    <Dock />
  </Full>
));
