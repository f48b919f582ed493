import { Button, part, prefab } from '../engine';
import { CONTENT, Picture, Piece, Popup, RedPoint, Row } from '../ui/kit';
import { RankTypeSelectLay } from './RankTypeSelectLay';

/** A framed view that leads to a board. */
const Way = ({ name, path, title }: { name: string; path: string; title: string }) => (
  <node name={name} width={306} height={430} parts={[part(Button)]}>
    <Picture path={path} />
    <Picture path={title} x={-26} y={-160} scaleX={0.96} scaleY={0.96} />
    <Piece look="round-gold" width={62} height={65} x={112} y={-160}>
      <Piece look="i-next" y={2} width={38} height={38} />
    </Piece>
    <RedPoint x={140} y={202} />
  </node>
);

/** One's own town, or all of them. */
export default prefab('prefabs/PHB_paihangbangLay2', () => (
  <Popup component={RankTypeSelectLay} title="titleLab" text="排行榜" close="guanbiBut" height={560}>
    <Row width={CONTENT} height={440} gap={16}>
      <Way name="benfuSpr" path="stage/ownBoard" title="myGui/ranking/wz_benfupaihangbang" />
      <Way name="kuafuSpr" path="stage/crossBoard" title="myGui/ranking/wz_kuafupaihangbang" />
    </Row>
  </Popup>
));
