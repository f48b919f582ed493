import { Button, part, prefab } from '../engine';
import { BigRibbon, Confetti, color, Emblem, Full, Picture, Piece, Rich, Shine, TapHint } from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { IdentityUpdateCompleteLay } from './IdentityUpdateCompleteLay';

/** A night for whoever has risen: the new badge in the light, and what it brings. */
export default prefab('prefabs/SF_shenjiabeizengLay', () => (
  <Full
    name="IdentityUpdateCompleteLay"
    parts={[part(IdentityUpdateCompleteLay), part(FullPage), part(Button, { pressScale: 1 })]}
  >
    <Picture path="stage/gala" />
    <node name="yanhuaSpi" y={330} />
    <Shine y={210} size={960} />
    <Confetti />
    <BigRibbon name="biaotiLab" text="SF_shenjiabeizengLay_biaotiLab" width={560} y={530} />
    <Emblem y={236} scaleX={1.3} scaleY={1.3} />
    <node name="shoufuSpr" width={230} height={240} y={240}>
      <Picture name="groundSpr" width={230} height={240} />
      <Picture name="iconSpr" size={136} y={8} />
    </node>
    <node name="caidaiSpi" y={300} />
    <node name="identityLay" width={640} height={420} y={-232}>
      <Piece look="shadow" width={696} height={416} y={-14} />
      <Piece look="panel" width={640} height={360} />
      <BigRibbon name="identityLab" width={600} y={172} />
      <Piece look="tray" width={560} height={214} y={-34}>
        <Rich name="descRit" size={27} width={510} color={color.text.onLight} />
      </Piece>
    </node>
    <TapHint name="tipsLab" text="TZ_talentExpLay_tipsLab" y={-500} />
  </Full>
));
