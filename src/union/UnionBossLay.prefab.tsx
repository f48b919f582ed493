import { Button, part, prefab } from '../engine';
import {
  Amount,
  CONTENT,
  color,
  Hero,
  HitPoints,
  Icon,
  Label,
  List,
  ListRow,
  PAPER,
  Picture,
  Piece,
  PrimaryButton,
  Row,
  SecondaryButton,
  SnugPopup,
  Stage,
  Stamp,
  Sticker,
} from '../ui/kit';
import { UnionBossLay } from './UnionBossLay';

/** The frame of a row grows by a twentieth, and back. */
const WIDTH = CONTENT * 1.05;

/** One monster in its den: how much is left of it, what it brings, and what can be done about it now. */
const Boss = () => (
  <ListRow name="boss" height={300}>
    <Piece name="liangSpr" look="select" width={CONTENT} height={300} active={false} />
    <Hero name="den" width={252} height={264} x={-178} y={2}>
      <Picture name="iconSpr" size={252} y={4} />
      <node name="lockSpr" active={false}>
        <Sticker icon="locked" size={76} y={6} />
      </node>
    </Hero>
    <Label name="nameLab" style="heading" align="left" x={-32} y={106} width={240} />
    <HitPoints name="bloodPrb" lab="bloodLab" isRival width={334} height={42} x={136} y={54} />
    <Row anchorX={0} height={44} gap={16} x={-32} y={2}>
      <Amount icon="green-book" lab="expLab" ink={color.good.onLight} />
      <Amount icon="rosette" lab="contributionLab" ink={color.good.onLight} />
    </Row>
    <node name="rewardBut" width={92} height={92} x={262} y={100} parts={[part(Button)]}>
      <Sticker icon="gift" size={60} y={4} />
    </node>
    <SecondaryButton name="recordBut" text="记录" width={130} height={84} x={34} y={-82} />
    <PrimaryButton name="fightBut" text="开 战" width={194} height={84} x={206} y={-82} active={false} />
    <PrimaryButton name="openBut" text="开 启" width={194} height={84} x={206} y={-82} active={false} />
    <PrimaryButton name="reviveBut" text="买 活" width={194} height={84} x={206} y={-82} active={false} />
    <Stamp name="killedSpr" text="已击败" x={210} y={-82} active={false} />
    <Label name="unlockLab" size={28} color={color.quality[4].deep} x={136} y={-82} width={330} active={false} />
  </ListRow>
);

/** The monsters of the union, the one that can be fought in a golden frame. */
export default prefab('prefabs/JIAZ_fubenLay', () => (
  <SnugPopup component={UnionBossLay} title="titleLab" text="JIAZ_fubenSpr_Lab" help="guizeBut" width={PAPER} gap={10}>
    <Row height={44} gap={8}>
      <Icon icon="stopwatch" size={36} />
      <Label text="商会副本重置时间：" size={25} soft />
      <Label name="timeLab" style="number" size={27} color={color.good.onLight} />
    </Row>
    <List name="list" width={WIDTH} height={1010} snug>
      <Stage width={WIDTH} height={316}>
        <Boss />
      </Stage>
    </List>
  </SnugPopup>
));
