import { at, ProgressBar, part } from '../../engine';
import { RoundButton } from './buttons';
import { color, type Place, size } from './look';
import { Icon, Piece, Sticker } from './pictures';
import { Label, worded } from './text';

type Fill = 'green' | 'gold' | 'blue';

/** Green for a task, gold for a row of rewards, blue for experience. The screen sets the `ProgressBar` of its node. */
export function Progress({ fill = 'green', lab = 'barLab', width = 300, height = size.bar, ...place }: ProgressProps) {
  return (
    <node
      {...place}
      width={width}
      height={height}
      parts={[part(ProgressBar, { bar: at('bar'), totalLength: width - 6 })]}
    >
      <Piece look="bar" width={width} height={height} />
      <Piece
        name="bar"
        look={`fill-${fill}`}
        anchorX={0}
        x={3 - width / 2}
        y={0.5}
        width={width - 6}
        height={height - 7}
      />
      <Label name={lab} style="badge" size={Math.min(24, height - 8)} y={1} />
    </node>
  );
}
interface ProgressProps extends Place {
  fill?: Fill;
  lab?: string;
}

/** What a fighter has left; a rival's bar empties from the left. */
export function HitPoints({ isRival = false, lab = 'hpLab', width = 502, height = 44, ...place }: HitPointsProps) {
  const [full, side] = [width - 6, isRival ? 1 : -1];
  return (
    <node {...place} width={width} height={height} parts={[part(ProgressBar, { bar: at('bar'), totalLength: full })]}>
      <Piece look="bar-dark" width={width} height={height} />
      <Piece
        name="bar"
        look={isRival ? 'fill-red' : 'fill-green'}
        anchorX={isRival ? 1 : 0}
        x={(side * full) / 2}
        width={full}
        height={height - 6}
      />
      <Label name={lab} style="badge" size={Math.min(26, height - 10)} y={1} />
    </node>
  );
}
interface HitPointsProps extends Place {
  isRival?: boolean;
  lab?: string;
}

/**
 * A figure on dark ground with its icon at the left end, what it is, and a plus where it can be bought. A figure that
 * swells stays behind both.
 */
export function Counter({
  icon = 'gold',
  lab = 'lab',
  text,
  inside,
  plus,
  width = 270,
  height = 52,
  color: ink,
  ...place
}: CounterProps) {
  const edge = width / 2;
  const end = plus ? 50 : 18;
  const size = height > 44 ? 24 : 22;
  return (
    <node {...place} width={width} height={height}>
      <Piece look="pill" width={width} height={height} />
      {text && <Label text={text} size={size} color={color.text.onDarkSoft} align="left" x={height + 8 - edge} />}
      <Label
        name={lab}
        style="number"
        size={height > 44 ? 28 : 24}
        color={ink ?? (text ? color.text.onDarkGold : color.text.onDark)}
        align="right"
        x={edge - end}
        width={width - height - end - 6 - (text ? worded(text).length * size + 4 : 0)}
      />
      {inside ? (
        <Icon name="iconSpr" icon={icon} size={height - 8} x={height / 2 - edge} />
      ) : (
        <Sticker name="iconSpr" icon={icon} size={height} x={height / 2 - edge + (height > 44 ? -2 : 2)} />
      )}
      {plus && <RoundButton name={plus} glyph="plus" tone="green" diameter={46} x={edge - 22} />}
    </node>
  );
}
interface CounterProps extends Place {
  icon?: string;
  lab?: string;
  text?: string;
  /** The icon keeps within the pill. */
  inside?: boolean;
  /** Name of the plus button's node. */
  plus?: string;
}

/** The time that is left, on dark ground. */
export const Countdown = ({ name = 'timeLab', width = 152, ...place }: Place) => (
  <node width={width} height={44} {...place}>
    <Piece look="pill" width={width} height={44} />
    <Icon icon="stopwatch" size={34} x={24 - width / 2} />
    <Label name={name} style="number" size={24} color={color.text.onDarkGold} x={16} width={width - 52} />
  </node>
);
