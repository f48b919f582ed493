/*
 * Lays out the popup about a talent whom the player doesn't have, from portrait and facts down to
 * skills, way and colleagues. TalentInfoLay binds the nodes by name, so those names are a contract
 * with it. Some of them aren't written on a node here: title and help hand over biaotiLab and
 * helpBut, and Arrows brings leftBut and rightBut by default.
 */
import { prefab } from '../engine';
import {
  Arrows,
  CONTENT,
  Grid,
  Hero,
  Icon,
  Label,
  ListRow,
  Peers,
  Picture,
  Popup,
  Row,
  SecondaryButton,
  SkillLine,
  Stat,
} from '../ui/kit';
import { TalentInfoLay } from './TalentInfoLay';

/**
 * The number of skill lines is the limit of what can be shown: the component walks over the
 * children of skillLay and hides those left over, so a fifth skill would need a fifth line.
 */
export default prefab('prefabs/RC_rencaiLay', () => (
  <Popup component={TalentInfoLay} title="biaotiLab" text="人才详情" height={1142} help="helpBut" gap={12}>
    <Hero name="heroSpr" quality={4} height={442} light={-140}>
      <Picture name="bodySpr" x={-140} y={-17} />
      <Arrows x={317} y={4} diameter={66} />
      <Picture name="badgeSpr" width={160} height={50} x={-222} y={178} />
      <Stat text="ZJ_zuojiaLay_zizhiLab" lab="qualityLab" width={262} x={142} y={166} />
      <ListRow width={262} height={62} x={142} y={92}>
        <Label text="TZ_huodeqiyeLay_hangyeLab" style="caption" soft align="left" x={-113} y={2} />
        <Picture name="jobSpr" size={46} x={-12} y={2} />
        <Label name="jobLab" size={26} align="right" x={115} y={2} width={96} />
      </ListRow>
      <ListRow width={262} height={226} x={142} y={-66}>
        <Label name="descLab" size={24} wrap width={226} y={2} />
      </ListRow>
    </Hero>
    <Grid name="skillLay" width={CONTENT} gap={12}>
      <SkillLine />
      <SkillLine />
      <SkillLine />
      <SkillLine />
    </Grid>
    <ListRow name="wayLay" look="row-1" height={98}>
      <Icon icon="location" size={56} x={-274} y={2} />
      <Label name="wayLab" size={28} align="left" x={-232} width={330} y={2} />
      <SecondaryButton
        name="qianwangBut"
        text="ZJ_huoquzuojiaLay_anniuBut_anniuLab"
        height={72}
        width={182}
        x={211}
        y={2}
      />
    </ListRow>
    <Row name="peersLay" gap={12}>
      <Peers name="lingjunSpr" text="行业领军人才" count={4} columns={2} width={232} side={68} gap={4} />
      <Peers name="tonghangSpr" text="同行人才" count={10} columns={5} width={394} side={68} gap={4} />
    </Row>
  </Popup>
));
