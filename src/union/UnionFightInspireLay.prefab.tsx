import { prefab } from '../engine';
import { color, Hero, Label, Picture, Piece, Popup, PrimaryButton, Progress, Row, Stage, Sticker } from '../ui/kit';
import { UnionFightInspireLay } from './UnionFightInspireLay';

/** How much of one's gold goes into the union's pool. */
export default prefab('prefabs/JZZ_juanzengzijinLay', () => (
  <Popup component={UnionFightInspireLay} title="titleLab" text="捐赠资金" width={640} height={720} gap={22}>
    <Hero width={576} height={260}>
      <Picture path="ui/glow" size={340} y={36} opacity={190} />
      <Sticker icon="prize" size={132} y={52} />
      <Label text="当前选择的捐赠金币数量" size={24} color={color.text.onDarkSoft} y={-46} />
      <Label name="countLab" style="badge" size={44} color={color.text.onDarkGold} outline={color.moor.night} y={-90} />
    </Hero>
    <Stage name="jinduSld" width={560} height={100}>
      <Progress name="jinduPrb" fill="gold" lab="barLab" width={480} height={40} />
      <Piece name="Handle" look="round-gold" width={84} height={88}>
        <Sticker icon="gold" size={52} y={3} />
      </Piece>
    </Stage>
    <Row height={40} gap={8}>
      <Sticker icon="gold" size={38} />
      <Label name="maxLab" style="number" size={28} />
    </Row>
    <PrimaryButton name="juanzengBut" text="捐 赠" scale="large" width={360} />
  </Popup>
));
