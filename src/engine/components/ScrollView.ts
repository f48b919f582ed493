import { Component } from '../component';
import type { Size, Vec2 } from '../geometry';
import type { Node } from '../node';
import type { Wire } from './Button';

/** Scrolls "view/content" under its node. Emits "scrolling" whenever the content moved and "reachedEnd" at the bottom. */
export declare class ScrollView extends Component {
  horizontal: boolean;
  vertical: boolean;
  bounce: boolean;
  inertia: boolean;
  handlers: Wire[];
  get content(): Node | null;
  get view(): Node | null;
  getScrollOffset(): Vec2;
  getMaxScrollOffset(): Size;
  scrollToOffset(offset: Vec2, seconds?: number): void;
  scrollToTop(seconds?: number): void;
  scrollToBottom(seconds?: number): void;
  scrollToLeft(seconds?: number): void;
  scrollToRight(seconds?: number): void;
  scrollToPercentHorizontal(part: number, seconds?: number): void;
  stopScroll(): void;
}
