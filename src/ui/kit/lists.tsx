import { at, Layout, Mask, part, ScrollView, Widget } from '../../engine';
import type { Children } from '../../engine/jsx/jsx-runtime';
import { FillRest } from '../layout/FillRest';
import { FitRows } from '../layout/FitRows';
import { ScrollFade } from '../layout/ScrollFade';
import { ScrollViewEx } from '../ScrollViewEx';
import { CONTENT, color, type Place } from './look';
import { everywhere, Piece } from './pictures';
import { EmptyState } from './rows';
import { Label } from './text';

interface ScrollProps extends Place {
  width: number;
  height: number;
  horizontal?: boolean;
  gap?: number;
  /** The colour of what it lies on, into which it fades above and below. */
  ground?: string;
  children?: Children;
}

interface FrameProps extends ScrollProps {
  /** Follows the size of its parent. */
  fills?: boolean;
}

const FADE = 40;
const EMPTY = 'noListBgSpr';
const EMPTY_ROOM = 360;

/** One edge of a list, where it ends in its ground. */
const Fade = ({ edge, ...look }: Place & { edge: ScrollFade['edge'] }) => (
  <Piece
    look="fade"
    height={FADE}
    scaleY={edge === 'above' ? -1 : 1}
    opacity={0}
    {...look}
    parts={[part(ScrollFade, { edge }), part(Widget, { left: 0, right: 0, [edge === 'above' ? 'top' : 'bottom']: 0 })]}
  />
);

const frame = ({ width, height, horizontal = false, ground, fills, ...place }: FrameProps, content: Children) => (
  <node
    {...place}
    width={width}
    height={height}
    parts={[part(ScrollView, { horizontal, vertical: !horizontal, snaps: horizontal }), ...(fills ? [everywhere] : [])]}
  >
    <node name="view" width={width} height={height} parts={[part(Mask), ...(fills ? [everywhere] : [])]}>
      {content}
    </node>
    {ground && <Fade edge="above" width={width} color={ground} />}
    {ground && <Fade edge="below" width={width} color={ground} />}
  </node>
);

/** What a column of a list is called, above it. */
export const ColumnTitle = (label: Parameters<typeof Label>[0]) => <Label size={23} soft {...label} />;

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

/**
 * A list of any length: `fillList` copies the child for each of its records. With `grows` it takes all the height that its
 * column has left; with `snug` it is no higher than its rows. `empty` says what stands there while it has no row.
 */
export const List = ({
  width = CONTENT,
  ground = color.panel.paper,
  grows = false,
  snug = false,
  empty,
  children,
  ...place
}: ListProps) => (
  <node
    name={place.name}
    x={place.x}
    y={place.y}
    width={width}
    height={place.height}
    parts={[
      part(ScrollViewEx, { disposeScv: at('scroll'), emptyNode: empty && at(EMPTY) }),
      ...(grows ? [part(FillRest)] : []),
      ...(snug ? [part(FitRows, { most: place.height, least: empty ? EMPTY_ROOM : 0 })] : []),
    ]}
  >
    {frame(
      { width, height: place.height, horizontal: place.horizontal, ground, fills: grows || snug, name: 'scroll' },
      <node name="content" width={width} height={place.height} anchorY={1} y={place.height / 2} />,
    )}
    <node name="models" active={false}>
      {children}
    </node>
    {empty && <EmptyState name={EMPTY} {...empty} />}
  </node>
);
interface ListProps extends Omit<ScrollProps, 'width'> {
  /** That of a popup's content, unless it is told otherwise. */
  width?: number;
  empty?: Omit<Parameters<typeof EmptyState>[0], 'name'>;
  grows?: boolean;
  snug?: boolean;
}

/** A ground that takes all the height that its column has left, for a list that does so in it, or for a text. */
export const Ground = ({ look, width = CONTENT, padding = 12, ...place }: GroundProps) => (
  <Piece
    {...place}
    look={look}
    width={width}
    parts={[
      part(FillRest),
      part(Layout, { type: 'vertical', justify: 'center', paddingTop: padding, paddingBottom: padding }),
    ]}
  />
);
interface GroundProps extends Place {
  look: string;
  padding?: number;
  children: Children;
}
