/*
 * Lays out the damage popup with its two pages, the ranking and the blows. Both pages have the
 * same height of 940, and the component makes one of them active at a time. The node names are the
 * contract with that component: it finds the labels and sprites of a row by them, so a renamed
 * node must be renamed there too.
 */
import { prefab } from '../engine';
import { color, Icon, Label, List, ListRow, Member, Popup, Row, Stage, Stamp, Standing } from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { UnionBossHarm } from './UnionBossHarm';

/**
 * Shared by both kinds of row and the player's own line, so the same label name is filled in each.
 * It is anchored at its right edge, which keeps the numbers flush however long they are.
 */
const Damage = ({ y = 0, size = 32 }) => (
  <Row anchorX={1} height={44} gap={6} x={298} y={y}>
    <Icon icon="collision" size={36} />
    <Label name="damageLab" style="number" size={size} color={color.bad.onLight} />
  </Row>
);

/**
 * The stage is 10 higher than the row in it, which leaves a gap between neighbours.
 */
const Ranked = () => (
  <Stage height={142}>
    <ListRow name="ground" height={132}>
      <Standing x={-268} />
      <Member x={-218} width={376} />
      <Damage y={-23} />
    </ListRow>
  </Stage>
);

/**
 * The stamp starts hidden and is switched for each blow when the row is filled.
 */
const Blow = () => (
  <Stage height={176}>
    <ListRow height={166}>
      <Member x={-298} y={26} width={376} />
      <Stamp name="killSpr" text="击杀" width={112} x={232} y={38} active={false} />
      <Icon icon="staff" size={32} x={-280} y={-54} />
      <Label name="talentsLab" size={23} soft align="left" x={-256} y={-54} width={380} />
      <Damage y={-50} size={30} />
    </ListRow>
  </Stage>
);

/** Who hurt the monster most, and every blow it took. */
export default prefab('prefabs/JIAZ_shanghaijiluLay', () => (
  <Popup component={UnionBossHarm} title="titleLab" text="伤害记录" height={1160}>
    <Segments texts={['排名', '记录']} />
    <Stage name="rank" height={940}>
      <List name="list" height={810} y={65} empty={{ icon: 'ranks', text: '还没有人上榜' }}>
        <Ranked />
      </List>
      <ListRow name="own" look="row-own" height={112} y={-412}>
        <Label name="rankLab" style="number" size={38} color={color.good.onLight} x={-256} width={104} />
        <Label name="nameLab" size={28} align="left" x={-188} width={250} />
        <Damage />
      </ListRow>
    </Stage>
    <List name="records" height={940} empty={{}}>
      <Blow />
    </List>
  </Popup>
));
