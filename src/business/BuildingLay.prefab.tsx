import { Lang } from '../core/Lang';
import { Button, part, prefab } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import {
  Card,
  Column,
  Condition,
  Cost,
  Counter,
  color,
  Fact,
  GainButton,
  Grid,
  Growth,
  Icon,
  Label,
  Picture,
  Piece,
  Plate,
  Popup,
  PrimaryButton,
  Rich,
  RoundButton,
  Row,
  SecondaryButton,
  Stage,
  Switch,
} from '../ui/kit';
import { standing } from '../ui/standing';
import { Segments } from '../ui/widgets/pieces';
import { BuildingLay } from './BuildingLay';
import { DispatchPage } from './DispatchPage';
import { LockedFace } from './LockedFace';
import { LooksPanel } from './LooksPanel';
import { StaffCard } from './StaffCard';
import { TalentRow } from './TalentSlots';
import { UpgradeCard } from './UpgradeCard';

/** Where the facts of a card begin, and the middle of its price and button. */
const [LEFT, RIGHT] = [-295, 182];

const Hero = () => (
  <Stage width={638} height={324}>
    <Picture path="stage/meadow" />
    <Picture name="buildSpr" {...standing('building')} width={331} height={337} y={-86} />
    <Plate lab="levelLab" size={28} x={-249} y={124} />
    <RoundButton name="looksBut" glyph="up" text="外观" x={271} y={114} />
    <node name="detailBut" width={388} height={72} y={-133} parts={[part(Button)]}>
      <Counter lab="speedLab" text={Lang.get('JZ_jianzhuLay_jianzhuchanchuLab')} width={388} height={58} />
    </node>
  </Stage>
);

/** A line of the conditions: a tick or a cross, what is asked for, and how much of it. */
const Requirement = ({ name, text, caption, children }: RequirementProps) => (
  <Piece name={name} look="well" width={590} height={92}>
    <Piece name="metSpr" look="tick" x={-258} />
    <Piece name="unmetSpr" look="cross" x={-258} />
    <Label name={caption} text={text} size={28} align="left" x={-224} />
    <Row anchorX={1} x={274} height={72} gap={16}>
      <Label name="lab" style="number" size={32} />
      {children}
    </Row>
  </Piece>
);
interface RequirementProps {
  name: string;
  text: string;
  /** Name of the text's node. */
  caption?: string;
  children?: Children;
}

const Locked = () => (
  <node name="lockedFace" width={638} height={574} parts={[part(LockedFace)]}>
    <Card text={Lang.get('JZ_jianzhuLay_jianzaotiaojianLab')} height={406} y={84}>
      <Column y={-26} width={590} height={300} gap={12}>
        <Requirement name="speedCondition" text={Lang.get('JZ_jianzhuLay_lockStrLay_chanjinsuduLab')} />
        <Requirement name="missionCondition" text={Lang.get('JZ_jianzhuLay_lockStrLay_tianshitouziLab')}>
          <SecondaryButton name="missionBut" text="前往" scale="small" />
        </Requirement>
        <Requirement
          name="priceCondition"
          caption="priceLab"
          text={Lang.get('JZ_jianzhuLay_lockStrLay_xiaohaojinbiLab')}
        />
      </Column>
    </Card>
    <PrimaryButton name="jianzaoBut" text="建造" scale="large" width={320} y={-196} />
  </node>
);

const Dispatch = () => (
  <node name="dispatchPage" width={638} height={488} parts={[part(DispatchPage)]}>
    <Card text={Lang.get('JZ_xuanzerencaiLay_paiqianSpr_Lab')} height={250} y={119}>
      <Label name="skillLab" size={24} color={color.good.onLight} align="right" x={295} y={89} />
      <TalentRow name="slots" y={-22} />
    </Card>
    <Card text={Lang.get('JZ_extra_add_rate')} height={220} y={-134}>
      <Rich name="countRit" size={24} anchorX={0} x={LEFT} y={30} />
      <node name="bonusBut" width={340} height={72} x={LEFT} y={-10} anchorX={0} parts={[part(Button)]}>
        <Row anchorX={0} gap={12}>
          <Rich name="bonusRit" size={24} />
          <Piece look="round-blue" width={36} height={38}>
            <Piece look="i-help" width={22} height={22} y={1} />
          </Piece>
        </Row>
      </node>
      <Rich name="qualityRit" size={24} anchorX={0} x={LEFT} y={-62} />
      <PrimaryButton name="pinqingBut" text="派遣" scale="large" x={RIGHT} y={-20} redPoint />
    </Card>
  </node>
);

/** Lies over everything below the hero. */
const Looks = () => (
  <Card
    name="looksPanel"
    text="外观"
    width={656}
    height={596}
    y={-184}
    active={false}
    parts={[part(LooksPanel), part(Button)]}
  >
    <Grid name="looks" width={580} y={-22} gap={10}>
      {[1, 2, 3, 4].map(() => (
        <node width={285} height={250}>
          <Picture name="lookSpr" size={230} y={14} />
          <Plate lab="lookLab" width={96} height={36} y={-104} />
        </node>
      ))}
    </Grid>
    <RoundButton name="looksBackBut" glyph="back" tone="gold" x={266} y={246} />
  </Card>
);

export default prefab('prefabs/JZ_jianzhuLay', () => (
  <Popup component={BuildingLay} title="titleLab" height={1038} gap={18} help="helpBut" over={<Looks />}>
    <Hero />
    <Locked />
    <Segments texts={['建筑基础', '人才派遣']} />
    <Card name="upgradeCard" text={Lang.get('JZ_jianzhuLay_jianzhudengjiLab')} height={220} parts={[part(UpgradeCard)]}>
      <Growth now="nowLab" next="nextLab" x={LEFT} y={18} />
      <Condition name="staffCondition" x={LEFT} y={-46} />
      <Label
        name="managerHintLab"
        text={Lang.get('JZ_full_level_manager_system')}
        size={20}
        color={color.text.onLightHint}
        align="left"
        x={LEFT}
        y={-82}
      />
      <Cost name="levelCost" icon="material" need="needLab" x={RIGHT} y={56} />
      <GainButton name="shengjiBut" text="升级" scale="large" x={RIGHT} y={-35} />
    </Card>
    <Card name="topLevelCard" text={Lang.get('JZ_jianzhuLay_jianzhudengjiLab')} height={220}>
      <Icon icon="ranks" size={92} x={-240} y={-22} />
      <Label name="descriptionLab" align="left" wrap width={450} x={-170} y={-22} />
    </Card>
    <Card name="staffCard" text="招募员工" height={250} parts={[part(StaffCard)]}>
      <Fact icon="staff" lab="staffLab" text={Lang.get('JZ_jianzhuLay_shuliangLab')} x={LEFT} y={18} />
      <Switch name="selectLianTog" text={Lang.get('JZ_jianzhuLay_selectLianTog_lab')} x={-175} y={-75} />
      <node name="tenCoverBut" width={240} height={72} x={-175} y={-75} parts={[part(Button)]} />
      <Cost lab="staffPriceLab" x={RIGHT} y={47} />
      <PrimaryButton name="zhaomuBut" text="招募" scale="large" x={RIGHT} y={-44} />
    </Card>
    <Dispatch />
  </Popup>
));
