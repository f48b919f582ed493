import { prefab } from '../engine';
import { color, GainButton, Label, List, ListRow, Popup, Rich, Row, Stage, Standing, Value } from '../ui/kit';
import { UnionJoinRank } from './UnionJoinRank';

const LEFT = -212;
/** As far as the button. */
const ROOM = 352;

const Union = () => (
  <Stage width={640} height={135}>
    <ListRow name="ground" height={126}>
      <Standing x={-266} />
      <Row anchorX={0} room={ROOM} x={LEFT} y={38}>
        <Rich name="nameRit" size={27} />
      </Row>
      <Row anchorX={0} height={32} gap={22} room={ROOM} x={LEFT} y={2}>
        <Value text="人数：" lab="countLab" />
        <Value text="总赚速：" lab="speedLab" />
      </Row>
      <Value text="会长：" lab="masterLab" anchorX={0} room={ROOM} x={LEFT} y={-31} />
      <GainButton name="shenqingBut" text="申请加入" scale="small" width={154} height={76} x={226} />
    </ListRow>
  </Stage>
);

export default prefab('prefabs/JIAZ_jiazubangdanLay', () => (
  <Popup component={UnionJoinRank} title="titleLab" text="JIAZ_jiazuLay_bangdanBut_Lab" height={1170}>
    <Label text="点击商会名称可查看详情" size={23} soft />
    <List name="list" width={640} height={892} empty={{ icon: 'union', text: '还没有商会' }}>
      <Union />
    </List>
    <ListRow name="own" look="row-own" height={92}>
      <Value text="商会：" lab="unionLab" value="暂无" anchorX={0} x={-292} y={2} />
      <Value
        text="排名："
        lab="ownRankLab"
        value="未上榜"
        size={30}
        ink={color.good.onLight}
        anchorX={1}
        x={292}
        y={2}
      />
    </ListRow>
  </Popup>
));
