import { Button, PageView, part, prefab } from '../engine';
import {
  Arrows,
  Countdown,
  color,
  everywhere,
  Foot,
  Full,
  GainButton,
  Header,
  Icon,
  Label,
  ListRow,
  PAPER,
  Picture,
  Piece,
  type Place,
  Plate,
  PrimaryButton,
  Progress,
  RoundButton,
  Row,
  SecondaryButton,
  Stage,
  Sticker,
  Tag,
  VehicleStars,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { Prizes } from '../ui/widgets/pieces';
import { ShowPages } from './ShowPages';
import { VehicleShowLay } from './VehicleShowLay';

/** What a visit takes: marks that light up one by one, and a plus where more can be had. */
const Supply = ({ name, icon, count, step, plus, ...place }: SupplyProps) => (
  <node name={name} width={PAPER} height={64} {...place}>
    <Piece look="well" width={PAPER} height={64} />
    <node name="marks">
      {Array.from({ length: count }, (_, i) => (
        <Stage x={step / 2 - 330 + i * step}>
          <Icon icon={icon} size={42} opacity={70} grey />
          <Icon name="litSpr" icon={icon} size={42} active={false} />
        </Stage>
      ))}
    </node>
    <RoundButton name={plus} glyph="plus" tone="green" diameter={54} x={316} />
  </node>
);
interface SupplyProps extends Place {
  icon: string;
  count: number;
  step: number;
  plus: string;
}

const PAGE = { width: 750, height: 1334 };

/** A hall with one vehicle on its stand. It begins as the first one, which is the first to be seen. */
const Station = () => (
  <node name="stationPage" {...PAGE}>
    <Picture name="stationSpr" path="myGui/singleCar/station_1" y={24} />
    <Picture name="carSpr" size={620} y={176} />
    <VehicleStars name="stars" side={44} y={-106} />
    <Plate lab="nameLab" size={36} width={340} height={60} y={-160} />
  </node>
);

/** The last hall: presents for those whom no vehicle has noticed. */
const Presents = () => (
  <node name="giftPage" {...PAGE}>
    <Picture path="myGui/singleCar/station_3" y={24} />
    <Picture path="ui/glow" color={color.brass.light} size={640} y={150} opacity={200} />
    <Picture path="stage/emblemGift" size={358} y={130} />
    <Sticker icon="wrapped-gift" size={150} x={-176} y={36} />
    <Sticker icon="sparkles" size={110} x={170} y={270} />
    <Plate text="参观礼物" size={36} width={340} height={60} y={-160} />
  </node>
);

/** The halls side by side, and below them what a visit takes and brings. */
export default prefab('prefabs/ZJ_chezhanLay', () => (
  <Full name="VehicleShowLay" parts={[part(FullPage), part(VehicleShowLay)]}>
    <node name="pages" {...PAGE} parts={[part(PageView), part(ShowPages), everywhere]}>
      <node name="view" {...PAGE} parts={[everywhere]}>
        <node name="content" {...PAGE} anchorX={0} x={-PAGE.width / 2} />
      </node>
      <node name="models" active={false}>
        <Station />
        <Presents />
      </node>
    </node>
    <Arrows x={328} y={100} diameter={76} />
    <Foot top={-206} justify="between">
      <Stage width={PAPER} height={104}>
        <ListRow name="stationLay" width={PAPER} height={96}>
          <Picture name="smallSpr" size={112} x={-286} y={4} />
          <Icon icon="heart" size={46} x={-200} y={2} />
          <Progress name="friendlyPrb" fill="gold" lab="friendlyLab" width={500} height={38} x={83} y={2} />
          <node name="wonLay" active={false}>
            <Progress name="wonPrb" fill="gold" lab="wonLab" width={320} height={38} x={-7} y={2} />
            <GainButton name="collectBut" text="提车" scale="small" width={150} x={250} y={2} />
          </node>
        </ListRow>
        <ListRow name="giftLay" width={PAPER} height={104} active={false}>
          <Prizes count={4} side={88} gap={40} />
        </ListRow>
      </Stage>
      <Stage width={PAPER} height={64}>
        <Supply name="power" icon="fuel-pump" count={9} step={48} plus="addPowerBut" />
        <Countdown name="powerTime" x={198} />
      </Stage>
      <Supply name="luck" icon="luck" count={10} step={60} plus="addLuckBut" />
      {/* It keeps its place while it is gone, or what a visit takes would jump at each of them. */}
      <Stage width={PAPER} height={96}>
        <Row name="drawLay" gap={22} height={96}>
          <SecondaryButton name="allBut" text="一键参观" scale="large" width={260}>
            <Tag name="vipSpr" text="VIP4" width={84} x={78} y={44} active={false} />
          </SecondaryButton>
          <PrimaryButton name="drawBut" text="参观" scale="large" width={400} />
        </Row>
      </Stage>
      <node name="capBut" width={260} height={48} parts={[part(Button)]}>
        <Label text="提高体力上限>>" size={24} color={color.link.onLight} />
      </node>
    </Foot>
    <Header text="车展" help="helpBut" />
  </Full>
));
