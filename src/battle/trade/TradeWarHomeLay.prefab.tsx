/*
 * Builds the trade war's home screen: a harbour picture, a header pinned to the top, and a column
 * of four quays below it. Each quay carries the nodes for all its states at once. The cover starts
 * visible, while the mark for a running section, the rank stage and the time stage start inactive
 * until TradeWarHomeLay switches them. That class finds nodes by name, so gate1 to gate4,
 * coverSpr, jinxingSpr, rankLay and timeLay must match the strings it uses. SectionWatch has to
 * sit on the same root node, because TradeWarHomeLay fetches it from there while loading.
 */
import { Button, part, prefab, Widget } from '../../engine';
import {
  CloseButton,
  Column,
  Countdown,
  Counter,
  color,
  everywhere,
  Full,
  Label,
  PAPER,
  Picture,
  Piece,
  Plate,
  Ribbon,
  RoundButton,
  Row,
  SecondaryButton,
  Stage,
  View,
} from '../../ui/kit';
import { FillRest } from '../../ui/layout/FillRest';
import { FullPage } from '../../ui/layout/FullPage';
import { SectionWatch } from './SectionWatch';
import { TradeWarHomeLay } from './TradeWarHomeLay';

/**
 * Size of one quay. Four of them with three gaps need 4 * 252 + 3 * 18 = 1062 of the column's
 * 1070, so a height of 255 would already overrun it.
 */
const [WIDTH, HEIGHT] = [PAPER, 252];

/** One of the day's four quays: over, open, or still to come. */
const Quay = ({ number }: { number: number }) => (
  <node name={`gate${number}`} width={WIDTH} height={HEIGHT} parts={[part(Button), part(FillRest)]}>
    <View path={`stage/quay${number}`} look="frame" />
    <Piece name="coverSpr" look="dark" width={WIDTH} height={HEIGHT} opacity={128} parts={[everywhere]} />
    <node name="jinxingSpr" active={false} parts={[everywhere]}>
      <Piece look="select" width={WIDTH} height={HEIGHT} parts={[everywhere]} />
      <Plate text="进行中" width={170} height={56} size={34} x={-240} y={84} />
      <Piece look="round-gold" width={84} height={88} x={-270} y={-64}>
        <Piece look="i-next" y={2} width={50} height={50} />
      </Piece>
    </node>
    <Stage name="rankLay" active={false}>
      <Label name="rankLab" style="badge" size={34} align="left" x={-318} y={26} />
      <SecondaryButton name="rankBut" text="richLay_paihangbangLab" scale="small" width={170} x={-234} y={-46} />
    </Stage>
    <Stage name="timeLay" x={-208} active={false}>
      <Countdown name="timeLab" width={184} scaleX={1.25} scaleY={1.25} />
    </Stage>
  </node>
);

/** Four quays, one for each time of the day. */
export default prefab('prefabs/MR_tradeWarHomeLay', () => (
  <Full name="TradeWarHomeLay" parts={[part(FullPage), part(SectionWatch), part(TradeWarHomeLay)]}>
    <Picture path="stage/harbour" />
    <node width={750} height={220} parts={[part(Widget, { centerX: 0, top: 0 })]}>
      <Ribbon text="贸易战争" y={46} />
      <RoundButton name="helpBut" glyph="help" x={-322} y={50} />
      <CloseButton x={322} y={50} />
      <Row anchorX={0} height={56} gap={12} x={-351} y={-56}>
        <Plate name="dengjiSpr" lab="groupLab" quality={2} width={92} height={48} size={30} />
        <Label name="identityLab" style="captionOnMap" size={28} outline={color.text.outlineMoor} />
      </Row>
      <Counter name="coin" icon="ship" width={220} height={54} x={96} y={-56} />
      <SecondaryButton name="duihuanBut" text="兑换" scale="small" width={132} x={285} y={-56} />
    </node>
    <Column width={WIDTH} height={1070} gap={18} parts={[part(Widget, { centerX: 0, top: 232, bottom: 32 })]}>
      {[1, 2, 3, 4].map(number => (
        <Quay number={number} />
      ))}
    </Column>
  </Full>
));
