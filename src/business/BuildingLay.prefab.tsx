import { Button, part, prefab } from '../engine';
import {
  Card,
  Condition,
  Cost,
  Counter,
  color,
  Fact,
  GainButton,
  Growth,
  Icon,
  Label,
  Picture,
  Plate,
  Popup,
  PrimaryButton,
  RoundButton,
  Stage,
  Switch,
} from '../ui/kit';
import { standing } from '../ui/standing';
import { Segments } from '../ui/widgets/pieces';
import { Dispatch, Locked, Looks } from './BuildingFaces';
import { BuildingLay } from './BuildingLay';
import { StaffCard } from './StaffCard';
import { UpgradeCard } from './UpgradeCard';

/** Where the facts of a card begin, and the middle of its price and button. */
const [LEFT, RIGHT] = [-295, 182];

const Hero = () => (
  <Stage width={638} height={324}>
    <Picture path="stage/meadow" />
    <Picture name="buildSpr" {...standing('building')} width={331} height={337} y={-79} />
    <Plate lab="levelLab" size={28} x={-249} y={124} />
    <RoundButton name="looksBut" glyph="up" text="外观" x={271} y={114} />
    <node name="detailBut" width={388} height={72} y={-133} parts={[part(Button)]}>
      <Counter lab="speedLab" text="JZ_jianzhuLay_jianzhuchanchuLab" width={388} height={58} />
    </node>
  </Stage>
);

export default prefab('prefabs/JZ_jianzhuLay', () => (
  <Popup component={BuildingLay} title="titleLab" height={1038} gap={18} help="helpBut" over={<Looks />}>
    <Hero />
    <Locked />
    <Segments texts={['建筑基础', '人才派遣']} />
    <Card name="upgradeCard" text="JZ_jianzhuLay_jianzhudengjiLab" height={220} parts={[part(UpgradeCard)]}>
      <Growth now="nowLab" next="nextLab" x={LEFT} y={18} />
      <Condition name="staffCondition" x={LEFT} y={-46} />
      <Label
        name="managerHintLab"
        text="JZ_full_level_manager_system"
        size={20}
        color={color.text.onLightHint}
        align="left"
        x={LEFT}
        y={-82}
      />
      <Cost name="levelCost" icon="material" need="needLab" x={RIGHT} y={56} />
      <GainButton name="shengjiBut" text="升级" scale="large" x={RIGHT} y={-35} />
    </Card>
    <Card name="topLevelCard" text="JZ_jianzhuLay_jianzhudengjiLab" height={220}>
      <Icon icon="ranks" size={92} x={-240} y={-22} />
      <Label name="descriptionLab" align="left" wrap width={450} x={-170} y={-22} />
    </Card>
    <Card name="staffCard" text="招募员工" height={250} parts={[part(StaffCard)]}>
      <Fact icon="staff" lab="staffLab" text="JZ_jianzhuLay_shuliangLab" x={LEFT} y={18} />
      <Switch name="selectLianTog" text="JZ_jianzhuLay_selectLianTog_lab" x={-175} y={-75} />
      <node name="tenCoverBut" width={240} height={72} x={-175} y={-75} parts={[part(Button)]} />
      <Cost lab="staffPriceLab" x={RIGHT} y={47} />
      <PrimaryButton name="zhaomuBut" text="招募" scale="large" x={RIGHT} y={-44} />
    </Card>
    <Dispatch />
  </Popup>
));
