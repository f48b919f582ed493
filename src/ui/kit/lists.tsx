import { at, Layout, Mask, part, ScrollView } from '../../engine';
import type { Children } from '../../engine/jsx/jsx-runtime';
import { ScrollFade } from '../ScrollFade';
import { ScrollViewEx } from '../ScrollViewEx';
import { color, type Place } from './look';
import { Piece } from './pictures';

interface ScrollProps extends Place {
  width: number;
  height: number;
  horizontal?: boolean;
  gap?: number;
  /** The colour of what it lies on, into which it fades below. */
  ground?: string;
  children?: Children;
}

const FADE = 40;

const frame = ({ width, height, horizontal = false, ground, ...place }: ScrollProps, content: Children) => (
  <node {...place} width={width} height={height} parts={[part(ScrollView, { horizontal, vertical: !horizontal })]}>
    <node name="view" width={width} height={height} parts={[part(Mask)]}>
      {content}
    </node>
    {ground && (
      <Piece
        look="fade"
        width={width}
        height={FADE}
        y={(FADE - height) / 2}
        color={ground}
        opacity={0}
        parts={[part(ScrollFade)]}
      />
    )}
  </node>
);

/** Scrolls its children, which stand under one another or side by side. */
export function Scroll({ gap = 0, children, ...place }: ScrollProps) {
  const { width, height, horizontal } = place;
  return frame(
    place,
    <node
      name="content"
      anchorX={horizontal ? 0 : 0.5}
      anchorY={horizontal ? 0.5 : 1}
      x={horizontal ? -width / 2 : 0}
      y={horizontal ? 0 : height / 2}
      parts={[part(Layout, { type: horizontal ? 'horizontal' : 'vertical', gapX: gap, gapY: gap, fit: true })]}
    >
      {children}
    </node>,
  );
}

/** A list of any length for `ScrollViewEx` on the same node; its rows are copies of the child "modelNode". */
export const List = ({ ground = color.panel.paper, children, ...place }: ScrollProps) => (
  <node
    name={place.name}
    x={place.x}
    y={place.y}
    width={place.width}
    height={place.height}
    parts={[part(ScrollViewEx, { disposeScv: at('scroll') })]}
  >
    {frame(
      { width: place.width, height: place.height, horizontal: place.horizontal, ground, name: 'scroll' },
      <node name="content" width={place.width} height={place.height} anchorY={1} y={place.height / 2} />,
    )}
    <node name="models" active={false}>
      {children}
    </node>
  </node>
);
