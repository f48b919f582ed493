import { Button, part, prefab, Widget } from '../engine';
import { Full, Label, PAPER, Picture, Piece, PrimaryButton, Rich, RoundButton, Stage, Sticker } from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { UnionCreateLay } from './UnionCreateLay';

/** Who waits at the gate, those at the sides behind the others. */
const CROWD = [
  { id: 500012, x: -268, y: -92, size: 0.68 },
  { id: 500007, x: 270, y: -92, size: 0.68 },
  { id: 500004, x: -112, y: -104, size: 0.8 },
  { id: 500001, x: 112, y: -100, size: 0.8 },
];

const Way = ({ name, icon, text, x }: { name: string; icon: string; text: string; x: number }) => (
  <Piece name={name} look="row" width={224} height={172} x={x} parts={[part(Button)]}>
    <Sticker icon={icon} size={84} y={24} />
    <Label text={text} size={28} y={-50} />
  </Piece>
);

/** Before the castle, whose people want company. */
export default prefab('prefabs/JIAZ_jiazuLay', () => (
  <Full name="UnionCreateLay" parts={[part(UnionCreateLay), part(FullPage)]}>
    <Picture path="stage/unionSky" />
    <Stage width={750} height={1334}>
      <Picture path="stage/unionPeaks" y={340} />
      <Picture path="stage/unionWoods" y={180} />
      <Picture path="stage/unionGrounds" y={-380} />
      <Picture path="myGui/singleFamily/union_9" y={190} scaleX={1.42} scaleY={1.42} />
    </Stage>
    <node width={750} height={1334} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
      {CROWD.map(({ id, x, y, size }) => (
        <Picture path={`myGui/singleTalent/${id}`} x={x} y={y - 40} scaleX={size} scaleY={size} />
      ))}
    </node>
    <node width={750} height={140} parts={[part(Widget, { left: 0, right: 0, top: 0 })]}>
      <RoundButton name="fanhuiBut" glyph="back" tone="red" text="JIAZ_jiazuLay_fanhuiBut_Lab" x={322} y={12} />
    </node>
    <node width={750} height={430} parts={[part(Widget, { centerX: 0, bottom: 0 })]}>
      <Piece look="panel" width={782} height={500} y={-36} />
      <Piece name="jiangliLay" look="tip" width={620} height={72} y={206}>
        <Sticker icon="diamond" size={66} x={-288} y={2} />
        <Rich name="jiangliRit" size={27} align="center" width={540} x={20} />
      </Piece>
      <PrimaryButton
        name="jiaruBut"
        text="JIAZ_jiazuLay_jiaruBut_Lab"
        scale="large"
        height={108}
        width={PAPER}
        y={92}
      />
      <Stage y={-74}>
        <Way name="chuangjianBut" icon="union" text="JIAZ_jiazuLay_chuangjianBut_Lab" x={-239} />
        <Way name="chaxunBut" icon="search" text="JIAZ_jiazuLay_chaxunBut_Lab" x={0} />
        <Way name="bangdanBut" icon="ranks" text="JIAZ_jiazuLay_bangdanBut_Lab" x={239} />
      </Stage>
    </node>
  </Full>
));
