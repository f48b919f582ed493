import type { Sprite } from '../components/Sprite';
import type { Drawing } from './drawings';
import { Picture } from './Picture';
import { placeOf, Quad, Sliced, Tiled } from './shapes';

/** A picture: stretched as a whole, by its slices, or repeated. */
export class SpriteDrawing implements Drawing {
  display: Quad | Sliced | Tiled | null = null;
  private look = '';
  private shown: Picture | null = null;

  constructor(private readonly sprite: Sprite) {}

  update(): void {
    const { frame, sliced, tiled, grey, node } = this.sprite;
    const picture = frame instanceof Picture ? frame : null;
    const look = `${sliced} ${tiled} ${grey}`;
    if (picture !== this.shown || look !== this.look) {
      const last = this.display;
      this.shown = picture;
      this.look = look;
      this.display = picture && this.make(picture);
      // It may be used again at once, and then the view would not see that its picture is another one.
      last?.destroy();
    }
    if (!this.display) return;
    this.display.place(placeOf(node));
    this.display.tint = node.color;
  }

  destroy(): void {
    this.display?.destroy();
  }

  private make(picture: Picture): Quad | Sliced | Tiled {
    const { sliced, tiled, grey } = this.sprite;
    const texture = grey ? picture.grey : picture.texture;
    if (tiled) return new Tiled(texture);
    if (sliced && picture.slices) return Sliced.of(texture, picture.slices);
    return new Quad(texture);
  }
}
