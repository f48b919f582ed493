/*
 * Lays out the screen on which the player's gold meets a rival's market: the scene, the rival's
 * strip at the top and the player's panel at the bottom. The names given here are those that
 * Faceoff and MissionBattleLay bind to, so a renamed node must be renamed there as well. Round has
 * to stay on the same node as MissionBattleLay, which looks it up there. Order is depth: the table
 * follows the rivals and hides their lower edge, and the panel comes before the player's own
 * things.
 */
import { part, prefab, Widget } from '../../engine';
import {
  BossGround,
  Bubble,
  CloseButton,
  color,
  Full,
  Head,
  HitPoints,
  Label,
  PAPER,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  Progress,
  Row,
  Scrim,
  SecondaryButton,
  Streets,
  Value,
} from '../../ui/kit';
import { FullPage } from '../../ui/layout/FullPage';
import { Round } from '../core/Round';
import { Music } from '../core/ring/Music';
import { Faceoff } from './Faceoff';
import { MissionBattleLay } from './MissionBattleLay';

/**
 * The order matters to Faceoff: the first two slide in from one side and the last two from the
 * other, and those at odd indexes start farther behind. Hence each pair is listed with the outer
 * place first, 302 from the middle, and then the inner one at 196.
 */
const COMPANIONS = [
  [-302, 170],
  [-196, 196],
  [302, 170],
  [196, 196],
] as const;

/** The rival, or a boss with four companions, behind the table; the player before it. */
const Scene = () => (
  <node name="battleLay" width={750} height={1334} parts={[part(Widget, { centerX: 0, bottom: 0 }), part(Faceoff)]}>
    {COMPANIONS.map(([x, y], i) => (
      <Picture name={`xiaoguai${i + 1}`} x={x} y={y} scaleX={0.58} scaleY={0.58} active={false} />
    ))}
    <Picture name="bossSpr" y={258} scaleX={1.16} scaleY={1.16} active={false} />
    <Picture name="duishouSpr" x={-190} y={252} scaleX={1.08} scaleY={1.08} active={false} />
    <Picture path="stage/table" y={14} />
    <Picture name="fortuneSpr" path="stage/fortune" x={-190} y={-210} />
    <Picture name="talentSpr" x={168} y={-128} scaleX={1.08} scaleY={1.08} active={false} />
    <Bubble name="talkSpr" width={350} height={126} tip={-140} x={178} y={306} active={false}>
      <Label name="talkLab" size={28} wrap width={270} height={80} y={4} />
    </Bubble>
    <node name="fightSpi" x={-150} y={60} active={false} />
    <node name="dalaoSpi" y={120} active={false} />
  </node>
);

/**
 * Stays at the top edge whatever the height of the screen. The title begins at -240 and may be 440
 * wide, so it ends at 200 and keeps clear of the close button at 322.
 */
const Rival = () => (
  <node width={750} height={200} parts={[part(Widget, { centerX: 0, top: 0 })]}>
    <Scrim height={230} y={-15} />
    <Plate lab="boLab" quality={5} width={96} height={48} size={30} x={-303} y={57} />
    <Label name="titleLab" style="badge" size={38} align="left" x={-240} y={57} width={440} />
    <CloseButton x={322} y={52} />
    <Label name="duishouLab" style="badge" size={28} align="left" x={-351} y={4} width={270} />
    <Label name="duishouAttriLab" style="badge" size={26} color={color.text.onDarkGold} align="right" x={258} y={4} />
    <HitPoints name="jinPrb2" lab="jinLab2" width={PAPER} y={-44} />
  </node>
);

/**
 * Shared by the buttons at both sides. At x 268 one reaches from 185 to 351, and pkBut ends at
 * 170, which leaves 15 between them. Two nodes share each side because MissionBattleLay shows at
 * most one of them: zidongBut or its hint on the left, suduBut or tequanBut on the right.
 */
const BUTTON = { height: 84, width: 166, y: -98 };

/** What the player brings, what this will take, and the buttons. */
const Own = () => (
  <node width={PAPER} height={330} parts={[part(Widget, { centerX: 0, bottom: 6 })]}>
    <Head side={92} x={-305} y={102} />
    <Label name="nameLab" size={30} align="left" x={-244} y={124} width={250} />
    <Value text="missionLay_shuxingLab" lab="attriLab" anchorX={0} x={-244} y={84} />
    <Row anchorX={1} height={40} x={348} y={104}>
      <Label text="GK_zhandouLay_costGoldLab1" size={26} soft />
      <Plate name="costPlate" lab="costTypeLab" quality={1} width={112} height={44} size={28} />
    </Row>
    <Progress name="jinPrb" fill="gold" lab="jinLab" width={PAPER} height={40} y={30} />
    <Label name="costGoldLab" style="number" size={25} color={color.text.onLight} y={-22} />
    <SecondaryButton name="zidongBut" lab="zidongButLab" {...BUTTON} x={-268} />
    <Label
      name="zidongLab"
      text="GK_zhandouLay_zidongLab"
      size={22}
      soft
      wrap
      width={136}
      height={84}
      x={-268}
      y={-98}
    />
    <PrimaryButton
      name="pkBut"
      text="GK_zhandouLay_pkBut_Lab"
      scale="large"
      height={104}
      width={340}
      y={-94}
      active={false}
    />
    <SecondaryButton name="tequanBut" text="加速特权" {...BUTTON} x={268} />
    <SecondaryButton name="suduBut" lab="suduLab" {...BUTTON} x={268} />
  </node>
);

/** A talk across a table, out in the country of the chapter. */
export default prefab('prefabs/GK_zhandouLay', () => (
  <Full name="MissionBattleLay" parts={[part(FullPage), part(Music), part(Round), part(MissionBattleLay)]}>
    <Streets />
    <BossGround />
    <Scene />
    <Rival />
    <Piece look="panel" width={782} height={400} parts={[part(Widget, { left: -16, right: -16, bottom: -40 })]} />
    <Own />
  </Full>
));
