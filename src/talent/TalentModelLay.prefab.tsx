import { part, prefab } from '../engine';
import { Icon, Label, TalentCard } from '../ui/kit';
import { TalentModelLay } from './TalentModelLay';

export const CELL = { width: 178, height: 290 };
const CARD = { width: 168, height: 242 };

/** Somebody in a roster. */
export const TalentModel = () => (
  <node {...CELL}>
    <TalentCard name="card" {...CARD} y={18} parts={[part(TalentModelLay)]}>
      <Icon name="carSpr" icon="garage" size={44} x={58} y={82} active={false} zOrder={1} />
      <Label name="aptLab" style="number" size={22} soft y={-140} width={CARD.width} />
    </TalentCard>
  </node>
);

export default prefab('prefabs/talentModelLay', () => <TalentModel />);
