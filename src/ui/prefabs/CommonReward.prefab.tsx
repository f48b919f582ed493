import { prefab } from '../../engine';
import { Column, DialogButtons, DialogText, GoodsCell, Popup, Row } from '../kit';
import { RewardLay } from '../RewardLay';

const CELLS = [1, 2, 3, 4, 5];

const Line = ({ name }: { name: string }) => (
  <Row name={name} width={600} height={108} gap={12}>
    {CELLS.map(cell => (
      <GoodsCell name={`iconSpf${cell}`} />
    ))}
  </Row>
);

export default prefab('prefabs/CommonReward', () => (
  <Popup component={RewardLay} height={590} title="titleLab" text="GK_Tip" close="guanbiBut" isClose={0} gap={24}>
    <DialogText height={120} />
    <Column name="iconLay" width={600} height={232} gap={14}>
      <Line name="iconLay1" />
      <Line name="iconLay2" />
    </Column>
    <DialogButtons />
  </Popup>
));
