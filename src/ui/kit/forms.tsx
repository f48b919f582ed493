import { at, EditBox, part, Toggle } from '../../engine';
import { color, type Place, size } from './look';
import { Piece } from './pictures';
import { Label } from './text';

/** More than any name or code has. Whoever pastes a whole article would send more than servers take, and lose his line. */
const LONGEST = 100;

/** A text field. */
export const Input = ({
  name,
  hint = '',
  maxLength = LONGEST,
  lines = 'single' as EditBox['lines'],
  width = 420,
  height = size.input,
  ...place
}: InputProps) => (
  <node width={width} height={height} {...place}>
    <Piece look="input" width={width} height={height} />
    <node
      name={name}
      width={width}
      height={height}
      color={color.text.onLight}
      parts={[part(EditBox, { placeholder: hint, maxLength, lines })]}
    />
  </node>
);
interface InputProps extends Place {
  hint?: string;
  maxLength?: number;
  lines?: EditBox['lines'];
}

/** A switch with its caption at the right; the whole line takes the tap. */
export const Switch = ({ text = '', checked = false, width = 240, ...place }: SwitchProps) => (
  <node width={width} height={size.minTouch} {...place} parts={[part(Toggle, { checked, mark: at('on') })]}>
    <Piece look="toggle-off" x={52 - width / 2} />
    <Piece name="on" look="toggle-on" x={52 - width / 2} active={checked} />
    <Label name="lab" text={text} align="left" x={120 - width / 2} />
  </node>
);
interface SwitchProps extends Place {
  text?: string;
  checked?: boolean;
}

/** A box with a tick, and its caption over a picture at the right; the whole line takes the tap, too. */
export const TickBox = ({ text = '', checked = false, width = size.minTouch, ...place }: SwitchProps) => (
  <node width={width} height={size.minTouch} {...place} parts={[part(Toggle, { checked, mark: at('on') })]}>
    <Piece look="check-off" x={(size.minTouch - width) / 2} />
    <Piece name="on" look="check-on" x={(size.minTouch - width) / 2} active={checked} />
    <Label text={text} style="captionOnMap" align="left" x={(size.minTouch - width) / 2 + 36} />
  </node>
);
