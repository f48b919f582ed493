import { part, Widget } from '../../../engine';
import type { Children } from '../../../engine/jsx/jsx-runtime';
import {
  color,
  FighterDesk,
  Label,
  Picture,
  Piece,
  type Place,
  Scrim,
  SecondaryButton,
  TeamRow,
} from '../../../ui/kit';
import { Corner } from './Corner';
import { TeamLine } from './TeamLine';

/** Who is still in the ring, of how many. */
const Count = (place: Place) => (
  <Piece look="pill" width={92} height={40} {...place}>
    <Label name="lab" style="number" size={24} color={color.text.onDarkGold} width={80} />
  </Piece>
);

/** What a blow has cost. */
const Damage = ({ x, y }: { x: number; y: number }) => (
  <node x={x} y={y} width={240} height={90} active={false} zOrder={5}>
    <Label
      name="damageLab"
      style="title"
      size={62}
      color={color.text.onDarkGold}
      outline={color.quality[5].deep}
      rotation={-8}
    />
  </node>
);

/** One side of the ring. What is in front of a figure hides its lower edge. */
export const Side = ({ isRival = false, desk, damage, children, over }: SideProps) => (
  <node name={isRival ? 'rencaiLay2' : 'rencaiLay1'} parts={[part(Corner, { isRival })]}>
    {children}
    <FighterDesk name="desk" isRival={isRival} {...desk} />
    <Damage {...damage} />
    {over}
  </node>
);
interface SideProps {
  isRival?: boolean;
  desk: { x: number; y: number };
  damage: { x: number; y: number };
  /** Behind the desk. */
  children: Children;
  over?: Children;
}

/** Shouted when one talent has beaten several in a row. */
export const Streak = (place: Place) => (
  <Label
    name="lianshengLab"
    style="title"
    size={58}
    color={color.text.onDarkGold}
    outline={color.quality[5].deep}
    rotation={-8}
    active={false}
    {...place}
  />
);

/** Over the middle head floats what a skill gives it; under a rival's, whose row is at the window's edge. */
const Team = ({ number, y }: { number: 1 | 2; y: number }) => (
  <TeamRow name={`headLay${number}`} y={y} parts={[part(TeamLine, { isRival: number === 2 })]}>
    <Label
      name={`addLab${number}`}
      style="title"
      size={44}
      color={color.good.onDark}
      outline={color.moor.night}
      y={number === 1 ? 66 : -112}
      active={false}
      zOrder={2}
    />
  </TeamRow>
);

export const RivalTeam = () => (
  <node width={750} height={150} parts={[part(Widget, { centerX: 0, top: 0 })]}>
    <Scrim y={-10} />
    <Label name="playerNameLab" style="badge" size={28} align="left" x={-351} y={48} width={420} />
    <Count name="countLay2" x={304} y={48} />
    <Team number={2} y={-18} />
  </node>
);

/** With what sets the pace of the show. */
export const OwnTeam = ({ children }: { children?: Children }) => (
  <node width={750} height={196} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
    <Scrim height={230} y={16} rotation={180} />
    <Team number={1} y={36} />
    <Count name="countLay1" x={-304} y={-46} />
    <SecondaryButton
      name="jiasuBut"
      text="ZD_zhandouLay_bgSpr_jiasuBut_jiasuLab"
      height={72}
      width={150}
      x={-162}
      y={-48}
    />
    <Label
      name="jiasuButTips"
      style="badge"
      size={22}
      outline={color.moor.night}
      wrap
      width={230}
      height={56}
      x={-146}
      y={-46}
      active={false}
    />
    <Label name="addSpeedLab" style="badge" size={26} align="left" x={-78} y={-46} />
    {children}
  </node>
);

/** What clashes in the middle, and what is written across the ring. */
export const Clash = ({ x, y }: { x: number; y: number }) => (
  <>
    <Picture name="pkSpi" path="stage/versus" x={x} y={y} />
    <Picture name="battleSpi1" active={false} />
    <Picture name="battleSpi2" active={false} />
  </>
);
