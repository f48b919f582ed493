import { Component, type Node } from '../engine';

/** What a popup does differently from the others. */
export interface PopupSettings {
  /** 0: a tap outside does nothing. */
  isClose?: number;
  /** 1: a tap outside destroys the popup; else it only hides it. */
  isDestroy?: number;
  isAnimeShow?: boolean;
  bgOpacity?: number;
}

/** Makes a screen a popup: dims what lies beneath, pops in, closes by a tap outside. */
export class UiEx extends Component {
  isClose = 1;
  isDestroy = 1;
  isAnimeShow = true;
  bgOpacity = 178;
  /** The panel; without it the first child. */
  touchBgNode: Node | null = null;
  /** What pops in; without it the whole popup. */
  animNode: Node | null = null;
}
