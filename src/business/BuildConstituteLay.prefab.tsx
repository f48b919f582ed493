/*
 * Lays out the popup in which talents are appointed to a building: a hint above a list with one
 * row as its pattern. BuildConstituteLay finds the parts by their names and fills them, so a name
 * changed here has to change there too.
 */
import { prefab } from '../engine';
import { color, DangerButton, GainButton, Head, Label, List, ListRow, Picture, Popup, Value } from '../ui/kit';
import { BuildConstituteLay } from './BuildConstituteLay';

const ROW = { width: 620, height: 168 };

/**
 * Both buttons stand at x 226, since the component shows one of them at a time: dismissBut
 * together with currentLab for a talent who works here, otherwise appointBut. The node is 18
 * higher than the row inside it.
 */
const Talent = () => (
  <node name="modelNode" width={ROW.width} height={186}>
    <ListRow {...ROW}>
      <Head side={116} x={-236} y={10} />
      <Label name="levelLab" style="badge" size={22} x={-236} y={-54} />
      <Label name="nameLab" size={28} align="left" x={-160} y={48} />
      <Picture name="qualitySpr" x={60} y={48} />
      <Value text="investLay_zhuanqiansuduLab" lab="speedLab" anchorX={0} x={-160} y={2} />
      <Value text="JZ_renmingLay_jianzhuLab" lab="placeLab" anchorX={0} x={-160} y={-40} />
      <Label name="currentLab" text="JZ_renmingLay_dangqianLab" size={22} color={color.good.onLight} x={226} y={54} />
      <GainButton name="appointBut" text="JZ_renmingLay_anniuBut_anniuLab" scale="small" x={226} />
      <DangerButton name="dismissBut" text="解 任" scale="small" x={226} />
    </ListRow>
  </node>
);

export default prefab('prefabs/JZ_renmingLay', () => (
  <Popup component={BuildConstituteLay} text="JZ_renmingLay_bgSpr_biaotiLab" height={1080}>
    <Label text="JZ_renmingLay_bgSpr_infoLab" style="caption" color={color.text.onLightHint} />
    <List name="talents" width={ROW.width} height={920}>
      <Talent />
    </List>
  </Popup>
));
