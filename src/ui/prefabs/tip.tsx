import { ClipPlayer, delay, fadeTo, Layout, moveBy, parallel, part, Sprite, sequence } from '../../engine';
import { color, Label } from '../kit';

const appear = parallel(moveBy(0.16, { x: 0, y: 60 }), fadeTo(0.16, 255));
const clip = sequence(appear, delay(2), fadeTo(0.3, 0));

/** The short message: it rises, stays long enough to be read, and fades. */
export const Tip = ({ name }: { name: string }) => (
  <node
    name={name}
    opacity={0}
    parts={[
      part(Sprite, { path: 'ui/tip', sliced: true, sizeMode: 'custom' }),
      part(Layout, { paddingLeft: 36, paddingRight: 36, paddingTop: 14, paddingBottom: 14, fit: true }),
      part(ClipPlayer, { clips: { [name]: clip }, playOnLoad: name }),
    ]}
  >
    <Label name="tip_label" size={28} color={color.text.onDark} />
  </node>
);
