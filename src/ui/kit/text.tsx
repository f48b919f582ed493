import { Lang, type TextKey } from '../../core/Lang';
import { Label as EngineLabel, type HorizontalAlign, Outline, type Part, part, RichText } from '../../engine';
import { Caption } from '../layout/Caption';
import { color, type Place, text as styles, type TextStyle } from './look';

interface LabelProps extends Place {
  /** A key of the text table, or a text that stands nowhere else. The same holds for all pieces. */
  text?: string | number;
  style?: TextStyle;
  color?: string;
  /** Stands back behind what it explains, on paper. */
  soft?: boolean;
  /** The tone of what lies beneath; only for white text on buttons, badges and the map. */
  outline?: string;
  size?: number;
  align?: HorizontalAlign;
  /** Letter spacing. */
  spread?: number;
  /** For captions: what stands between two characters, instead of the blanks with which they were typed. */
  pair?: string;
  /** With a width, several lines instead of smaller letters. With a height too, they get smaller until all fit. */
  wrap?: boolean;
  /** Behaviour of its own, such as a countdown. */
  parts?: Part[];
}

/** A key of the text table gives its text; any other text is meant as it stands. */
export const worded = (text: string | number): string => (text === '' ? '' : Lang.get(`${text}` as TextKey));

/** A text of one style. With a width it shrinks to fit, or breaks into lines with `wrap`. */
export function Label({
  text = '',
  style = 'body',
  outline,
  size,
  align,
  spread,
  pair,
  wrap,
  parts = [],
  soft = false,
  color: ink,
  ...place
}: LabelProps) {
  const look = styles[style];
  const onPaper = soft ? color.text.onLightSoft : color.text.onLight;
  const fontSize = size ?? look.size;
  const stroke = (look.stroke * fontSize) / look.size;
  const overflow = place.width === undefined ? 'none' : wrap && place.height === undefined ? 'height' : 'shrink';
  const written = {
    text: worded(text),
    fontSize,
    lineHeight: (look.line * fontSize) / look.size,
    weight: look.weight,
    letterSpacing: spread ?? 0,
    align: align ?? 'center',
    overflow,
    wrap: wrap ?? false,
  } as const;
  return (
    <node
      anchorX={align === 'left' ? 0 : align === 'right' ? 1 : 0.5}
      height={(look.line * fontSize) / look.size}
      color={ink ?? (stroke ? color.text.onDark : onPaper)}
      {...place}
      parts={[
        pair === undefined ? part(EngineLabel, written) : part(Caption, { ...written, gap: pair }),
        ...parts,
        ...(stroke ? [part(Outline, { color: outline ?? color.text.outline, width: stroke / 2 })] : []),
      ]}
    />
  );
}

/** A text with tags of its own. On paper unless a colour says otherwise. */
export function Rich({
  text = '',
  size = styles.body.size,
  align = 'left' as HorizontalAlign,
  color: ink = color.text.onLight,
  ...place
}: Place & { text?: string; size?: number; align?: HorizontalAlign; color?: string }) {
  return (
    <node
      color={ink}
      {...place}
      parts={[
        part(RichText, {
          text: worded(text),
          fontSize: size,
          lineHeight: size + 12,
          maxWidth: place.width ?? 0,
          align,
        }),
      ]}
    />
  );
}
