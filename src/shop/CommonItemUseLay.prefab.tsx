import { prefab } from '../engine';
import { Column, Label, List, PAPER, SnugPopup, Stat } from '../ui/kit';
import { EntryPiece } from '../ui/widgets/pieces';
import { CommonItemUseLay } from './CommonItemUseLay';

const WIDTH = 620;

export default prefab('prefabs/ITEM_danyongLay', () => (
  <SnugPopup component={CommonItemUseLay} text="道具使用" width={PAPER}>
    <Column name="talentLay" gap={8}>
      <Label name="nameLab" style="heading" size={34} />
      <Stat text="能力" lab="abilityLab" width={WIDTH} />
    </Column>
    <Column name="companyLay" gap={4}>
      <Stat text="赚钱速度" lab="speedLab" width={WIDTH} />
      <Stat text="基础赚钱速度" lab="baseLab" width={WIDTH} />
      <Stat text="距下一规模还差" lab="missingLab" width={WIDTH} />
    </Column>
    <List name="items" width={640} height={500} snug>
      <EntryPiece />
    </List>
  </SnugPopup>
));
