import { Button, ClipPlayer, delay, forever, jumpBy, parallel, part, prefab, scaleTo, sequence } from '../../engine';
import { color, Full, filled, Label, Piece } from '../kit';
import { UILoadingLay } from '../UILoadingLay';

/** Ducks, hops and lands, then waits for its neighbours. */
const hop = (turn: number) =>
  forever(
    sequence(
      delay(turn * 0.16),
      scaleTo(0.09, 1.08, 0.88),
      parallel(jumpBy(0.38, { x: 0, y: 0 }, 44, 1), sequence(scaleTo(0.1, 0.95, 1.08), scaleTo(0.28, 1))),
      scaleTo(0.07, 1.07, 0.92),
      scaleTo(0.1, 1),
      delay((2 - turn) * 0.16 + 0.25),
    ),
  );

const Shop = ({ turn }: { turn: number }) => (
  <Piece
    look={`shop-${turn + 1}`}
    anchorY={0.2}
    x={(turn - 1) * 112}
    parts={[part(ClipPlayer, { clips: { hop: hop(turn) }, playOnLoad: 'hop' })]}
  />
);

export default prefab('prefabs/LOAD_UILoading', () => (
  <Full name="uiloading" parts={[part(UILoadingLay)]}>
    <Full
      name="bg"
      color={color.background.dim}
      opacity={120}
      active={false}
      parts={[filled, part(Button, { pressScale: 1 })]}
    />
    <node name="animation" width={360} height={200} scaleX={1.15} scaleY={1.15} active={false}>
      <Shop turn={0} />
      <Shop turn={1} />
      <Shop turn={2} />
      <Label text="马上就好…" style="captionOnMap" size={28} outline={color.text.outlineMoor} y={-66} />
    </node>
  </Full>
));
