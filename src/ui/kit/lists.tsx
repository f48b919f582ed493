import { at, Layout, Mask, part, ScrollView } from '../../engine';
import type { Children } from '../../engine/jsx/jsx-runtime';
import { ScrollViewEx } from '../ScrollViewEx';
import type { Place } from './look';

interface ScrollProps extends Place {
  width: number;
  height: number;
  horizontal?: boolean;
  gap?: number;
  children?: Children;
}

const frame = ({ width, height, horizontal = false, ...place }: ScrollProps, content: Children) => (
  <node {...place} width={width} height={height} parts={[part(ScrollView, { horizontal, vertical: !horizontal })]}>
    <node name="view" width={width} height={height} parts={[part(Mask)]}>
      {content}
    </node>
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
export const List = ({ children, ...place }: ScrollProps) => (
  <node
    name={place.name}
    x={place.x}
    y={place.y}
    width={place.width}
    height={place.height}
    parts={[part(ScrollViewEx, { disposeScv: at('scroll') })]}
  >
    {frame(
      { width: place.width, height: place.height, horizontal: place.horizontal, name: 'scroll' },
      <node name="content" width={place.width} height={place.height} anchorY={1} y={place.height / 2} />,
    )}
    <node name="models" active={false}>
      {children}
    </node>
  </node>
);
