import { prefab } from '../../engine';
import { Label, Picture, Piece } from '../kit';

/** A prize of the gift box. */
export default prefab('prefabs/COMMON_giftRewardLay', () => (
  <Piece look="cell-0" name="COMMON_giftRewardLay" width={108} height={108}>
    <Picture name="spr" />
    <Label name="countLab" style="badge" y={-42} width={104} />
  </Piece>
));
