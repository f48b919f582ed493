import { Button, Mask, type Part, part, Sprite, Widget } from '../../engine';
import type { Children } from '../../engine/jsx/jsx-runtime';
import { Cover } from '../layout/Cover';
import { color, type Place } from './look';

/** A piece of the kit by its name. With a size of its own it is stretched by its slices. */
export function Piece({ look, parts = [], children, ...place }: PieceProps) {
  const stretched = place.width !== undefined;
  return (
    <node
      {...place}
      parts={[
        part(Sprite, { path: `ui/${look}`, sliced: stretched, sizeMode: stretched ? 'custom' : 'frame' }),
        ...parts,
      ]}
    >
      {children}
    </node>
  );
}

interface PieceProps extends Place {
  look: string;
  parts?: Part[];
  children?: Children;
}

/** Fills a node with its colour. */
export const filled = part(Sprite, { path: 'ui/white', sizeMode: 'custom' });

/** A picture by its path. The screen gives it another frame later, which is fitted into the same square. */
export function Picture({ path = '', size, grey = false, ...place }: PictureProps) {
  const [width, height] = [place.width ?? size, place.height ?? size];
  const custom = width !== undefined;
  return (
    <node
      {...place}
      width={width}
      height={height}
      parts={[part(Sprite, { path, grey, sizeMode: custom ? 'custom' : 'frame' })]}
    />
  );
}
interface PictureProps extends Place {
  path?: string;
  size?: number;
  /** Locked, or not owned. */
  grey?: boolean;
}

/** The side of a square that covers any window, also when it lies in something that is still half as large. */
const WIDEST = 7000;

/** Dims all that lies beneath. */
export const Shade = ({ parts = [], children, ...place }: Place & { parts?: Part[]; children?: Children }) => (
  <node width={WIDEST} height={WIDEST} color={color.background.dim} opacity={178} {...place} parts={[filled, ...parts]}>
    {children}
  </node>
);

/** Takes each tap, wherever it is: in a wide window also those beside the town. */
export const Anywhere = ({ name }: { name: string }) => (
  <node name={name} width={WIDEST} height={WIDEST} parts={[part(Button, { pressScale: 1 })]} />
);

/** Fills a node's parent, whatever its size. */
export const everywhere = part(Widget, { left: 0, right: 0, top: 0, bottom: 0 });

/** Scenery that fills its parent, as much larger as that takes, however long the phone is. Children belong to it. */
export const Backdrop = ({ path = '', children, ...place }: Place & { path?: string; children?: Children }) => (
  <node {...place} parts={[part(Sprite, { path }), part(Cover)]}>
    {children}
  </node>
);

/** Ends in the middle of a frame's rim, beyond which the picture would peep out. */
const underRim = part(Widget, { left: 3, right: 3, top: 3, bottom: 3 });

/** A backdrop behind a frame ("frame", "poster"), which cuts off what doesn't fit. */
export const View = ({ path, look, children }: { path: string; look: string; children?: Children }) => (
  <>
    <node parts={[part(Mask, { radius: 26 }), underRim]}>
      <Backdrop path={path}>{children}</Backdrop>
    </node>
    <Piece look={look} width={0} parts={[everywhere]} />
  </>
);

interface IconProps extends PictureProps {
  icon: string;
}

/** An icon by its meaning: "gold", "diamond", "gift". */
export const Icon = ({ icon, size = 52, ...place }: IconProps) => (
  <Picture path={`icon/${icon}`} size={size} {...place} />
);

/** The same with the cream outline of what stands free on the map or on a dark ground; `size` is that of the icon. */
export const Sticker = ({ icon, size = 52, ...place }: IconProps) => (
  <Picture path={`sticker/${icon}`} size={(size * STICKER) / STICKER_ICON} {...place} />
);
/** How wide the build draws a sticker, and the icon in it. */
const [STICKER, STICKER_ICON] = [100, 76];
