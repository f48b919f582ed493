import type { Frame } from '../assets';
import { Component } from '../component';

/** A picture. Without a frame it draws nothing and its node keeps its size. */
export class Sprite extends Component {
  /**
   * The picture that a prefab starts with. A prefab counts as loaded when the pictures that it names are there, so the
   * sprite has its frame from its first moment.
   */
  path = '';
  /** Stretched by its slices instead of as a whole. */
  sliced = false;
  /** `frame`: the node takes the size of each frame; `custom`: it keeps its own. */
  sizeMode: 'frame' | 'custom' = 'frame';
  /** Repeats the picture over the node's size. */
  tiled = false;
  private picture: Frame | null = null;
  private isGrey = false;

  get frame(): Frame | null {
    return this.picture;
  }

  set frame(frame: Frame | null) {
    this.picture = frame;
    if (frame && this.sizeMode === 'frame') {
      this.node.width = frame.width;
      this.node.height = frame.height;
    }
    this.node.redraw();
  }

  get grey(): boolean {
    return this.isGrey;
  }

  set grey(grey: boolean) {
    this.isGrey = grey;
    this.node?.redraw();
  }
}
