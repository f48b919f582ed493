import { Button, Mask, part, prefab, ScrollView, Widget } from '../engine';
import {
  Counter,
  color,
  Full,
  IconButton,
  Label,
  NavBar,
  NavTab,
  Picture,
  Plate,
  Progress,
  RoundButton,
  Row,
  Scrim,
  Spot,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { News, Talk } from './pieces';
import { UnionLay } from './UnionLay';

const GROUNDS = 1500;
const left = { anchorX: 0, anchorY: 1 };

/** Moved by the screen while the map scrolls. What is far away comes first. */
const Land = () => (
  <>
    <Picture name="shanSpr" path="stage/unionPeaks" {...left} y={1120} />
    <Picture name="centerSpr" path="stage/unionWoods" {...left} y={972} />
    <Picture path="stage/unionGrounds" {...left} y={880} />
  </>
);

/** The grounds, seen in the middle first. */
const Map = () => (
  <Full name="mapScv" parts={[part(ScrollView, { horizontal: true, vertical: false, bounce: false })]}>
    <Full name="view" parts={[part(Mask)]}>
      <node
        name="content"
        width={GROUNDS}
        height={1334}
        anchorX={0}
        anchorY={0}
        x={-375}
        parts={[part(Widget, { top: 0, bottom: 0 })]}
      >
        <Land />
        <Spot
          name="unionyanhuiBut"
          path="town/fame"
          what="hall"
          text="JIAZ_yanhuiSpr_Lab"
          board="yanhuiSpr"
          x={215}
          y={560}
          active={false}
        />
        <Spot
          name="unionFightBut"
          path="town/forum"
          what="hall"
          text="商会战"
          board="zhanSpr"
          x={1280}
          y={560}
          active={false}
        />
        <Spot
          name="unionBuildBut"
          path="myGui/singleFamily/union_9"
          what="castle"
          zoom={1.08}
          text="JIAZ_chengbaoSpr_Lab"
          board="chengbaoSpr"
          x={750}
          y={742}
          below={116}
        />
        <Spot
          name="unionTreasureHouseBut"
          path="town/treasury"
          what="treasury"
          zoom={1.06}
          text="JIAZ_zhencangSpr_Lab"
          board="zhencangSpr"
          x={524}
          y={416}
          below={88}
        />
        <Spot
          name="unionBossBut"
          path="town/lair"
          what="lair"
          zoom={0.98}
          text="JIAZ_fubenSpr_Lab"
          board="fubenSpr"
          x={980}
          y={424}
          below={80}
        />
      </node>
    </Full>
  </Full>
);

/** Which union this is, how large and how rich. */
const Header = () => (
  <node width={750} height={200} parts={[part(Widget, { left: 0, right: 0, top: 0 })]}>
    <Scrim y={0} height={200} />
    <node name="dengjiSpr" width={112} height={124} x={-305} y={32} parts={[part(Button)]}>
      <Picture path="town/crest" y={6} />
      <Plate lab="levelLab" width={82} height={36} y={-46} />
    </node>
    <Row anchorX={0} height={44} gap={12} room={470} x={-236} y={64}>
      <Label name="nameLab" style="captionOnMap" size={32} outline={color.text.outlineMoor} />
      <Label name="countLab" style="number" size={24} color={color.text.onDarkSoft} />
    </Row>
    <RoundButton name="lookMemberBut" glyph="next" diameter={48} x={262} y={66} active={false} />
    <Progress name="expBar" lab="expLab" fill="blue" width={470} x={0} y={19} />
    <Counter
      name="wealth"
      lab="wealthLab"
      icon="bank"
      text="JIAZ_jiazucaifuSpr_caifuLab"
      inside
      width={264}
      height={42}
      x={-104}
      y={-33}
    />
    <Counter
      name="contribution"
      lab="contributionLab"
      icon="rosette"
      text="JIAZ_gongxianSpr_caifuLab"
      inside
      width={334}
      height={42}
      x={200}
      y={-33}
    />
    <RoundButton name="returnBut" glyph="back" tone="red" text="JIAZ_returnBut_Lab" x={322} y={62} />
  </node>
);

const WIDE = 750 / 4;

const Doors = () => (
  <NavBar name="commonButLay" parts={[part(Widget, { left: 0, right: 0, bottom: 0 })]}>
    <NavTab name="managerBut" text="JIAZ_xinxiBut_Lab" path="icon/union" width={WIDE} />
    <NavTab name="exchangeBut" text="商会商店" path="icon/shop" width={WIDE} />
    <NavTab name="rankBut" text="JIAZ_jiazuLay_bangdanBut_Lab" path="icon/ranks" width={WIDE} />
    <NavTab name="gonggaoBut" text="商会公告" path="icon/scroll" width={WIDE} />
  </NavBar>
);

/** A map that scrolls sideways, with the castle in its middle. */
export default prefab('prefabs/JIAZ_zutiLay', () => (
  <Full name="UnionLay" parts={[part(UnionLay), part(FullPage)]}>
    <Picture path="stage/unionSky" width={750} height={1624} />
    <Map />
    <Header />
    <News parts={[part(Widget, { centerX: 0, top: 172 })]} />
    <node width={126} height={112} parts={[part(Widget, { left: 0, top: 240 })]}>
      <IconButton name="activityBtn" icon="credit-card" text="商会福利" />
    </node>
    <Talk parts={[part(Widget, { centerX: 0, bottom: 146 })]} />
    <Doors />
  </Full>
));
