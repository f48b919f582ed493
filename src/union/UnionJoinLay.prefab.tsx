import { prefab } from '../engine';
import {
  ColumnTitle,
  color,
  DangerButton,
  GainButton,
  Head,
  Label,
  List,
  ListRow,
  Popup,
  Stage,
  Switch,
  Value,
} from '../ui/kit';
import { UnionJoinLay } from './UnionJoinLay';

const Applicant = () => (
  <Stage height={140}>
    <ListRow height={130}>
      <Head side={100} x={-254} y={2} />
      <Label name="nameLab" size={28} align="left" x={-190} y={22} width={190} />
      <Label name="titleLab" size={22} color={color.quality[4].deep} align="left" x={-201} y={-22} width={204} />
      <Label name="speedLab" size={22} align="left" x={10} y={2} width={146} />
      <GainButton name="tongyiBut" text="同 意" width={140} height={80} x={234} y={2} />
    </ListRow>
  </Stage>
);

/** Who knocks at the door. */
export default prefab('prefabs/JIAZ_ruzushenqingLay', () => (
  <Popup component={UnionJoinLay} title="titleLab" text="JIAZ_shenqingBut_Lab" height={1120}>
    <Switch name="suijiTog" text="*允许其他玩家随机加入：" width={620} checked />
    <Stage height={34}>
      <ColumnTitle text="玩家昵称" align="left" x={-190} />
      <ColumnTitle text="赚钱速度" align="left" x={10} />
    </Stage>
    <List name="list" height={746} empty={{ icon: 'friends', text: '还没有人来申请' }}>
      <Applicant />
    </List>
    <Stage height={90}>
      <Value text="申请人数：" lab="countLab" size={30} anchorX={0} x={-300} />
      <DangerButton name="jujueBut" text="一键拒绝" width={210} height={82} x={206} />
    </Stage>
  </Popup>
));
