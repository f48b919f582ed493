import { prefab } from '../engine';
import { color, Label, Moment, Picture, Piece, TapHint } from '../ui/kit';
import { PartySucceedLay } from './PartySucceedLay';

/** The laid table in the light, and below it what to do next. */
export default prefab('prefabs/YH_succeedLay', () => (
  <Moment component={PartySucceedLay} isAnimeShow={false} light={210}>
    <Picture path="stage/podium" scaleX={1.4} scaleY={1.4} y={20} />
    <Picture path="stage/hostTable" y={150} scaleX={1.2} scaleY={1.2} />
    <Picture path="stage/emblemFeast" y={390} />
    <Piece look="bubble" width={620} height={170} y={-174}>
      <Label
        name="tips"
        text="PartySucceedTips"
        size={34}
        color={color.text.onLight}
        wrap
        width={560}
        height={110}
        y={2}
      />
    </Piece>
    <TapHint y={-316} />
  </Moment>
));
