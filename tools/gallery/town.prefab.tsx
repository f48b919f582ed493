import { part, prefab, Sprite } from '../../src/engine';
import {
  Banner,
  Counter,
  color,
  Head,
  IconButton,
  Label,
  NavBar,
  NavTab,
  Plate,
  PlotPill,
  PriceBubble,
  RoundButton,
  Scrim,
} from '../../src/ui/kit';

const TABS = {
  industryBut: '产业',
  investBut: '投资',
  industrysBut: '合作',
  richBut: '富豪',
  consortiumBut: '商战',
  missionBut: '关卡',
  talentBut: '人才',
};

const TopBar = () => (
  <>
    <Scrim y={582} />
    <Head side={108} x={-307} y={599} path="myGui/head/1" />
    <Plate text="VIP 8" width={88} height={34} x={-307} y={547} />
    <Counter name="gold" x={-93} y={623} />
    <Counter name="diamond" icon="diamond" width={290} x={219} y={623} plus="add" />
    <Label text="林家小宝" style="captionOnMap" size={26} outline={color.text.outlineMoor} x={-185} y={570} />
    <Counter name="speed" icon="speed" inside color={color.text.onDarkGold} width={252} height={42} x={14} y={568} />
  </>
);

const OnMap = () => (
  <>
    <IconButton name="giftBut" icon="gift" text="福利" x={-319} y={455} />
    <IconButton icon="cards" text="特权卡" x={-319} y={337} />
    <IconButton name="prizeBut" icon="prize" text="豪礼" x={-319} y={219} count />
    <RoundButton glyph="menu" text="更多" x={-327} y={95} />
    <PlotPill x={-176} y={12} />
    <PriceBubble x={115} y={-410} />
    <Banner icon="story" title="taskLab" detail="stepLab" x={-165} y={-476} />
  </>
);

/** What lies on the map of the home screen. */
export default prefab('gallery/town', () => (
  <node
    name="town"
    width={750}
    height={1334}
    color={color.background.grass}
    parts={[part(Sprite, { path: 'ui/white', sizeMode: 'custom' })]}
  >
    <TopBar />
    <OnMap />
    <NavBar name="nav" y={-603}>
      {Object.entries(TABS).map(([name, text]) => (
        <NavTab name={name} text={text} path={`myGui/home/${name}`} count={name === 'talentBut'} />
      ))}
    </NavBar>
  </node>
));
