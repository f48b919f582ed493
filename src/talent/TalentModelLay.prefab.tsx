import { part, prefab } from '../engine';
import { Icon, Label, TalentCard } from '../ui/kit';
import { TalentModelLay } from './TalentModelLay';

const CARD = { width: 168, height: 242 };
/** Before each card, and behind the last one in a row, where its red point reaches. */
export const GAP = 10;
export const CELL = { width: GAP + CARD.width, height: 290 };

/** Somebody in a roster. */
export const TalentModel = () => (
  <node {...CELL}>
    <TalentCard name="card" {...CARD} x={GAP / 2} y={14} parts={[part(TalentModelLay)]}>
      <Icon name="carSpr" icon="garage" size={44} x={58} y={82} active={false} zOrder={1} />
      <Label name="aptLab" style="number" size={22} soft y={-140} width={CARD.width} />
    </TalentCard>
  </node>
);

export default prefab('prefabs/talentModelLay', () => <TalentModel />);
