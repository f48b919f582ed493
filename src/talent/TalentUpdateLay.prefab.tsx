/*
 * Lays out the popup in which an owned talent is raised: portrait and figures above, then the card
 * for the next level, the tabs and the face they choose. TalentUpdateLay binds the parts by name,
 * among them stars, tabs and the arrows, whose names come from the pieces themselves. LevelCard
 * sits on its own row and finds there the switch, cost and button it works with.
 */
import { part, prefab } from '../engine';
import {
  AllStars,
  Arrows,
  Column,
  GainButton,
  Hero,
  Icon,
  IconButton,
  Label,
  ListRow,
  Picture,
  Plate,
  Popup,
  Row,
  Stage,
  Stat,
  Switch,
} from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { LevelCard, UP_X } from './LevelCard';
import { Colleagues, FACE, Skills, Vehicle } from './TalentFaces';
import { TalentUpdateLay } from './TalentUpdateLay';

/**
 * The order is fixed by talentUpdateType, whose values are one higher than the places here:
 * skills, vehicle, colleagues. TalentUpdateLay hides tabs and picks faces by that number, so a tab
 * moved here would open the wrong face.
 */
const TABS = ['RC_shengjiLay_jinengBut_lab1', 'RC_shengjiLay_zuojiaBut_lab1', 'RC_shengjiLay_tonghangBut_lab1'];

/**
 * The three faces lie on top of each other in one stage of FACE size and follow the order of the
 * tabs, though the component tells them apart by name.
 */
export default prefab('prefabs/RC_shengjiLay', () => (
  <Popup component={TalentUpdateLay} text="人才详情" height={1166} help="helpBut">
    <Hero name="heroSpr" quality={4} height={452} light={-90}>
      <Picture name="bodySpr" x={-91} y={-22} />
      <IconButton name="jobBut" path="" x={-265} y={165} />
      <Picture name="vehicleSpr" size={130} x={-248} y={-120} />
      <AllStars x={-90} y={-126} />
      <Plate lab="nameLab" size={34} width={260} height={58} x={-97} y={-181} />
      <Arrows x={317} y={4} diameter={66} />
      <Picture name="badgeSpr" width={150} height={47} x={178} y={190} />
      <Stat text="等级" lab="levelLab" x={178} y={126} />
      <Stat text="资质" lab="aptLab" x={178} y={56} />
      <Stat text="能力" lab="abilityLab" x={178} y={-14} />
      <Stat text="赚速" lab="speedLab" x={178} y={-84} />
      <ListRow width={236} height={98} x={178} y={-171}>
        <Label name="descLab" size={20} wrap width={222} height={90} y={2} />
      </ListRow>
    </Hero>
    <ListRow name="levelCard" height={112} parts={[part(LevelCard)]}>
      <Switch name="tenTog" text="RC_shengjiLay_tenUpdateTog_Lab" x={-178} />
      <Row name="costLay" height={56} gap={8}>
        <Icon icon="experience" size={52} />
        <Column gap={0} align="start">
          <Label name="heldLab" style="number" size={27} />
          <Label name="costLab" style="number" size={23} soft />
        </Column>
      </Row>
      <GainButton name="shengjiBut" text="升级" scale="large" width={196} x={UP_X} redPoint />
      <Label name="fullLab" text="RC_shengjiLay_bukeLab" style="heading" soft />
    </ListRow>
    <Segments texts={TABS} />
    <Stage {...FACE}>
      <Skills />
      <Vehicle />
      <Colleagues />
    </Stage>
  </Popup>
));
