import { part, prefab } from '../engine';
import { FingerLay } from '../ui/common/FingerLay';
import { color, Full, Hand, Picture, Piece, Rich, TapHint } from '../ui/kit';
import { NoviceGuideLay } from './NoviceGuideLay';

/** A finger on what is to be tapped, and the butler who says why. The finger's tip is its origin. */
export default prefab('prefabs/COMMON_yindaoLay', () => (
  <Full name="noviceGuideLay" parts={[part(NoviceGuideLay)]}>
    <node name="talkBgSpr" width={610} height={170}>
      <Piece look="shadow" width={666} height={206} y={-22} />
      <Piece name="talkBg" look="speech" width={610} height={150} y={-8}>
        <Piece name="tipSpr" look="speech-tip" y={-87} />
        <Rich name="talkRit" size={28} width={390} x={82} y={4} />
      </Piece>
      <Picture path="myGui/story/butler" width={226} height={256} x={-206} y={52} />
      <TapHint name="hintBgSpr" text="点击任意地方继续" y={-120} />
    </node>
    <node name="fingerLay" width={130} height={130} parts={[part(FingerLay)]}>
      <Picture path="ui/glow" color={color.brass.light} size={230} opacity={90} />
      <Picture path="stage/tapRings" size={190} />
      <Hand name="hand" />
    </node>
  </Full>
));
