import { Round } from '../battle/core/Round';
import { Music } from '../battle/core/ring/Music';
import { at, ProgressBar, part, prefab, Sprite, Widget } from '../engine';
import { BossGround, color, Full, HitPoints, Icon, Label, Picture, Piece, type Place, Row, Scrim } from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { UnionBossBattle } from './UnionBossBattle';

const LONG = 690;

const third = (picture: string) =>
  part(Sprite, { path: `myGui/commonBattle/check_other_${picture}`, sliced: true, sizeMode: 'custom' });

/** Three bars, one over the other: `backSpr` shows the next one. */
const BossBar = (place: Place) => (
  <node
    name="bossPrb"
    width={LONG + 12}
    height={56}
    {...place}
    parts={[part(ProgressBar, { bar: at('bar'), totalLength: LONG })]}
  >
    <Piece look="bar-dark" width={LONG + 12} height={56} />
    <node name="backSpr" width={LONG} height={48} y={1} parts={[third('02')]} />
    <node name="bar" width={LONG} height={48} anchorX={0} x={-LONG / 2} y={1} parts={[third('04')]} />
    <Label name="bossLab" style="badge" size={32} y={2} />
  </node>
);

/** Where the talents come to stand, the first of them nearest to the middle. */
const PLACES = [
  { x: -94, y: -344, scaleX: 0.76, scaleY: 0.76 },
  { x: -278, y: -360, scaleX: 0.7, scaleY: 0.7 },
  { x: 92, y: -350, scaleX: 0.74, scaleY: 0.74 },
  { x: 276, y: -362, scaleX: 0.7, scaleY: 0.7 },
];

/** A monster on its stone, and the members' talents behind their rampart. */
export default prefab('prefabs/JIAZ_zhandouLay', () => (
  <Full name="UnionBossBattle" parts={[part(Music), part(UnionBossBattle), part(FullPage), part(Round)]}>
    <BossGround path="myGui/singleCrackBg/union_1" />
    <node name="battleLay" width={750} height={1334}>
      <Picture path="ui/rays" size={980} y={60} opacity={46} />
      <Picture name="bossSpr" y={70} scaleX={1.16} scaleY={1.16} />
      <Picture name="hitSpi" y={60} active={false} />
    </node>
    <node width={750} height={1334} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
      {PLACES.map((place, i) => (
        <Picture name={`talent${i + 1}`} {...place} />
      ))}
    </node>
    <node width={750} height={240} parts={[part(Widget, { left: 0, right: 0, bottom: 0 })]}>
      <Picture path="stage/rampart" y={-94} />
      <HitPoints name="ownPrb" lab="ownLab" width={470} height={56} y={-30} />
    </node>
    <node width={750} height={190} parts={[part(Widget, { left: 0, right: 0, top: 0 })]}>
      <Scrim height={230} y={-20} />
      <Row height={56} gap={10} y={46}>
        <Icon icon="ogre" size={54} />
        <Label name="titleLab" style="title" size={44} outline={color.text.outline} />
      </Row>
      <BossBar y={-22} />
    </node>
  </Full>
));
