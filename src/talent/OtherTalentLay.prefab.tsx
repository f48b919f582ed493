import { Layout, part, prefab, Widget } from '../engine';
import { Full, Header, PAPER, Piece, Streets } from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { OtherTalentLay } from './OtherTalentLay';
import { RosterFace } from './RosterFace';

export default prefab('prefabs/otherTalentLay', () => (
  <Full name="OtherTalentLay" parts={[part(OtherTalentLay), part(FullPage)]}>
    <Streets />
    <Piece
      look="panel"
      width={782}
      height={1280}
      parts={[part(Widget, { left: -16, right: -16, top: 70, bottom: -40 })]}
    />
    <Header title="titleLab" close="backBut" />
    <node
      width={PAPER}
      height={1184}
      parts={[part(Widget, { centerX: 0, top: 140, bottom: 10 }), part(Layout, { type: 'vertical', gapY: 14 })]}
    >
      <RosterFace />
    </node>
  </Full>
));
