import { prefab } from '../../engine';
import { Amount, CONTENT, Column, ColumnTitle, color, Label, List, ListRow, Medals, Popup, Stage } from '../../ui/kit';
import { TradeWarRankLay } from './TradeWarRankLay';

/** Place, name and server, cleared waves, and what the place is worth. */
const Entry = ({ name = 'modelNode', isOwn = false }: { name?: string; isOwn?: boolean }) => (
  <node name={name} width={CONTENT} height={122}>
    <ListRow name="ground" look={isOwn ? 'row-own' : 'row'} width={CONTENT} height={114} />
    <Medals x={-262} />
    <Label name="rankLab" style="number" size={38} x={-262} width={84} />
    <Label name="nameLab" size={28} align="left" x={-200} y={18} width={200} />
    <Label name="serverLab" style="caption" soft align="left" x={-200} y={-18} />
    <Label name="gateLab" style="number" size={34} color={color.good.onLight} x={72} />
    <Column name="rewardLay" width={150} height={100} gap={4} x={226} align="start">
      <Amount icon="experience" lab="expLab" anchorX={0} room={150} />
      <Amount icon="ship" lab="coinLab" anchorX={0} room={150} />
    </Column>
  </node>
);

/** The board of one section. */
export default prefab('prefabs/MY_TradeWarRankLay', () => (
  <Popup component={TradeWarRankLay} text="richLay_paihangbangLab" height={1178} gap={10}>
    <Stage height={34}>
      <ColumnTitle text="排名" x={-262} />
      <ColumnTitle text="姓名" x={-178} />
      <ColumnTitle text="波数" x={72} />
      <ColumnTitle text="奖励" x={206} />
    </Stage>
    <List name="list" height={880} grows empty={{ icon: 'trade', text: '还没有人击退对手' }}>
      <Entry />
    </List>
    <Entry name="ownRow" isOwn />
  </Popup>
));
