import { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { Tabs } from '../ui/widgets/Tabs';
import { holdFestival } from './festival.sample';

export default (): void => holdFestival();

/** A banquet can be held, and the player looks at what else he could light. */
export const choosing = (node: Node): void => {
  holdFestival(340);
  bindUnder(node, 'choosePanel', Node).active = true;
};

/** Too few points for a banquet yet, and the unions are looked at. */
export const unions = (node: Node): void => {
  holdFestival(20);
  bindUnder(node, 'tabs', Tabs).chosen = 1;
};
