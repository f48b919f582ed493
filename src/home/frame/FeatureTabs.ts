import { Component, type Node } from '../../engine';

/** The tabs at the bottom: the town, or one of the features in its place. */
export class FeatureTabs extends Component {
  /** The nodes that each tab shows; the panel of a feature goes into the first. */
  layList: Record<number, Node[]> = {};
  /** The prefab of each tab's panel. */
  layPrbStrs: Record<number, string> = {};

  updateLayByState(_tab: number): void {}

  updateTradeWarCd(): void {}
}
