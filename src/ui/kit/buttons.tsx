import { Button, part, Sprite } from '../../engine';
import type { Children } from '../../engine/jsx/jsx-runtime';
import { reaching } from '../anchors';
import { color, type Place, size, type Tone } from './look';
import { RedCount, RedPoint } from './marks';
import { Picture, Piece } from './pictures';
import { Label } from './text';

export interface ButtonProps extends Place {
  text?: string;
  /** Name of the caption's node. */
  lab?: string;
  /** large in cards, normal in dialogs, small in rows. */
  scale?: 'large' | 'normal' | 'small';
  redPoint?: boolean;
  children?: Children;
}

const fontFor = (height: number) => (height > 90 ? 36 : height > 76 ? 32 : height > 66 ? 28 : 26);
/** A blank of a sixth of the letters' size. */
const SIXTH = '\u2006';
const WIDTH = { large: 226, normal: 200, small: 136 };

function button(tone: Tone, { text = '', lab = 'lab', scale = 'normal', redPoint, children, ...place }: ButtonProps) {
  const width = place.width ?? WIDTH[scale];
  const height = place.height ?? size.button[scale];
  return (
    <node
      {...place}
      width={width}
      height={height}
      parts={[part(Button), part(Sprite, { path: `ui/btn-${tone}`, sliced: true, sizeMode: 'custom' })]}
    >
      <Label
        name={lab}
        text={text}
        style="button"
        size={fontFor(height)}
        pair={scale === 'large' ? SIXTH : ''}
        y={6}
        width={width - 28}
        outline={color.button[tone].outline}
      />
      {redPoint && <RedPoint x={width / 2 - 8} y={height / 2 - 8} />}
      {children}
    </node>
  );
}

/** The main thing to do; at most one a card. */
export const PrimaryButton = (props: ButtonProps) => button('gold', props);
/** Claim and upgrade. */
export const GainButton = (props: ButtonProps) => button('green', props);
/** Cancel, go there, details. */
export const SecondaryButton = (props: ButtonProps) => button('blue', props);
/** Leave and delete; always asks again. */
export const DangerButton = (props: ButtonProps) => button('red', props);

type Glyph = 'close' | 'plus' | 'minus' | 'back' | 'next' | 'help' | 'menu' | 'up';

/** How far the words below a round button reach. */
const CAPTION = 24;

/** A round button with a glyph. The touch area is never smaller than a finger, and its caption belongs to it. */
export const RoundButton = ({ tone = 'blue', glyph, diameter = size.roundButton, text, ...place }: RoundProps) => {
  const touched = Math.max(diameter, size.minTouch);
  return (
    <node
      {...place}
      width={touched}
      {...reaching(touched / 2, touched / 2 + (text ? CAPTION : 0))}
      parts={[part(Button)]}
    >
      <Piece look={`round-${tone}`} width={diameter} height={(diameter * 76) / 72} />
      <Piece
        name="glyphSpr"
        look={`i-${glyph}`}
        y={2}
        width={Math.max(34, diameter * 0.62)}
        height={Math.max(34, diameter * 0.62)}
      />
      {text && <Label name="lab" text={text} style="captionOnMap" y={-diameter / 2 - 10} />}
    </node>
  );
};
interface RoundProps extends Place {
  tone?: Tone;
  glyph: Glyph;
  diameter?: number;
  /** On the map. */
  text?: string;
}

/** The way out. */
export const CloseButton = ({ name = 'closeBut', ...place }: Place) => (
  <RoundButton name={name} glyph="close" tone="red" diameter={76} {...place} />
);

/** Back and on, as far from the middle of what they turn. */
export const Arrows = ({ back = 'leftBut', next = 'rightBut', x, y, diameter }: ArrowsProps) => (
  <>
    <RoundButton name={back} glyph="back" tone="gold" diameter={diameter} x={-x} y={y} />
    <RoundButton name={next} glyph="next" tone="gold" diameter={diameter} x={x} y={y} />
  </>
);
interface ArrowsProps {
  /** Names of the buttons. */
  back?: string;
  next?: string;
  x: number;
  y?: number;
  diameter?: number;
}

/** An icon of 76 with its outline. */
const STICKER = 100;

/** An icon on the map with its caption, and room for a red point or a count. */
export const IconButton = ({ icon, path, text = '', count, children, ...place }: IconButtonProps) => (
  <node width={size.iconButton} height={112} {...place} parts={[part(Button)]}>
    <Picture name="spr" path={path ?? `sticker/${icon}`} size={STICKER} y={14} />
    <Label name="lab" text={text} style="captionOnMap" y={-34} />
    {count ? <RedCount x={32} y={43} /> : <RedPoint x={32} y={43} />}
    {children}
  </node>
);
interface IconButtonProps extends Place {
  icon?: string;
  path?: string;
  text?: string;
  count?: boolean;
  children?: Children;
}
