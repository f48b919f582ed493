/*
 * Lays out the player's popup from top to bottom: identity, earnings, three switches, the field
 * for codes, the group line and the button for changing account. Small builders draw the repeated
 * pieces, and the names passed to them are those under which PlayerInfoLay binds its nodes, so a
 * name changed here must change there too. Labels without a text here are filled by that screen.
 * Both cards hold a picture named spr, which the screen therefore looks up below each card.
 */
import { Button, part, prefab } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import {
  Badge,
  color,
  GainButton,
  Head,
  Hero,
  Icon,
  Input,
  Label,
  ListRow,
  Picture,
  Piece,
  type Place,
  RedPoint,
  Rich,
  Row,
  SecondaryButton,
  SnugPopup,
  size,
  Value,
} from '../ui/kit';
import { PlayerInfoLay } from './PlayerInfoLay';
import { SettingSwitch } from './SettingSwitch';

/** A round button with an icon in place of a glyph. */
const Tool = ({ icon, ...place }: Place & { icon: string }) => (
  <node {...place} width={72} height={72} parts={[part(Button)]}>
    <Piece look="round-blue" width={56} height={59} />
    <Icon icon={icon} size={34} y={3} />
    <RedPoint x={22} y={22} />
  </node>
);

/** One thing that is known about the player, with what changes it at its end. Its touch area reaches to the next one. */
const Known = ({
  icon,
  name,
  lab,
  y,
  children,
}: {
  /**
   * Drawn 36 wide around x -176, so it reaches from -194 to -158. That keeps it inside the left
   * end of the pill at -205 and clear of the text, which starts at -148.
   */
  icon: string;
  /**
   * Goes on the outer node that carries the Button, so a tap anywhere on the strip counts and not
   * just one on the text. PlayerInfoLay hangs its handlers on idBgSpr2 and addressSpr for this
   * reason.
   */
  name: string;
  /**
   * Names the label inside, which the screen fills. It is 272 wide from x -148 and so ends at 124,
   * short of the pencil, whose 72 wide button around 176 begins at 140. A wider label would run
   * under it.
   */
  lab: string;
  /**
   * The two strips stand at -20 and -84, which is 64 apart and just the height of the node. Their
   * touch areas therefore meet without overlapping, although the pills are only 50 high. A third
   * strip would belong at -148.
   */
  y: number;
  /**
   * Drawn last and so above the pill and the text. The houses strip has a mere arrow here, but the
   * address strip has a button of its own, dingweiBut, which needs a separate handler and can be
   * hidden while the strip stays.
   */
  children?: Children;
}) => (
  <node name={name} width={410} height={64} x={94} y={y} parts={[part(Button)]}>
    <Piece look="pill" width={410} height={50} />
    <Icon icon={icon} size={36} x={-176} />
    <Label name={lab} style="number" size={25} color={color.text.onDark} align="left" x={-148} width={272} />
    {children}
  </node>
);

/** Who the player is. */
const Identity = () => (
  <Hero height={278} light={-220}>
    <node name="touxiangSpr" x={-220} y={36}>
      <Head side={156} />
      <Piece name="chargeHeadBut" look="row" width={156} height={72} y={-114} parts={[part(Button)]}>
        <Rich text="MAIN_gerenxinxiLay_touxiangSpr_chargeHeadBut" size={24} align="center" />
      </Piece>
    </node>
    <Label name="nameLab" style="title" size={40} align="left" x={-110} y={98} width={244} outline={color.moor.night} />
    <node name="copyBut" width={92} height={size.minTouch} x={188} y={98} parts={[part(Button)]}>
      <Piece look="pill" width={92} height={46} />
      <Rich text="MAIN_gerenxinxiLay_idBgSpr_copyBut" size={24} align="center" />
    </node>
    <Tool name="gaimingBut" icon="pencil" x={270} y={98} />
    <Row anchorX={0} height={46} gap={14} x={-110} y={42}>
      <Badge width={204} height={44} />
      <Label name="uidLabel" style="number" size={24} color={color.text.onDarkSoft} />
    </Row>
    <Known icon="houses" name="idBgSpr2" lab="idLab2" y={-20}>
      <Piece look="i-next" width={34} height={34} x={178} />
    </Known>
    <Known icon="location" name="addressSpr" lab="addressLab" y={-84}>
      <Tool name="dingweiBut" icon="pencil" x={176} y={2} />
    </Known>
  </Hero>
);

/**
 * One line of the earnings card, a caption with a value in green. The left edge is fixed at -293,
 * in line with the total and the speed above, so that only the height differs between lines: -40
 * and -82, or 42 apart. The screen finds the value by lab and fills dianjiLab from the mansion's
 * record and lixianLab from a constant.
 */
const Figure = ({ text, lab, y }: { text: string; lab: string; y: number }) => (
  <Value text={text} lab={lab} ink={color.good.onLight} anchorX={0} x={-293} y={y} />
);

/** A card that earns on; pale until it is bought. */
const Pass = ({ name, path, x }: { name: string; path: string; x: number }) => (
  <node name={name} x={x} y={-80}>
    <Picture name="spr" path={path} width={108} height={77} />
  </node>
);

/** What he earns, and what adds to it. */
const Earnings = () => (
  <ListRow height={292}>
    <Row anchorX={0} height={40} gap={8} x={-297} y={108}>
      <Icon icon="speed" size={38} />
      <Label text="MAIN_gerenxinxiLay_zongzhuanqianLab" size={26} />
    </Row>
    <Label
      name="zongLab"
      style="number"
      size={46}
      color={color.quality[4].deep}
      align="left"
      x={-293}
      y={56}
      width={330}
    />
    <Rich name="speedRit" size={23} x={-293} y={2} anchorX={0} />
    <Figure text="MAIN_gerenxinxiLay_dianjiLab" lab="dianjiLab" y={-40} />
    <Figure text="MAIN_gerenxinxiLay_lixianLab" lab="lixianLab" y={-82} />
    <Piece look="well" width={256} height={256} x={171} y={3}>
      <Rich name="additionRit" size={24} x={-104} y={44} anchorX={0} />
      <Pass name="zhoukaSpr" path="stage/weekCard" x={-60} />
      <Pass name="zhongshenkaSpr" path="stage/lifelongCard" x={60} />
      <Label name="zhoukaLab" style="badge" size={20} x={-60} y={-102} />
    </Piece>
  </ListRow>
);

/** A switch whose track is a picture that the screen changes; the knob slides by 38. */
const Choice = ({ name, text, icon, x }: { name: string; text: string; icon: string; x: number }) => (
  <node name={name} x={x} parts={[part(SettingSwitch)]}>
    <Row height={34} gap={6} y={32}>
      <Icon icon={icon} size={32} />
      <Label text={text} size={24} />
    </Row>
    <node name="yinyueSpr" width={140} height={72} y={-22} parts={[part(Button)]}>
      <Picture name="track" path="myGui/common/common_btn_03" />
      <Piece name="btn" look="knob" x={38} />
    </node>
  </node>
);

/** A popup about the player himself: who he is, what he earns, and how he likes to play. */
export default prefab('prefabs/MAIN_gerenxinxiLay', () => (
  <SnugPopup
    component={PlayerInfoLay}
    title="biaotiLab"
    text="MAIN_gerenxinxiLay_biaotiBgSpr_biaotiLab"
    close="guanbiBut"
    width={size.popup.width}
  >
    <Identity />
    <Earnings />
    <ListRow height={132}>
      <Choice name="yinyueLab" text="MAIN_gerenxinxiLay_yinyueLab" icon="music" x={-212} />
      <Choice name="yinxiaoLab" text="MAIN_gerenxinxiLay_yinxiaoLab" icon="sound" x={0} />
      <Choice name="cheduiLab" text="MAIN_gerenxinxiLay_cheduiLab" icon="garage" x={208} />
    </ListRow>
    <ListRow name="duihuanmaSpr" height={100}>
      <Label text="MAIN_gerenxinxiLay_bottomLay_duihuanmaLab" size={26} align="left" x={-295} />
      <Input name="edb" width={336} height={68} x={-32} />
      <GainButton name="duihuanBut" text="MAIN_gerenxinxiLay_bottomLay_duihuanLab" width={152} height={72} x={226} />
    </ListRow>
    <ListRow name="qqLay" height={92}>
      <Label name="qqLab" size={22} soft align="left" x={-295} width={420} height={60} wrap />
      <SecondaryButton name="fuzhiBut" text="MAIN_gerenxinxiLay_qqLay_fuzhiBut_Lab" width={152} height={72} x={226} />
    </ListRow>
    <SecondaryButton name="changeAcount" text="MAIN_gerenxinxiLay_changeAcount_Lab" width={260} height={76} />
  </SnugPopup>
));
