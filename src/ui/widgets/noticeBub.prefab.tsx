/*
 * Starts at opacity 0, and `shipei` of its component makes it visible at its final size.
 */
import { part, prefab } from '../../engine';
import { Piece, Rich } from '../kit';
import { noticeBub } from './noticeBub';

export default prefab('prefabs/noticeBub', () => (
  <Piece name="noticeBub" look="bubble" width={184} height={68} opacity={0} parts={[part(noticeBub)]}>
    <Rich name="rit" />
  </Piece>
));
