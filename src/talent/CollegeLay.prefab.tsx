import { Button, Layout, part, prefab, Widget } from '../engine';
import {
  CloseButton,
  color,
  Full,
  Label,
  List,
  ListRow,
  PAPER,
  Picture,
  Piece,
  PrimaryButton,
  RoundButton,
  Row,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { CollegeLay } from './CollegeLay';

/** How many of one kind of ticket the player holds. */
const Ticket = () => (
  <Piece look="row" width={222} height={76} parts={[part(Button)]}>
    <Picture name="spr" size={56} x={-68} y={2} />
    <Label name="lab" style="number" size={34} x={26} y={2} width={110} />
  </Piece>
);

/** A lesson: for whom it is, how hard, and how full. */
const Lesson = () => (
  <node name="modelNode" width={690} height={164}>
    <ListRow width={690} height={152}>
      <Piece look="hero" width={128} height={128} x={-268} y={2}>
        <Picture name="iconSpr" size={92} />
      </Piece>
      <Picture name="levelSpr" width={84} height={42} x={-296} y={58} />
      <Label name="nameLab" size={32} align="left" x={-186} y={34} width={290} />
      <Row anchorX={0} x={-186} y={-26} height={44} gap={8}>
        <Picture name="jobSpr" size={42} />
        <Label name="jobLab" size={25} soft />
        <Label name="countLab" style="number" size={27} color={color.good.onLight} />
      </Row>
      <PrimaryButton name="jinruBut" height={80} width={188} x={232} y={2} redPoint />
    </ListRow>
  </node>
);

/** All lessons of the term, under the board that counts down to its end. */
export default prefab('prefabs/DX_kechengLay', () => (
  <Full name="CollegeLay" parts={[part(FullPage), part(CollegeLay)]}>
    <Picture path="stage/lecture" />
    <node width={444} height={206} parts={[part(Widget, { centerX: 0, top: 26 })]}>
      <Picture path="stage/board" />
      <Label text="黄铜大学" size={50} color="#FFFDF4" y={42} width={390} />
      <Label name="stateLab" size={24} color="#CFE9DF" y={-12} width={390} />
      <Label name="timeLab" style="number" size={36} color="#84E132" y={-52} width={390} />
    </node>
    <node width={76} height={76} parts={[part(Widget, { left: 16, top: 12 })]}>
      <RoundButton name="guizeBut" glyph="help" diameter={70} />
    </node>
    <node width={76} height={76} parts={[part(Widget, { right: 12, top: 8 })]}>
      <CloseButton />
    </node>
    <Piece
      look="panel"
      width={782}
      height={1120}
      parts={[part(Widget, { left: -16, right: -16, top: 244, bottom: -40 })]}
    />
    <node
      width={PAPER}
      height={1060}
      parts={[part(Widget, { centerX: 0, top: 278, bottom: 0 }), part(Layout, { type: 'vertical', gapY: 14 })]}
    >
      <Row name="tickets" width={PAPER} height={78} gap={12}>
        <Ticket />
        <Ticket />
        <Ticket />
      </Row>
      <List name="lessons" width={692} height={960} grows>
        <Lesson />
      </List>
    </node>
  </Full>
));
