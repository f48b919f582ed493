import { Button, Layout, part, Widget } from '../../engine';
import {
  Counter,
  color,
  Full,
  Head,
  IconButton,
  Label,
  NavBar,
  NavTab,
  Picture,
  Piece,
  Plate,
  RedPoint,
  Scrim,
  Space,
  size,
} from '../../ui/kit';
import { Drawer } from './Drawer';
import { FeatureTabs } from './FeatureTabs';
import { Hearts } from './hearts';
import { TopBar } from './TopBar';

const HEIGHT = size.topBar;

/** Who the player is, and his gold. */
const Person = () => (
  <node width={520} height={HEIGHT} parts={[part(Widget, { left: 0, top: 0 })]}>
    <node name="headSpf" width={108} height={120} x={-192} y={2} parts={[part(Button)]}>
      <Head side={108} y={5} />
      <Picture name="vipSpr" y={-46} />
      <Plate lab="rankLab" width={56} height={32} x={-34} y={46} active={false} />
      <RedPoint x={44} y={48} />
    </node>
    <node name="goldBg" width={270} height={size.topBar / 2} x={22} y={37} parts={[part(Button)]}>
      <Counter lab="goldLab" y={-6} />
    </node>
    <Space name="goldIcon" x={-88} y={31} />
    <Label name="nameLab" style="captionOnMap" size={26} outline={color.text.outlineMoor} x={-70} y={-22} width={124} />
    <Counter lab="speedLab" icon="speed" inside color={color.text.onDarkGold} width={252} height={42} x={129} y={-24} />
  </node>
);

/** His diamonds, and what raises the speed at which he earns. */
const Means = () => (
  <node width={310} height={HEIGHT} parts={[part(Widget, { right: 0, top: 0 })]}>
    <Counter lab="diamondLab" icon="diamond" width={290} x={-1} y={31} plus="addBut" />
    <Space name="diamondIcon" x={-122} y={31} />
    <node name="jinbiSpr" width={94} height={72} x={-22} y={-24} parts={[part(Button)]}>
      <Piece look="pill" width={94} height={42} />
      <Label name="addPerLab" style="number" size={22} color={color.good.onDark} width={82} />
    </node>
    <node name="xinBg" width={106} height={72} x={90} y={-24} parts={[part(Button)]}>
      <Hearts />
      <RedPoint x={50} y={22} />
    </node>
  </node>
);

const TABS = {
  industryBut: '产业',
  investBut: '投资',
  industrysBut: '合作',
  richBut: '富豪',
  consortiumBut: '商战',
  missionBut: '关卡',
  talentBut: '人才',
};

const Tabs = () => (
  <NavBar name="leftBottomLay" parts={[part(Widget, { left: 0, right: 0, bottom: 0 }), part(FeatureTabs)]}>
    {Object.entries(TABS).map(([name, text]) => (
      <NavTab name={name} text={text} path={`myGui/home/${name}`}>
        {name === 'consortiumBut' && (
          // Above the bar it would cover the captions of the buttons there.
          <node name="cdLay" y={-4} active={false}>
            <Piece look="pill" width={104} height={30} />
            <Label name="cdLab" style="number" size={20} color={color.text.onDarkGold} width={96} />
          </node>
        )}
      </NavTab>
    ))}
  </NavBar>
);

const DRAWN = { secretBooksBut: '首富秘籍', mailBut: '邮件', signInBut: '签到', managerBut: '管理', kefuBut: '客服' };

/** Comes in from the left edge, over everything else. */
const LeftDrawer = () => (
  <Full name="leftCenterLay" parts={[part(Drawer)]}>
    <Full name="ceMask" active={false} parts={[part(Button, { pressScale: 1 })]} />
    <node name="leftTopLay2" height={130} parts={[part(Layout, { fit: true }), part(Widget, { left: 0, bottom: 256 })]}>
      <Piece
        name="holder"
        look="dark"
        width={0}
        height={130}
        active={false}
        parts={[part(Layout, { paddingLeft: 14, paddingRight: 14, gapX: 12, fit: true })]}
      >
        {Object.entries(DRAWN).map(([name, text]) => (
          <IconButton name={name} text={text} path={`myGui/home/${name}`} />
        ))}
      </Piece>
      <node width={size.iconButton + 16} height={112}>
        <node name="centerBtn" width={size.iconButton} height={112} parts={[part(Button)]}>
          <Picture name="spr" path="myGui/home/bnt_ce2" width={72} height={76} y={14} />
          <Label name="lab" text="更多" style="captionOnMap" y={-34} />
          <RedPoint x={32} y={43} />
        </node>
      </node>
    </node>
  </Full>
);

/** The same over every tab. */
export const Bars = () => (
  <Full name="commonButLay">
    <node
      name="selfPlayerInfoLay"
      width={750}
      height={HEIGHT}
      parts={[part(Widget, { left: 0, right: 0, top: 0 }), part(TopBar)]}
    >
      <Scrim y={-10} />
      <Person />
      <Means />
    </node>
    <Tabs />
    <LeftDrawer />
  </Full>
);
