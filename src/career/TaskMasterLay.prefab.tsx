import { Mask, part, prefab } from '../engine';
import {
  Confetti,
  color,
  GainButton,
  Heading,
  Hero,
  Label,
  ListRow,
  Picture,
  Popup,
  Progress,
  Row,
  Shine,
  Stage,
} from '../ui/kit';
import { Prizes } from '../ui/widgets/pieces';
import { TaskMasterLay } from './TaskMasterLay';

/** The chapter that the player is in. */
const Chapter = () => (
  <Hero height={326}>
    <Picture path="stage/storyScroll" y={4} />
    <Label name="renwumingLab" text="RW_zhuxianrenwuLay_renwumingLab" size={42} y={82} width={440} height={56} />
    <Row width={470} height={40} gap={0} y={30}>
      <Label name="mubiaoLab" text="RW_zhuxianrenwuLay_mubiaoLab" size={26} soft />
      <Label name="miaoshuLab" size={26} />
    </Row>
    <Progress name="jinduPrb" lab="" fill="gold" width={300} height={36} y={-22} />
    <Label name="jinduLab" style="number" size={36} y={-74} width={380} />
    <Picture name="sealSpr" path="stage/waxSeal" x={214} y={-84} rotation={10} active={false} />
  </Hero>
);

/** One task at a time: what it is about, what it brings, and the one thing to do. Whoever has done it is celebrated. */
export default prefab('prefabs/RW_zhuxianrenwuLay', () => (
  <Popup
    component={TaskMasterLay}
    title="zhuxianrenwuLab"
    text="RW_zhuxianrenwuLay_zhuxianrenwuLab"
    height={814}
    gap={16}
    over={
      <Stage name="joyLay" zOrder={-1} active={false}>
        <Shine y={330} size={1100} />
        <Confetti />
      </Stage>
    }
  >
    <Chapter />
    <ListRow name="jiangliSpr" look="row-1" height={222}>
      <node name="glowSpr" width={628} height={208} y={2} active={false} parts={[part(Mask, { radius: 16 })]}>
        <Picture path="stage/sunbeams" color={color.brass.light} size={900} y={-24} />
        <Picture path="ui/glow" size={560} y={-24} />
      </node>
      <Heading name="jiangliLab" text="RW_zhuxianrenwuLay_jiangliLab" x={-295} y={75} />
      <Prizes count={4} side={130} gap={14} centred y={-22} />
    </ListRow>
    <Stage height={112}>
      <GainButton name="anniuBut" lab="anniuLab" text="领取" scale="large" width={360} height={104} />
    </Stage>
  </Popup>
));
