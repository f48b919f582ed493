import { prefab } from '../engine';
import { ColumnTitle, color, EmptyState, Label, List, ListRow, Popup, Stage } from '../ui/kit';
import { VehicleRankSingleLay } from './VehicleRankSingleLay';

const HEADS: [text: string, x: number][] = [
  ['ZJ_sancaibangLay_paimingLab', -258],
  ['ZJ_sancaibangLay_nichengLab', -120],
  ['ZJ_sancaibangLay_jineLab', 70],
  ['ZJ_sancaibangLay_chekuLab', 244],
];

/** Who has scattered the most money on parades. */
export default prefab('prefabs/ZJ_sancaibangLay', () => (
  <Popup
    component={VehicleRankSingleLay}
    text="散财榜"
    height={900}
    over={<EmptyState icon="ranks" text="还没有人上榜" y={20} active />}
  >
    <Stage height={36}>
      {HEADS.map(([text, x]) => (
        <ColumnTitle text={text} x={x} />
      ))}
    </Stage>
    <List name="players" width={640} height={628}>
      <Stage width={640} height={78}>
        <ListRow height={70} />
      </Stage>
    </List>
    <ListRow look="row-own" height={92}>
      <Label text="ZJ_sancaibangLay_paimingLab1" size={25} align="left" x={-294} y={1} />
      <Label name="rankLab" style="number" size={30} color={color.good.onLight} align="left" x={-166} y={1} />
      <Label text="ZJ_sancaibangLay_jineLab" size={25} align="left" x={20} y={1} />
      <Label name="moneyLab" style="number" size={30} align="right" x={294} y={1} />
    </ListRow>
  </Popup>
));
