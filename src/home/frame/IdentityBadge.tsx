import { Button, part, Sprite } from '../../engine';
import { Label, Picture, RedPoint, size } from '../../ui/kit';

/** What the player is in town, as a shield with its name. */
export const IdentityBadge = () => (
  <node width={size.iconButton} height={114}>
    <node name="identityBut" width={80} height={83} y={14} parts={[part(Button), part(Sprite, { sizeMode: 'custom' })]}>
      <Picture name="spr" size={46} y={3} />
      <Label name="Lab" style="captionOnMap" y={-48} width={102} />
      <RedPoint x={32} y={30} />
    </node>
  </node>
);
