import { Component, prefab } from '../../src/engine';
import {
  Card,
  Condition,
  Cost,
  Counter,
  Fact,
  GainButton,
  Growth,
  Picture,
  Plate,
  Popup,
  PrimaryButton,
  RoundButton,
  Stage,
  Switch,
} from '../../src/ui/kit';
import { Segments } from '../../src/ui/widgets/pieces';

class BuildingPage extends Component {}

/** A popup of the kind "one thing with actions": its picture, then cards with facts, price and button. */
export default prefab('gallery/building', () => (
  <Popup component={BuildingPage} title="titleLab" text="汉堡店" height={1038} gap={18} help="helpBut">
    <Stage width={638} height={324}>
      <Picture path="stage/meadow" />
      <Plate lab="levelLab" text="Lv36" size={28} x={-249} y={124} />
      <RoundButton glyph="up" text="外观" x={271} y={114} />
      <Counter name="earning" text="建筑赚钱" width={388} height={58} y={-133} />
    </Stage>
    <Segments texts={['建筑基础', '人才派遣']} />
    <Card text="建筑升级加成" height={220}>
      <Growth now="nowLab" next="nextLab" x={-295} y={18} />
      <Condition name="condition" text="员工达到400人" x={-295} y={-59} />
      <Cost name="upgrade" icon="material" need="needLab" x={182} y={56} />
      <GainButton text="升级" scale="large" x={182} y={-35} />
    </Card>
    <Card text="招募员工" height={250}>
      <Fact icon="staff" lab="staffLab" text="员工数量" x={-295} y={18} />
      <Switch text="十连招" checked x={-175} y={-75} />
      <Cost name="staff" x={182} y={47} />
      <PrimaryButton text="招募" scale="large" x={182} y={-44} />
    </Card>
  </Popup>
));
