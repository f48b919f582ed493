import { prefab } from '../engine';
import {
  Countdown,
  color,
  GoodsCell,
  Hero,
  Icon,
  Label,
  Picture,
  Piece,
  type Place,
  Popup,
  PrimaryButton,
  Row,
  Stage,
  Sticker,
} from '../ui/kit';
import { HaiTaoLay } from './HaiTaoLay';

const WIDTH = 556;

/** The list price, struck out. */
const Before = (place: Place) => (
  <node name="beforeLay" {...place}>
    <Label name="beforeLab" style="number" size={30} color={color.text.onLightHint} />
    <Piece look="white" width={124} height={4} color={color.bad.onLight} rotation={-5} />
  </node>
);

/** The butler holds out a pack that will not wait. */
export default prefab('prefabs/HT_haitaoLay', () => (
  <Popup
    component={HaiTaoLay}
    width={620}
    height={690}
    over={
      <>
        <Hero quality={4} width={WIDTH} height={368} y={132}>
          <Picture name="butlerSpr" path="myGui/story/butler" width={344} height={390} y={150} />
          <Piece look="row" width={412} height={146} y={-102} />
          <Sticker icon="gift" size={88} x={-232} y={-108} rotation={-10} />
          <Sticker icon="gift" size={72} x={234} y={-112} rotation={12} />
          <Stage name="goodsLay" width={300} height={100} y={-106} scaleX={1.2} scaleY={1.2}>
            <GoodsCell name="goods1" side={90} quality={4} x={-97.5} />
            <GoodsCell name="goods2" side={90} quality={3} />
            <GoodsCell name="goods3" side={90} quality={5} x={97.5} />
          </Stage>
        </Hero>
        <Row y={-86} height={48} gap={6}>
          <Label text="剩余时间：" size={25} soft />
          <Countdown name="timeLab" width={300} />
        </Row>
        <Before y={-150} />
        <PrimaryButton name="buyBut" lab="priceLab" scale="large" width={340} y={-238}>
          <Row name="diamondLay" height={60} gap={8} y={6} active={false}>
            <Icon icon="diamond" size={52} />
            <Label name="diamondLab" style="button" size={38} outline={color.button.gold.outline} />
          </Row>
        </PrimaryButton>
      </>
    }
  />
));
