import { Component, prefab } from '../../src/engine';
import {
  AllStars,
  Cost,
  DisabledButton,
  GainButton,
  Hero,
  IconButton,
  ItemRow,
  ListRow,
  Picture,
  Plate,
  Popup,
  type Quality,
  RoundButton,
  SecondaryButton,
  Stat,
  Switch,
} from '../../src/ui/kit';
import { Segments } from '../../src/ui/widgets/pieces';

class TalentPage extends Component {}

const Skill = ({ name, quality, path }: { name: string; quality: Quality; path: string }) => (
  <ItemRow name={name} quality={quality} path={path} title="skillLab" note="levelLab" detail="effectLab">
    <GainButton text="升级" height={72} width={150} x={226} redPoint />
  </ItemRow>
);

/** A popup of the kind "one thing with actions" about a person. */
export default prefab('gallery/talent', () => (
  <Popup component={TalentPage} title="titleLab" text="人才详情" height={1146} help="helpBut">
    <Hero quality={4} height={474} light={-90}>
      <Picture path="myGui/singleTalent/500003" x={-91} y={-33} />
      <IconButton icon="briefcase" text="企业家" x={-265} y={165} />
      <AllStars x={-90} y={-126} />
      <Plate lab="nameLab" text="沈清禾" size={34} width={260} height={58} x={-97} y={-181} />
      <RoundButton glyph="back" tone="gold" diameter={66} x={-317} y={4} />
      <RoundButton glyph="next" tone="gold" diameter={66} x={53} y={4} />
      <Stat text="等级" lab="levelLab" x={186} y={174} />
      <Stat text="资质" lab="qualityLab" x={186} y={96} />
      <Stat text="能力" lab="abilityLab" x={186} y={18} />
      <Stat text="赚速" lab="speedLab" x={186} y={-60} />
      <SecondaryButton text="换座驾" width={214} x={186} y={-165} />
    </Hero>
    <ListRow height={116}>
      <Switch text="十连升" checked x={-178} />
      <Cost icon="experience" x={4} />
      <GainButton text="升级" scale="large" width={196} x={203} />
    </ListRow>
    <Segments texts={['技能', '座驾', '缘分']} />
    <Skill name="skill1" quality={4} path="icon/hamburger" />
    <Skill name="skill2" quality={3} path="icon/invest" />
    <ItemRow name="skill3" quality={0} path="icon/notice" title="skillLab" detail="effectLab">
      <DisabledButton text="未解锁" height={72} width={150} x={226} />
    </ItemRow>
  </Popup>
));
