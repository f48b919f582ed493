import { part, prefab } from '../../engine';
import { color, Label, Piece, Popup, PrimaryButton, RoundButton, Row, Sticker } from '../../ui/kit';
import { Stepper } from '../../ui/widgets/Stepper';
import { ConsortiumAddAssetLay } from './ConsortiumAddAssetLay';

/** How much money is given out: one step a tap, ever faster while the finger stays. */
export default prefab('prefabs/JT_fenpeizijinLay', () => (
  <Popup component={ConsortiumAddAssetLay} text="分配资金" close="guanbiBut" width={620} height={512}>
    <Label name="mostLab" size={27} />
    <node name="stepper" width={556} height={170} parts={[part(Stepper)]}>
      <Piece look="well" width={336} height={136} />
      <Sticker icon="prize" size={84} x={-108} y={4} />
      <Label name="shuliangLab" style="number" size={72} color={color.quality[4].deep} x={44} y={2} width={210} />
      <RoundButton name="jianBut" glyph="minus" tone="blue" diameter={86} x={-228} />
      <RoundButton name="jiaBut" glyph="plus" tone="green" diameter={86} x={228} />
    </node>
    <Row height={36}>
      <Label text="JT_fenpeizijinLay_shuomingLab" size={23} soft />
    </Row>
    <PrimaryButton name="anniuBut" text="确 定" width={300} height={90} />
  </Popup>
));
