import { prefab } from '../engine';
import {
  Counter,
  color,
  GoodsCell,
  Label,
  List,
  ListRow,
  Picture,
  Popup,
  PrimaryButton,
  Row,
  Stage,
  Stamp,
} from '../ui/kit';
import { UnionBuildingLay } from './UnionBuildingLay';

/** One way to do something for the union today. */
const Option = () => (
  <Stage height={172}>
    <ListRow name="ground" height={162}>
      <GoodsCell name="cell" quality={1} side={126} x={-238} y={2} />
      <Label name="nameLab" style="heading" align="left" x={-160} y={46} width={250} />
      <Label name="effectLab" size={22} soft align="left" wrap width={266} height={60} x={-160} y={-4} />
      <Row anchorX={0} height={38} gap={6} x={-160} y={-52}>
        <Picture name="costSpr" size={36} />
        <Label name="costLab" style="number" size={27} color={color.good.onLight} />
      </Row>
      <PrimaryButton name="buildBut" text="建 设" width={176} height={84} x={214} y={2} />
      <Stamp name="doneSpr" text="已建设" x={214} y={2} active={false} />
    </ListRow>
  </Stage>
);

/** The castle, and five ways to make it finer; each day one. */
export default prefab('prefabs/JIAZ_jiansheLay', () => (
  <Popup component={UnionBuildingLay} title="titleLab" text="商会建设" height={1180}>
    <Stage height={196}>
      <Picture path="stage/works" />
      <Counter name="diamonds" lab="diamondLab" icon="diamond" width={210} x={196} y={62} />
    </Stage>
    <List name="list" height={858}>
      <Option />
    </List>
  </Popup>
));
