import { prefab } from '../engine';
import {
  besidePlayer,
  color,
  Hero,
  Label,
  List,
  Picture,
  Piece,
  PlayerRow,
  Popup,
  Rich,
  SecondaryButton,
  Stage,
  Sticker,
} from '../ui/kit';
import { HeartAddLay } from './HeartAddLay';

/** What friends' likes add, and the rules of it. */
const Bonus = () => (
  <Hero height={214} light={-206}>
    <Picture path="ui/glow" color="#FF9CB0" size={208} x={-206} />
    <Sticker icon="like" size={168} x={-206} y={4} />
    <Label name="Lab" style="title" size={50} outline={color.quality[5].deep} x={-206} y={20} />
    <Label text="赚钱速度" style="heading" size={22} color={color.text.onDark} x={-206} y={-22} />
    <Piece look="row" width={410} height={160} x={100} y={4}>
      <Rich name="contextRit" size={21} width={386} y={3} />
    </Piece>
  </Hero>
);

/** Who has praised the player's town, and who has spread rumours. */
export default prefab('prefabs/zhufujiachengLay', () => (
  <Popup component={HeartAddLay} title="biaotiLab" text="祝福加成" close="guanbiBut" height={1172}>
    <Bonus />
    <List name="list" width={640} height={830} empty={{ icon: 'like', text: '还没有人来过' }}>
      <Stage width={640} height={164}>
        <PlayerRow>
          <SecondaryButton name="tiaozhanBut" text="zhufujiachengLay_tiaozhanLab" {...besidePlayer} />
        </PlayerRow>
      </Stage>
    </List>
  </Popup>
));
