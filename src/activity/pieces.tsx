import { part } from '../engine';
import { GainButton, Label, ListRow, Progress, Stamp } from '../ui/kit';
import { Prizes } from '../ui/widgets/pieces';
import { ProgressRow } from '../ui/widgets/rows';

/** A tier: what is asked, how far it is, up to five prizes, and the way to them. `isLasting` keeps the taken button. */
export const TierRow = ({ width, isLasting = false }: { width: number; isLasting?: boolean }) => {
  const right = width / 2 - 108;
  const side = Math.min(78, (width - 276) / 5);
  return (
    <node width={width} height={176} parts={[part(ProgressRow)]}>
      <ListRow name="ground" width={width} height={166} />
      <Label name="titleLab" size={27} align="left" x={24 - width / 2} y={53} width={width - 250} />
      <Prizes count={5} side={side} gap={6} x={34 - width / 2 + 2.5 * side} y={-21} />
      <Progress name="progress" width={178} height={30} x={right} y={52} />
      <GainButton name="claimBut" text="领取" width={170} height={76} x={right} y={-22} redPoint />
      {!isLasting && <Stamp name="doneSpr" text="已领取" x={right} y={-22} />}
    </node>
  );
};
