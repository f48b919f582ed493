import { part, prefab } from '../engine';
import {
  Column,
  ColumnTitle,
  color,
  Foot,
  Full,
  Head,
  Header,
  Icon,
  Label,
  List,
  ListRow,
  PAPER,
  Picture,
  Piece,
  Row,
  Stage,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { FamousHistoryLay } from './FamousHistoryLay';

/** Who holds the hall now, with the best talent and its car. */
const Holder = () => (
  <node name="topPanel" y={330}>
    <Picture name="manSpr" width={270} height={306} x={-124} y={8} />
    <Picture name="vehicleSpi" size={350} x={150} y={-34} />
    <Piece name="infoLay" look="row-1" width={PAPER} height={128} y={-196}>
      <Head name="headIcon" side={100} x={-288} y={2} />
      <Column anchorX={0} x={-224} y={2} height={108} gap={0} align="start">
        <Label name="nameLabel" size={30} align="left" width={380} />
        <Label name="titleLabel" size={22} color={color.quality[4].deep} />
        <Label name="unionLabel" size={22} soft />
      </Column>
      <Column anchorX={1} x={326} y={2} height={96} gap={10} align="end">
        <Label name="likesLbl" style="number" size={27} color={color.bad.onLight} />
        <Row height={32} gap={4}>
          <Icon icon="location" size={28} />
          <Label name="locationLabel" size={22} soft />
        </Row>
      </Column>
    </Piece>
  </node>
);

/** All who have ever held the hall, below the one who holds it now. */
export default prefab('prefabs/MR_famousHistoryLay', () => (
  <Full name="FamousHistoryLay" parts={[part(FamousHistoryLay), part(FullPage)]}>
    <Picture path="stage/fameHall" />
    <Foot top={90} gap={4}>
      <Stage width={PAPER} height={36}>
        <ColumnTitle text="玩家昵称" align="left" x={-238} />
        <ColumnTitle text="名人时期" x={96} />
        <ColumnTitle text="人气" x={278} />
      </Stage>
      <List name="history" width={730} height={654} grows empty={{ icon: 'ranks', text: '还没有人上榜' }}>
        <Stage width={730} height={144}>
          <ListRow width={PAPER} height={134}>
            <Head name="headIcon" side={100} x={-288} y={2} />
            <Label name="nameLabel" size={28} align="left" x={-222} width={210} />
            <Label name="timeLabel" style="number" size={25} soft x={96} />
            <Label name="likesLabel" style="number" size={30} color={color.bad.onLight} x={278} width={110} />
          </ListRow>
        </Stage>
      </List>
    </Foot>
    <Holder />
    <Header title="titleLbl" text="财富领袖" close="guanbiBut" />
  </Full>
));
