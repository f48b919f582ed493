import { prefab } from '../engine';
import {
  color,
  Head,
  Hero,
  Icon,
  Label,
  List,
  ListRow,
  Picture,
  Popup,
  PrimaryButton,
  Row,
  SecondaryButton,
  Stage,
  Value,
} from '../ui/kit';
import { UnionFightChooseLay } from './UnionFightChooseLay';

const WIDTH = 576;

const Fact = (value: { text: string; lab: string; x: number; y: number }) => (
  <Value anchorX={0} room={WIDTH / 2 - 56} {...value} />
);

/** One of the player's own, or a place for him. */
const Own = ({ name }: { name: string }) => (
  <ListRow name={name} look="row-own" width={WIDTH} height={90}>
    <Head side={74} x={-240} y={2} />
    <Label name="nameLab" size={26} align="left" x={-192} y={18} width={200} />
    <Fact text="能力值：" lab="attriLab" x={-192} y={-18} />
    <PrimaryButton name="but" text="更  换" scale="small" width={160} height={72} x={194} y={2} />
  </ListRow>
);

/** Whom the union sends into the war. */
export default prefab('prefabs/JZZ_zhenrongLay', () => (
  <Popup component={UnionFightChooseLay} title="titleLab" text="参战阵容" width={640} height={899} gap={10}>
    <Hero width={WIDTH} height={100}>
      <Value text="参战人数：" lab="countLab" dark size={30} anchorX={0} x={-264} />
      <Row anchorX={1} height={44} gap={0} x={264}>
        <Label text="总能力：" size={24} color={color.text.onDarkSoft} />
        <Label name="sumLab" style="badge" size={34} color={color.text.onDarkGold} outline={color.moor.night} />
      </Row>
    </Hero>
    <Own name="own1" />
    <Own name="own2" />
    <ListRow width={WIDTH} height={92}>
      <Icon icon="open-book" size={62} x={-242} y={2} />
      <Fact text="秘笈：" lab="mijiLab" x={-196} y={2} />
      <SecondaryButton name="mijiBut" text="秘 笈" scale="small" width={160} height={72} x={194} y={2} />
    </ListRow>
    <List name="list" width={576} height={375} grows empty={{ icon: 'staff', text: '还没有派遣人才' }}>
      <Stage width={576} height={136}>
        <ListRow width={576} height={126}>
          <Picture name="posSpr" path="myGui/familyBattle/battle_fontImg_005" width={90} height={38} x={-224} y={28} />
          <Fact text="人才：" lab="nameLab" x={-166} y={28} />
          <Fact text="玩家：" lab="playerLab" x={40} y={28} />
          <Fact text="能力值：" lab="attriLab" x={-268} y={-26} />
          <Fact text="秘笈：" lab="bookLab" x={40} y={-26} />
        </ListRow>
      </Stage>
    </List>
  </Popup>
));
