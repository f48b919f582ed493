import { prefab } from '../../engine';
import { CONTENT, Column, Head, ListRow, Popup, Value } from '../../ui/kit';
import { CommonBattleResultXiangqingLay } from './CommonBattleResultXiangqingLay';

/** Somebody who defended the seat. */
const Defender = ({ number }: { number: number }) => (
  <ListRow name={`renwu${number}`} height={116}>
    <Head side={92} x={-260} y={2} />
    <Value text="等级：" lab="dengjiLab" anchorX={0} x={-188} y={23} />
    <Value text="ZD_zhandouLay_battleLay_nengliLab" lab="nengliLab" anchorX={0} x={65} y={23} />
    <Value text="资质：" lab="zizhiLab" anchorX={0} x={-188} y={-20} />
    <Value text="座驾：" lab="zuojiaLab" anchorX={0} x={65} y={-20} />
  </ListRow>
);

/** Who it was that one has fought. */
export default prefab('prefabs/COMMON_battleResultXiangqingLay', () => (
  <Popup component={CommonBattleResultXiangqingLay} text="战斗详情" height={974} gap={10} close="guanbiBut">
    <ListRow look="row-1" height={84}>
      <Value text="对 手：" lab="duishouLab" anchorX={0} x={-300} y={2} room={300} />
      <Value text="商 会：" lab="jiazuLab" anchorX={0} x={10} y={2} room={286} />
    </ListRow>
    <Column width={CONTENT} height={738} gap={8}>
      {[1, 2, 3, 4, 5, 6].map(number => (
        <Defender number={number} />
      ))}
    </Column>
  </Popup>
));
