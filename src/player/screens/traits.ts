import type { itemTemp } from '../../net/records';
import type { UserMgr } from '../UserMgr';

/** The fields of the player state that changed, each set to true. */
export type Changed = { -readonly [K in keyof UserMgr]?: true };

export interface Redraws {
  updateUiInfo(): void;
}
export interface RedrawsData {
  updateData(): void;
}
export interface RedrawsState {
  updateState(): void;
}
export interface ShowsRedPoint {
  updateRedPoint(): void;
}
/** Something has come while it is open: whoever looks has seen it, so that it is no news afterwards. */
export interface ShowsNews {
  updateNews(): void;
}
/** Called on every open screen that has it. */
export interface ShowsAttributes {
  updateAttriUiInfo(changed: Changed): void;
}
/** Called on every open screen that has it. */
export interface ShowsItems {
  updateItemUiInfo(items: itemTemp[]): void;
}
export interface Ticker {
  showNextNotice(): void;
}

export interface Closable {
  node: { destroy(): void };
}
