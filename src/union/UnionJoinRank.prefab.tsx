import { prefab } from '../engine';
import { color, GainButton, Label, List, ListRow, Medal, Popup, Rich, Row, Stage } from '../ui/kit';
import { UnionJoinRank } from './UnionJoinRank';

const Fact = ({ text, lab }: { text: string; lab: string }) => (
  <Row height={32} gap={0}>
    <Label text={text} size={22} color={color.text.onLightSoft} />
    <Label name={lab} size={23} />
  </Row>
);

const Union = () => (
  <Stage width={640} height={135}>
    <ListRow name="ground" height={126}>
      {[1, 2, 3].map(place => (
        <Medal name={`medal${place}`} place={place as 1} x={-266} active={false} />
      ))}
      <Label name="rankLab" style="number" size={40} color={color.text.onLightSoft} x={-266} width={80} />
      <Rich name="nameRit" size={27} x={-212} y={32} anchorX={0} />
      <Row anchorX={0} height={32} gap={22} x={-212} y={-6}>
        <Fact text="人数：" lab="countLab" />
        <Fact text="会长：" lab="masterLab" />
      </Row>
      <Row anchorX={0} height={32} gap={0} x={-212} y={-40}>
        <Fact text="总赚速：" lab="speedLab" />
      </Row>
      <GainButton name="shenqingBut" text="申请加入" scale="small" width={154} height={76} x={226} />
    </ListRow>
  </Stage>
);

export default prefab('prefabs/JIAZ_jiazubangdanLay', () => (
  <Popup component={UnionJoinRank} title="titleLab" text="商会榜单" height={1170}>
    <Label text="点击商会名称可查看详情" size={23} color={color.text.onLightSoft} />
    <List name="list" width={640} height={892} empty={{ icon: 'union', text: '还没有商会' }}>
      <Union />
    </List>
    <ListRow name="own" look="row-own" height={92}>
      <Row anchorX={0} height={40} gap={0} x={-292} y={2}>
        <Label text="商会：" size={25} color={color.text.onLightSoft} />
        <Label name="unionLab" text="暂无" size={27} />
      </Row>
      <Row anchorX={1} height={40} gap={0} x={292} y={2}>
        <Label text="排名：" size={25} color={color.text.onLightSoft} />
        <Label name="ownRankLab" text="未上榜" style="number" size={30} color={color.good.onLight} />
      </Row>
    </ListRow>
  </Popup>
));
