import { Button, part, prefab } from '../engine';
import { Bubble, color, GoodsCell, Hero, Label, Picture, Popup, PrimaryButton, Sticker, Tag } from '../ui/kit';
import { VehicleGoodLay } from './VehicleGoodLay';

const WIDTH = 556;

/** What it is, and what is said with it. */
const Present = () => (
  <Hero width={WIDTH} height={424} y={58}>
    <Picture path="ui/glow" color={color.brass.light} size={420} y={-36} opacity={190} />
    <Bubble width={470} height={84} y={146}>
      <Label name="talkLab" size={26} y={3} width={430} />
    </Bubble>
    <node name="goodsBut" width={190} height={190} y={-22} parts={[part(Button)]}>
      <GoodsCell name="cell" quality={3} side={176} />
      <Tag name="critSpr" text="暴击" width={92} x={84} y={78} rotation={12} active={false} />
    </node>
    <Label name="countLab" style="badge" size={44} color={color.text.onDarkGold} y={-158} />
    <Sticker icon="circus-tent" size={84} x={-206} y={-146} />
    <Sticker icon="gift" size={76} x={208} y={-146} />
  </Hero>
);

/** A visit has brought a present instead. */
export default prefab('prefabs/ZJ_wupinLay', () => (
  <Popup
    component={VehicleGoodLay}
    width={620}
    height={616}
    close={false}
    over={
      <>
        <Present />
        <PrimaryButton name="sureBut" text="确定" scale="large" width={300} y={-226} />
      </>
    }
  />
));
