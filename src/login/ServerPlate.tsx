import { part, Sprite } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import { color, Label, Picture, type Place } from '../ui/kit';

const HEIGHT = 76;

/** A server on a dark plate, with the dot that tells its state. */
export const ServerPlate = ({ plate, dot, lab, room = 40, width = 0, children, ...place }: ServerPlateProps) => (
  <node {...place} width={width} height={HEIGHT}>
    <node
      name={plate}
      width={width}
      height={HEIGHT}
      parts={[part(Sprite, { path: 'myGui/serverState/ligh3', sliced: true, sizeMode: 'custom' })]}
    />
    <Picture name={dot} path="myGui/serverState/sign_icon_03" x={36 - width / 2} />
    <Label
      name={lab}
      style="heading"
      size={28}
      color={color.text.onDark}
      align="left"
      x={64 - width / 2}
      width={width - 64 - room}
    />
    {children}
  </node>
);
interface ServerPlateProps extends Place {
  /** Names of the nodes that show the server. */
  plate: string;
  dot: string;
  lab: string;
  /** Kept free at the right end. */
  room?: number;
  children?: Children;
}
