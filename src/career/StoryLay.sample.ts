/*
 * Feeds the story page with the first plot of a wanted type, whole or from a later line on.
 */
import { storyType } from '../core/enums/home';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { StoryLay } from './StoryLay';

const show = (node: Node, type: number, from = 0): void => {
  // The plot is copied and its lines sliced, so the table keeps them all.
  const story = Object.values(reg.db.PlotText).find(plot => plot.type === type)!;
  node.get(StoryLay)?.initData({ ...story, npc: story.npc.slice(from) });
};

export default (node: Node): void => show(node, storyType.MISSION);

export const reply = (node: Node): void => show(node, storyType.MISSION, 1);

export const paper = (node: Node): void => show(node, storyType.FIRST_GAME);
