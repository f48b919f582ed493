/*
 * Lays out a popup with two privilege cards, one above the other, built from the same Pass. Each
 * has its picture, two rewards, a grid of benefits, a button and a rich text beside it. The names
 * inside a Pass are the same on both cards, so a lookup has to start from kabgSpr1 or kabgSpr2 to
 * reach the right one.
 */
import { prefab } from '../../engine';
import {
  color,
  GoodsCell,
  Grid,
  Hero,
  Label,
  ListRow,
  Picture,
  Piece,
  type Place,
  Popup,
  PrimaryButton,
  type Quality,
  Rich,
  Row,
  Taken,
} from '../../ui/kit';
import { WeekCardLay } from './WeekCardLay';

/**
 * Numbers the benefits of a card; each gives a node such as benefit3 with its label Lab3.
 */
const BENEFITS = [1, 2, 3, 4, 5, 6, 7, 8];

/** What one gets: at once, and every day. */
const Reward = ({ number, text }: { number: 1 | 2; text: string }) => (
  <node width={124} height={160}>
    <GoodsCell name={`rewardSpr${number}`} quality={5} side={118} path="icon/diamond" y={18}>
      <Taken name={`lingquSpr${number}`} side={118} />
    </GoodsCell>
    <Label text={text} style="badge" size={23} y={-62} />
  </node>
);

/** The long ones stand at the right. */
const Benefit = ({ number }: { number: number }) => {
  // Odd numbers are 250 wide and even ones 344. A pair with the gap of 4 takes 598 of the grid's
  // 602, so two fit on a line. Places count from the middle: at 250 the tick is centred at -111,
  // and the label runs from -91 to 123, just short of the right edge at 125.
  const width = number % 2 ? 250 : 344;
  return (
    <node name={`benefit${number}`} width={width} height={34}>
      <Piece look="tick" width={26} height={26} x={14 - width / 2} />
      <Label name={`Lab${number}`} size={21} align="left" x={34 - width / 2} width={width - 36} />
    </node>
  );
};

/** A card on its colour, what it is good for, and its price or today's reward. */
const Pass = ({ name, path, quality, ...place }: Place & { path: string; quality: Quality }) => (
  <ListRow name={name} height={520} {...place}>
    <Hero quality={quality} width={618} height={250} light={-150} y={122}>
      <Picture path={path} x={-142} y={6} />
      <Row height={160} gap={14} x={162} y={4}>
        <Reward number={1} text="立即获得" />
        <Reward number={2} text="每天领取" />
      </Row>
    </Hero>
    <Grid name="miaoshuLay" width={602} y={-66} height={112} gap={4}>
      {BENEFITS.map(number => (
        <Benefit number={number} />
      ))}
    </Grid>
    <PrimaryButton name="lingquBut" lab="rit" scale="large" width={310} height={92} y={-190} redPoint />
    <Rich name="shengyuRiT" size={25} color={color.quality[4].deep} x={234} y={-190} />
  </ListRow>
);

/** A popup with two cards, as one would hold them. */
export default prefab('prefabs/HD_tequankaLay', () => (
  <Popup component={WeekCardLay} title="titleLab" text="特权卡" height={1180} close="guanbiBut">
    <Pass name="kabgSpr1" path="stage/weekCard" quality={2} />
    <Pass name="kabgSpr2" path="stage/lifelongCard" quality={4} />
  </Popup>
));
