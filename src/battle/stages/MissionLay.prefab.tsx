/*
 * Lays out the map of a chapter with its stage markers, and below it a panel on what the chapter
 * is about and what it brings. It holds only places, looks and names; MissionLay and StageMarker
 * are the parts that bring it to life. Markers get no position here and are told apart by number
 * alone.
 */
import { Button, part, prefab, Widget } from '../../engine';
import {
  Backdrop,
  Bubble,
  color,
  Full,
  Heading,
  Icon,
  Label,
  PAPER,
  Picture,
  Piece,
  Row,
  SecondaryButton,
  Stage,
} from '../../ui/kit';
import { MissionLay } from './MissionLay';
import { ROADS } from './roads';
import { StageMarker } from './StageMarker';

/**
 * One stage on the map. The anchor at 0.59 puts the origin about 107 above the lower edge of the
 * 182, near the middle of the round button, so a marker is placed by its button and not by its
 * caption. The glow comes first and thus lies beneath everything else.
 */
const Marker = ({ number }: { number: number }) => (
  <node name={`mission${number}`} width={140} height={182} anchorY={0.59} parts={[part(Button), part(StageMarker)]}>
    <Picture name="guangSpr" path="ui/glow" color={color.brass.light} size={250} opacity={190} />
    <Picture name="dizuoSpr" path="myGui/check/img_dizuo" x={2} y={-38} />
    <node name="butSpr" y={18}>
      <Picture name="spr" path="myGui/check/check_btn_01" />
      <Picture name="iconSpr" path="myGui/check/check_icon_05" size={54} y={2} />
    </node>
    <Label name="mingziLab" text="missionLay_mingziLab" style="captionOnMap" size={24} y={-80} />
    <Bubble name="jiesuoSpr" width={206} height={50} y={98}>
      <Label
        name="jiesuoLab"
        text="missionLay_jiesuoLab"
        style="number"
        size={23}
        color={color.good.onLight}
        width={186}
      />
    </Bubble>
  </node>
);

/**
 * Anchored at its right end, so a longer text grows to the left and the six stars keep their place
 * at the edge.
 */
const Difficulty = () => (
  <Row height={40} gap={8} x={349} anchorX={1}>
    <Label name="nanduLab" style="number" size={24} color={color.quality[4].deep} />
    <Row height={40} gap={-2}>
      {[1, 2, 3, 4, 5, 6].map(star => (
        <Icon name={`star${star}`} icon="star" size={32} />
      ))}
    </Row>
  </Row>
);

/** What the chapter is about, and what its stages bring. */
const Chapter = () => (
  <node name="zhangjieLay" width={PAPER} height={300} parts={[part(Widget, { centerX: 0, bottom: 150 })]}>
    <Stage width={PAPER} height={44} y={122}>
      <Heading name="mingchengLab" x={-351} scaleX={1.15} scaleY={1.15} />
      <Difficulty />
    </Stage>
    <Label name="miaoshuLab" size={24} soft align="left" x={-349} y={78} width={698} />
    <Row width={PAPER} height={192} gap={14} y={-48}>
      <Piece look="row" width={430} height={192}>
        <Picture name="buildSpr" size={190} x={-112} y={12} />
        <Label name="buildLab" size={28} x={94} y={68} width={220} />
        <Label name="additionLab" style="number" size={40} color={color.good.onLight} x={94} y={22} />
        <SecondaryButton name="jiachengBut" text="总加成" scale="small" width={170} x={94} y={-48} />
      </Piece>
      <Piece name="rewardLay" look="row-1" width={258} height={192}>
        <Picture name="rewardSpr" size={140} y={22} />
        <Label name="rewardLab" style="number" size={28} y={-66} />
      </Piece>
    </Row>
  </node>
);

/**
 * There are as many markers as ROADS[1] has entries, named from mission1 on. The panel reaches
 * from 40 to 480 above the lower edge and the chapter from 150 to 450, so the text lies within it;
 * it must come after the panel to be seen.
 */
export default prefab('prefabs/missionLay', () => (
  <Full name="MissionLay" parts={[part(MissionLay)]}>
    <Backdrop name="bgSpr" />
    <node name="mapLay" y={104}>
      <Picture name="roadSpr" />
      {ROADS[1]!.map((_, i) => (
        <Marker number={i + 1} />
      ))}
    </node>
    <Piece look="panel" width={782} height={440} parts={[part(Widget, { left: -16, right: -16, bottom: 40 })]} />
    <Chapter />
  </Full>
));
