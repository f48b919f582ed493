import { color, Label, Piece, Stage, Tag } from '../ui/kit';

/** At the right of a letter: whether it has been read. */
export const ReadMarks = () => (
  <Stage y={2}>
    <Tag name="state1" text="YJ_youjianLay_Lab" width={120} x={241} />
    <Stage name="state2" x={252} active={false}>
      <Piece look="tick" width={30} height={30} x={-34} />
      <Label text="已读" style="caption" color={color.text.onLightHint} x={12} />
    </Stage>
  </Stage>
);
