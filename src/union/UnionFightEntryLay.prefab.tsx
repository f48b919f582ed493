import { Button, part, prefab, Widget } from '../engine';
import {
  Bubble,
  Countdown,
  color,
  Full,
  Header,
  IconButton,
  Label,
  PAPER,
  Picture,
  Piece,
  Progress,
  Rich,
  Stage,
  Value,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { UnionFightEntryLay } from './UnionFightEntryLay';

const HEROES = [
  { id: 500012, x: -216, y: -214, size: 0.78 },
  { id: 500007, x: 216, y: -214, size: 0.78 },
  { id: 500004, x: 0, y: -186, size: 1 },
];

/** Behind the rampart they wait for Tuesday; a tap on them does what the hour asks for. */
export default prefab('prefabs/JZZ_rukouLay', () => (
  <Full name="UnionFightEntryLay" parts={[part(UnionFightEntryLay), part(FullPage)]}>
    <Picture path="stage/unionSky" />
    <Stage width={750} height={1334}>
      <Picture path="stage/unionPeaks" y={300} />
      <Picture path="stage/unionWoods" y={140} />
      <Picture path="stage/unionGrounds" y={-420} />
      <Picture path="myGui/singleFamily/union_9" y={112} scaleX={1.2} scaleY={1.2} />
      <node name="renwuBut" width={640} height={400} y={-190} parts={[part(Button)]}>
        {HEROES.map(({ id, x, y, size }) => (
          <Picture path={`myGui/singleTalent/${id}`} x={x} y={y + 190} scaleX={size} scaleY={size} />
        ))}
      </node>
      <Bubble name="dianjiLay" width={250} height={78} y={60}>
        <Label name="dianjiLab" size={30} color={color.quality[5].deep} y={3} />
      </Bubble>
      <Picture path="stage/rampart" y={-524} />
    </Stage>
    <Header text="商会战" help="guizeBut" />
    <Stage width={750} height={130} y={470}>
      <Picture name="jieduanSpr" path="myGui/familyBattle/battle_fontImg_002" y={26} />
      <Countdown name="timeLab" width={190} y={-30} />
    </Stage>
    <IconButton name="paihangBut" icon="trophy" text="排行榜" x={-310} y={430} />
    <IconButton name="zhanbaoBut" icon="newspaper" text="战报" x={-310} y={306} />
    <IconButton name="juanzengBut" icon="money-bag" text="捐赠排行" x={310} y={430} />
    <IconButton name="jiangliBut" icon="wrapped-gift" text="奖励" x={310} y={306} />
    <node name="zijinLay" width={PAPER} height={120} y={172} active={false}>
      <Piece look="tip" width={PAPER} height={120} />
      <Label name="ownLab" size={22} color={color.text.onDark} align="left" x={-324} y={32} width={310} />
      <Label name="enemyLab" size={22} color={color.text.onDark} align="right" x={324} y={32} width={310} />
      <Progress name="zijinPrb" fill="gold" width={650} height={40} y={-18} />
      <Label name="ownGoldLab" style="badge" size={24} align="left" x={-306} y={-17} />
      <Label name="enemyGoldLab" style="badge" size={24} align="right" x={306} y={-17} />
    </node>
    <node width={750} height={210} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
      <Piece look="panel" width={782} height={300} y={-52} />
      <Value text="参战人数：" lab="countLab" size={34} anchorX={0} x={-326} y={46} />
      <Value text="总能力：" lab="sumLab" size={34} ink={color.quality[4].deep} anchorX={1} x={326} y={46} />
      <Rich name="tipsRit" size={26} align="center" width={680} y={-30} />
    </node>
  </Full>
));
