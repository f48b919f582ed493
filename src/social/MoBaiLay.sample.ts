/*
 * Fills the screen with sample data through setData, once for a player and once for a union, each
 * with 7,720,000 gold.
 */
import type { Node } from '../engine';
import { MoBaiLay } from './MoBaiLay';
import { players, unions } from './sampleBoards';

export default (node: Node): void => {
  const { playerName, titleId, titleName, headUrl } = players(1)[0]!;
  node.get(MoBaiLay)?.setData({ nickname: playerName, titleId, titleName, headUrl, gold: 7_720_000 });
};

export const union = (node: Node): void =>
  node.get(MoBaiLay)?.setData({ ...unions()[0], isUnion: true, gold: 7_720_000 });
