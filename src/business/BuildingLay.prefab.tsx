/*
 * Lays out the whole building screen as one popup, with the picture on top and the changing part
 * below. The locked face, the cards of the base page and the dispatch page are all in the tree
 * from the start; BuildingLay binds them by name and shows those that fit the building. The names
 * also serve the guides, whose paths are looked up in this tree.
 */
import { Button, part, prefab } from '../engine';
import { anchorOf } from '../ui/anchors';
import {
  Card,
  Condition,
  Cost,
  Counter,
  color,
  Deal,
  Fact,
  Facts,
  GainButton,
  Growth,
  Icon,
  Label,
  Meadow,
  Picture,
  Plate,
  Popup,
  PrimaryButton,
  RoundButton,
  Row,
  Stage,
  Switch,
  size,
} from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { Dispatch, Locked, Looks } from './BuildingFaces';
import { BuildingLay } from './BuildingLay';
import { StaffCard } from './StaffCard';
import { UpgradeCard } from './UpgradeCard';

/**
 * Shared by the stage and by the button laid over the switch, so that the button covers it
 * exactly.
 */
const SWITCH = { width: 240, height: size.minTouch };

/**
 * The speed figure sits inside a button that is 72 high, more than the 58 of the figure itself, so
 * there is more room to tap.
 */
const Building = () => (
  <Meadow>
    <Picture name="buildSpr" {...anchorOf('building')} width={331} height={337} y={-79} />
    <Plate lab="levelLab" size={28} x={-249} y={124} />
    <RoundButton name="looksBut" glyph="up" text="外观" x={271} y={114} />
    <node name="detailBut" width={388} height={72} y={-133} parts={[part(Button)]}>
      <Counter lab="speedLab" text="JZ_jianzhuLay_jianzhuchanchuLab" width={388} height={58} />
    </node>
  </Meadow>
);

/**
 * The segments' order gives the page numbers that BuildingLay compares with, 0 for the base and 1
 * for the talents. The upgrade card and the top level card are both 220 high, so swapping them
 * leaves the staff card where it is.
 */
export default prefab('prefabs/JZ_jianzhuLay', () => (
  <Popup component={BuildingLay} title="titleLab" height={1038} gap={18} help="helpBut" over={<Looks />}>
    <Building />
    <Locked />
    <Segments texts={['建筑基础', '人才派遣']} />
    <Card name="upgradeCard" text="JZ_jianzhuLay_jianzhudengjiLab" height={220} parts={[part(UpgradeCard)]}>
      <Facts>
        <Growth now="nowLab" next="nextLab" />
        <Condition name="staffCondition" />
        <Label
          name="managerHintLab"
          text="JZ_full_level_manager_system"
          size={20}
          color={color.text.onLightHint}
          align="left"
        />
      </Facts>
      <Deal>
        <Cost name="levelCost" icon="material" need="needLab" />
        <GainButton name="shengjiBut" text="升级" scale="large" />
      </Deal>
    </Card>
    <Card name="topLevelCard" text="JZ_jianzhuLay_jianzhudengjiLab" height={220}>
      <Row y={-20} gap={24}>
        <Icon icon="ranks" size={92} />
        <Label name="descriptionLab" align="left" wrap width={450} />
      </Row>
    </Card>
    <Card name="staffCard" text="招募员工" height={250} parts={[part(StaffCard)]}>
      <Facts>
        <Fact icon="staff" lab="staffLab" text="JZ_jianzhuLay_shuliangLab" />
        <Stage {...SWITCH}>
          <Switch name="selectLianTog" text="JZ_jianzhuLay_selectLianTog_lab" />
          <node name="tenCoverBut" {...SWITCH} parts={[part(Button)]} />
        </Stage>
      </Facts>
      <Deal>
        <Cost lab="staffPriceLab" />
        <PrimaryButton name="zhaomuBut" text="招募" scale="large" />
      </Deal>
    </Card>
    <Dispatch />
  </Popup>
));
