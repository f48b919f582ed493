import type { Frame } from '../assets';
import { Component } from '../component';
import { fillLater, pictures } from '../pictures';

/** A picture. Without a frame it draws nothing and its node keeps its size. */
export class Sprite extends Component {
  /** `frame`: the node takes the size of each frame; `custom`: it keeps its own. */
  sizeMode: 'frame' | 'custom' = 'frame';
  /** Stretched by its slices instead of as a whole. */
  sliced = false;
  /** Repeats the picture over the node's size. */
  tiled = false;
  private first = '';
  private picture: Frame | null = null;
  private fitted = true;
  private isGrey = false;

  /**
   * The picture that a prefab starts with. A prefab counts as loaded when the pictures that it names are there, so the
   * sprite has its frame from its first moment.
   */
  get path(): string {
    return this.first;
  }

  set path(path: string) {
    this.first = path;
    this.frame = pictures.get(path) ?? null;
    if (this.frame) return;
    fillLater(path, frame => {
      if (this.valid && this.first === path) this.frame ??= frame;
    });
  }

  get frame(): Frame | null {
    return this.picture;
  }

  set frame(frame: Frame | null) {
    if (frame === this.picture) return;
    this.picture = frame;
    this.fitted = false;
    this.node.unsettle();
    this.node.redraw();
  }

  get grey(): boolean {
    return this.isGrey;
  }

  set grey(grey: boolean) {
    if (grey === this.isGrey) return;
    this.isGrey = grey;
    this.node.redraw();
  }

  /** Once for each frame, so that a size set afterwards holds. */
  override onMeasure(): void {
    if (!this.fitted && this.picture && this.sizeMode === 'frame') {
      this.node.resize(this.picture.width, this.picture.height);
    }
    this.fitted = true;
  }
}
