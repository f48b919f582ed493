/*
 * Gives the screen investment 7, a gain of 498 and three free seats whose numbers have a gap.
 */
import type { Node } from '../engine';
import { TzChooseTalentLay2 } from './TzChooseTalentLay2';

export default (node: Node): void => node.get(TzChooseTalentLay2)?.setData(7, 498, [0, 1, 3]);
