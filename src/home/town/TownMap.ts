import { Component, type Vec2 } from '../../engine';
import type { buildingTemp } from '../../net/records';

/** The plots with their buildings, and how far the map scrolls. */
export class TownMap extends Component {
  updateBuildUi(): void {}

  updateSingleBuild(_building: buildingTemp, _isQuiet = false): void {}

  updateBuildState(): void {}

  updateViewZone(): void {}

  showCostColour(): void {}

  buildFloatGold(): void {}

  scrollToOffset(_buildingId: number): void {}

  scrollToTop(_seconds = 0): void {}

  scrollToMassion(): void {}

  getBuildingPosition(_buildingId: number): Vec2 | null {
    return null;
  }
}
