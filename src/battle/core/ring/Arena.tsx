/*
 * Lays out the battle screen and hangs its components on one root node, which is why `Playback`
 * can reach `Ring`, `Calls` and `Music` through `this.node.get`. The node names matter: the
 * components bind `battleLay`, `tiaoguoBut` and the rest by name, so renaming one here breaks its
 * binding. Whatever the caller passes as children comes first, then the stage with the rival's
 * side before the player's, and last the two team rows.
 */
import { type ComponentClass, part } from '../../../engine';
import type { Children } from '../../../engine/jsx/jsx-runtime';
import { Bubble, color, Full, Label, Picture, SecondaryButton, Stage } from '../../../ui/kit';
import { FullPage } from '../../../ui/layout/FullPage';
import { Calls } from './Calls';
import { Music } from './Music';
import { Pace } from './Pace';
import { Playback } from './Playback';
import { Clash, OwnTeam, RivalTeam, Side, Streak } from './pieces';
import { Ring } from './Ring';

/** What a talent calls out before the fight. */
const Shout = ({ x, y, tip }: { x: number; y: number; tip: number }) => (
  <Bubble name="talkBgSpr" width={300} height={92} tip={tip} x={x} y={y} active={false}>
    <Label name="Lab" size={36} color={color.quality[5].deep} y={4} width={270} />
  </Bubble>
);

/** Two talents at a time, the rival's behind. The screen hands the fight to the `Playback`. */
export const Arena = ({ component, children }: ArenaProps) => (
  <Full name={component.name} parts={[FullPage, Music, Pace, Ring, Calls, Playback, component].map(one => part(one))}>
    {children}
    <Stage name="battleLay" width={750} height={1334}>
      <Side isRival desk={{ x: -80, y: 92 }} damage={{ x: -172, y: 300 }} over={<Shout x={150} y={330} tip={-100} />}>
        <Picture name="vehicleSpr" size={196} x={252} y={146} />
        <Picture name="rencaiSpr" x={-172} y={338} />
      </Side>
      <Side desk={{ x: 72, y: -400 }} damage={{ x: 170, y: -126 }} over={<Shout x={182} y={82} tip={0} />}>
        <Picture name="vehicleSpr" size={280} x={-226} y={-184} scaleX={-1} />
        <Picture name="rencaiSpr" x={170} y={-144} scaleX={1.06} scaleY={1.06} />
      </Side>
      <Clash x={-84} y={-62} />
      <Streak x={106} y={392} />
    </Stage>
    <RivalTeam />
    <OwnTeam>
      <Label
        name="tiaoguoTips"
        text="购买周卡即可 跳过战斗"
        style="badge"
        size={22}
        outline={color.moor.night}
        wrap
        width={146}
        x={92}
        y={-46}
        height={72}
      />
      <SecondaryButton name="tiaoguoBut" text="跳 过" height={76} width={186} x={264} y={-48} />
    </OwnTeam>
  </Full>
);
interface ArenaProps {
  /**
   * Its class name becomes the name of the root node. It is attached last, on the same node as
   * `Playback`, so it can get hold of that and call `play` with a fight.
   */
  component: ComponentClass;
  /** Behind the fighters. */
  children: Children;
}
