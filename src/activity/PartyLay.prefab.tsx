import { Button, part, prefab, Sprite, Widget } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import {
  Column,
  Countdown,
  Counter,
  color,
  Full,
  GainButton,
  Head,
  Header,
  Icon,
  IconButton,
  Label,
  List,
  ListRow,
  Panel,
  Picture,
  Piece,
  type Place,
  PrimaryButton,
  Ribbon,
  Row,
  SecondaryButton,
  Shade,
  Stage,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { PartyLay } from './PartyLay';

/** Somebody's table: his picture on the chair behind it, his name on the cloth. */
const Table = () => (
  <node name="open">
    <Picture path="stage/chair" width={136} height={164} y={80} />
    <Head side={86} y={107} />
    <Picture path="stage/laidTable" width={331} height={259} x={4} y={-16} />
    <Label name="playerName" size={27} y={-38} width={240} />
    <Label name="title" size={21} soft y={-68} width={240} />
    <Counter lab="count" icon="staff" inside width={104} height={40} x={122} y={122} />
    <Countdown name="time" width={168} x={-80} y={-124} />
    <GainButton name="enterBtn" text="进入" scale="small" width={140} height={72} x={90} y={-124} />
  </node>
);

/** A table that nobody has booked. */
const FreeTable = () => (
  <node name="noOpen">
    <Picture path="stage/chair" width={136} height={164} y={80} />
    <Picture path="stage/bareTable" width={331} height={259} x={4} y={-16} />
    <Label text="虚位以待" size={25} color={color.text.onLightHint} y={-52} />
  </node>
);

/** One way to invite, with what it means. */
const Invitation = ({
  icon,
  text,
  hint,
  children,
}: Place & { icon: string; text: string; hint: string; children: Children }) => (
  <ListRow width={556} height={132}>
    <Icon icon={icon} size={84} x={-216} y={2} />
    <Label text={text} size={30} align="left" x={-156} y={20} />
    <Label text={hint} style="caption" soft align="left" x={-156} y={-20} width={230} />
    {children}
  </ListRow>
);

/** Who may come; a tap beside it changes one's mind, one on what the choices mean doesn't. */
const Choice = () => (
  <Full name="openLay" active={false} zOrder={100} parts={[part(Button, { pressScale: 1 })]}>
    <Shade />
    <Panel width={620} height={410} y={30}>
      <Column width={556} height={290} gap={14} y={-24} parts={[part(Button, { pressScale: 1 })]}>
        <Invitation icon="notice" text="公开宴会" hint="可以邀请全服玩家">
          <PrimaryButton name="publicBtn" text="举办" width={150} x={184} y={2} />
        </Invitation>
        <Invitation icon="friends" text="私人宴会" hint="好友受邀或凭ID入席">
          <SecondaryButton name="privateBtn" text="举办" width={150} x={184} y={2} />
        </Invitation>
      </Column>
      <Ribbon text="举办宴会" y={189} />
      <Piece look="round-red" width={76} height={80} x={286} y={185} zOrder={4}>
        <Piece look="i-close" width={47} height={47} y={2} />
      </Piece>
    </Panel>
  </Full>
);

/** It grows with the window, so that one's own table stands before its wall on long phones too. */
const HALL = part(Sprite, { path: 'stage/banquetHall', sizeMode: 'custom' });

/** One's own table under the windows, those of the others on both sides of the carpet. */
export default prefab('prefabs/YH_partyLay', () => (
  <Full name="PartyLay" parts={[part(FullPage), part(PartyLay), part(Button, { pressScale: 1 })]}>
    <node width={750} height={1607} parts={[part(Widget, { centerX: 0, top: -183, bottom: -90 }), HALL]} />
    <Column width={750} height={1230} justify="start" parts={[part(Widget, { centerX: 0, top: 104, bottom: 0 })]}>
      <Stage width={750} height={560}>
        <IconButton name="recordBtn" icon="story" text="记录" x={-312} y={206} />
        <IconButton name="searchBtn" icon="search" text="查找" x={312} y={206} />
        <node name="myItem" width={460} height={560} y={-6}>
          <Picture path="stage/chair" width={194} height={234} y={146} />
          <Head side={124} y={182} />
          <Picture path="stage/hostTable" width={460} height={360} x={8} y={4} />
          <Label name="playerName" size={32} y={-24} width={340} />
          <Label name="title" size={24} soft y={-64} />
          <Row name="ren" height={46} gap={8} y={-144}>
            <Countdown name="time" width={172} />
            <Counter lab="count" icon="staff" inside width={112} height={44} />
            <Piece look="pill" width={200} height={44}>
              <Label name="id" size={21} color={color.text.onDark} width={180} />
            </Piece>
          </Row>
          <PrimaryButton name="myBtn" text="进入宴会" width={250} height={84} y={-216} />
          <PrimaryButton name="openBtn" text="举办宴会" width={250} height={84} y={-216} />
        </node>
      </Stage>
      <List name="list" width={740} height={660} ground="" grows>
        <Stage name="partyItemPre" width={370} height={320}>
          <Table />
          <FreeTable />
        </Stage>
      </List>
    </Column>
    <Header text="宴会厅" help="wenhaoBut" close="guanbiBut" />
    <Choice />
  </Full>
));
