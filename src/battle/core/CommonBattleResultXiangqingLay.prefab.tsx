import { prefab } from '../../engine';
import { Column, color, Head, Label, ListRow, type Place, Popup, Row } from '../../ui/kit';
import { CommonBattleResultXiangqingLay } from './CommonBattleResultXiangqingLay';

const Value = ({ text, lab, width, ...place }: Place & { text: string; lab: string; width: number }) => (
  <node width={width} height={40} {...place}>
    <Label text={text} size={23} color={color.text.onLightSoft} align="left" x={-width / 2} />
    <Label name={lab} style="number" size={25} align="left" x={70 - width / 2} width={width - 72} />
  </node>
);

/** Somebody who defended the seat. */
const Defender = ({ number }: { number: number }) => (
  <ListRow name={`renwu${number}`} height={116}>
    <Head side={92} x={-260} y={2} />
    <Value text="等级：" lab="dengjiLab" width={200} x={-88} y={23} />
    <Value text="能力：" lab="nengliLab" width={230} x={180} y={23} />
    <Value text="资质：" lab="zizhiLab" width={200} x={-88} y={-20} />
    <Value text="座驾：" lab="zuojiaLab" width={230} x={180} y={-20} />
  </ListRow>
);

/** Who it was that one has fought. */
export default prefab('prefabs/COMMON_battleResultXiangqingLay', () => (
  <Popup component={CommonBattleResultXiangqingLay} text="战斗详情" height={974} gap={10} close="guanbiBut">
    <ListRow look="row-1" height={84}>
      <Row width={600} height={60} gap={20}>
        <Value text="对 手：" lab="duishouLab" width={290} y={2} />
        <Value text="家 族：" lab="jiazuLab" width={290} y={2} />
      </Row>
    </ListRow>
    <Column width={638} height={738} gap={8}>
      {[1, 2, 3, 4, 5, 6].map(number => (
        <Defender number={number} />
      ))}
    </Column>
  </Popup>
));
