import { Button, part, prefab, Widget } from '../../engine';
import { KeyHolder } from '../../ui/common/keys';
import {
  Column,
  color,
  Full,
  Header,
  Icon,
  Label,
  List,
  ListRow,
  PAPER,
  Picture,
  Piece,
  type Place,
  PrimaryButton,
  RedPoint,
  RoundButton,
  Row,
  Stage,
  Tag,
} from '../../ui/kit';
import { FullPage } from '../../ui/layout/FullPage';
import { Prizes, Segments } from '../../ui/widgets/pieces';
import { ActivityPreferentialLay } from './ActivityPreferentialLay';
import { ActivityWelfareLay } from './ActivityWelfareLay';

const Tab = ({ number }: { number: number }) => (
  <node name={`but${number}`} width={112} height={124} parts={[part(Button)]}>
    <Picture name="spr" path={`myGui/common/flhd_btn_${['ydfl', 'qmth'][number - 1] ?? 'jqqd'}`} />
    <Piece name="selectSpr" look="select" width={121} height={133} active={false} />
    <RedPoint x={48} y={54} />
  </node>
);

/** Diamonds at once or every day, as large as they deserve. */
const Gain = ({ name, text, picture, ...place }: Place & { text: string; picture: string }) => (
  <ListRow name={name} look="row-1" width={306} height={158} {...place}>
    <Label text={text} size={27} y={48} />
    <Icon icon="diamond" size={76} x={-66} y={-20} />
    <Picture name={picture} width={130} height={76} x={50} y={-20} />
  </ListRow>
);

const MonthCard = () => (
  <node name="monthLay" width={750} height={1030}>
    <Picture path="stage/monthCard" width={588} height={418} y={270} />
    <Piece look="panel" width={PAPER} height={404} y={-236}>
      <Gain name="buyFrame" text="立即获得" picture="buySpr" x={-160} y={88} />
      <ListRow name="dayFrame" look="row-own" width={306} height={158} x={-160} y={88} active={false}>
        <Label text="剩余天数" size={27} y={48} />
        <Label name="dayLab" style="number" size={52} color={color.good.onLight} y={-20} />
      </ListRow>
      <Gain text="每天领取" picture="everydaySpr" x={160} y={88} />
      <Label text="每天还能领取一小时收入" size={25} y={-22} />
      <PrimaryButton name="monthCardBut" scale="large" width={420} height={104} y={-112} redPoint />
    </Piece>
  </node>
);

/** A pack at a better price: what it was, what it is, and what is in it. */
const Discount = () => (
  <Stage width={685} height={285}>
    <ListRow name="bg" width={685} height={273}>
      <Label name="nameLab" style="heading" size={30} align="left" x={-316} y={98} />
      <Tag name="zhekouSpr" text="5折" width={92} x={290} y={100} />
      <Prizes name="items" count={5} side={86} gap={8} x={-85} y={20} />
      <node name="bottom" y={-84}>
        <Row anchorX={0} x={-316} height={44} gap={6}>
          <Label text="原价：" size={23} color={color.text.onLightHint} />
          <node width={62} height={44}>
            <Label name="yuanjiaLab" style="number" size={25} color={color.text.onLightHint} width={62} />
            <Piece look="white" color={color.bad.onLight} width={62} height={3} rotation={6} />
          </node>
        </Row>
        <Row anchorX={0} x={-156} height={44} gap={6}>
          <Label text="现价：" size={25} />
          <Icon icon="diamond" size={38} />
          <Label name="xianjiaLab" style="number" size={36} color={color.quality[4].deep} />
        </Row>
        <Label name="limitLab" size={21} color={color.good.onLight} x={222} y={54} />
        <PrimaryButton name="buyBut" text="购 买" width={200} height={78} x={222} y={2} />
      </node>
      <Label name="noticeLab" style="heading" size={30} color={color.quality[3].deep} y={-84} active={false} />
    </ListRow>
  </Stage>
);

const Discounts = () => (
  <node
    name="preferentialLay"
    width={750}
    height={1060}
    active={false}
    parts={[part(KeyHolder), part(ActivityPreferentialLay), part(Widget, { left: 0, right: 0, top: 0, bottom: 0 })]}
  >
    <Piece
      look="panel"
      width={782}
      height={1060}
      parts={[part(Widget, { left: -16, right: -16, top: -14, bottom: -40 })]}
    />
    <Column width={750} height={1032} gap={6} parts={[part(Widget, { centerX: 0, top: 8, bottom: 0 })]}>
      <Stage width={750} height={78}>
        <Segments texts={['全民特惠', 'VIP特惠']} width={420} x={-128} />
        <Piece look="pill" width={204} height={52} x={202}>
          <Icon icon="diamond" size={46} x={-78} />
          <Label name="diamondLab" style="number" size={26} color={color.text.onDark} x={20} />
        </Piece>
        <RoundButton name="ruleBut" glyph="help" diameter={56} x={336} />
      </Stage>
      <Row width={700} height={40} gap={8}>
        <Icon icon="stopwatch" size={32} />
        <Label name="timeBtLab" size={24} soft />
        <Label name="timeLab" style="number" size={25} color={color.quality[4].deep} />
      </Row>
      <List name="packs" width={690} height={902} grows>
        <Discount />
      </List>
    </Column>
  </node>
);

/** The moon over the month card; behind the other tabs what is cheaper today. */
export default prefab('prefabs/HD_welfareLay', () => (
  <Full name="ActivityWelfareLay" parts={[part(ActivityWelfareLay), part(FullPage)]}>
    <Picture path="stage/moonrise" y={-40} scaleX={1.05} scaleY={1.05} />
    <Header text="福利大厅" />
    <node width={750} height={130} parts={[part(Widget, { top: 128 })]}>
      <Row name="butLay" width={734} height={130} gap={9}>
        {[1, 2, 3, 4, 5, 6].map(number => (
          <Tab number={number} />
        ))}
      </Row>
    </node>
    <node width={750} height={1060} parts={[part(Widget, { top: 274, bottom: 0 })]}>
      <MonthCard />
      <Discounts />
    </node>
  </Full>
));
