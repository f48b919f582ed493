import type { Node } from '../engine';
import { GoldSpeedAchieveLay } from './GoldSpeedAchieveLay';

export default (node: Node): void => node.get(GoldSpeedAchieveLay)?.setData([3]);

export const golden = (node: Node): void => node.get(GoldSpeedAchieveLay)?.setData([6]);
