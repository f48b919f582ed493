/*
 * Draws the current marks of a skeleton, giving the mark at each index a quad of its own. Quads
 * are made when first needed and hidden when there are fewer marks, so a later moment can use them
 * again. Shapes and pictures are looked up at each update, while words are written once and kept
 * until `destroy` releases them.
 */
import { Container, Texture } from 'pixi.js';
import type { Skeleton } from '../components/Skeleton';
import type { Mark, Shape } from '../effects';
import { pictures } from '../pictures';
import type { Drawing } from './drawings';
import { extent, type Writing, write } from './lettering';
import { Picture } from './Picture';
import { Quad } from './shapes';
import { type Lettering, release } from './sheets';
import { speck } from './specks';
import { measure } from './typeface';

const RADIANS = Math.PI / 180;
/** Words are written once in this size and then stretched, also while they grow. */
const LETTERS = 96;
const OUTLINE = { color: '#372605', width: 7 };

/** The moment of an animation: as many pictures as it has marks. */
export class EffectDrawing implements Drawing {
  display: Container | null = null;
  private readonly quads: Quad[] = [];
  private readonly words = new Map<string, Lettering>();

  constructor(private readonly skeleton: Skeleton) {}

  update(): void {
    const { marks } = this.skeleton;
    // Stays null until there is a first mark; the loop below relies on it being set by then.
    if (marks.length) this.display ??= new Container();
    for (const [i, mark] of marks.entries()) {
      this.quads[i] ??= this.display!.addChild(new Quad());
      this.show(this.quads[i], mark);
    }
    this.quads.forEach((quad, i) => {
      // With three quads and one mark, the second and third are hidden.
      quad.visible = i < marks.length;
    });
  }

  destroy(): void {
    for (const quad of this.quads) quad.destroy();
    for (const word of this.words.values()) release(word);
    this.display?.destroy();
  }

  private show(quad: Quad, { look, size, stretch, x, y, rotation, color, alpha }: Mark): void {
    // Only a word brings an `order`, and its presence chooses how the width is worked out below.
    const { texture, order } = typeof look === 'string' ? { texture: textureOf(look) } : this.word(look.text);
    const { width, height } = texture.orig;
    // Words are pictures in pixels of the screen.
    const wide = order ? (size * width) / (LETTERS * order.sharpness) : size;
    // Keeps the texture's proportions before stretching: a word of size 96 on a texture of 300 by
    // 150 at sharpness 2 is 150 wide and, with a stretch of 1, 75 high.
    const high = (wide * stretch * height) / width;
    quad.texture = texture;
    // Centred on the quad's origin, so that it turns about the mark's own point.
    quad.place({ left: -wide / 2, top: -high / 2, width: wide, height: high });
    // Marks count y upwards, the renderer downwards.
    quad.position.set(x, -y);
    quad.rotation = rotation * RADIANS;
    quad.tint = color;
    quad.alpha = alpha;
  }

  private word(text: string): Lettering {
    let word = this.words.get(text);
    if (!word) {
      const writing = written(text);
      word = write(writing, extent(writing));
      this.words.set(text, word);
    }
    return word;
  }
}

function textureOf(look: string): Texture {
  // A slash tells a picture's path from the name of a shape.
  if (!look.includes('/')) return speck(look as Shape);
  const picture = pictures.get(look);
  // Asked for anew at each update, so a picture that arrives late appears with the next one.
  return picture instanceof Picture ? picture.texture : Texture.EMPTY;
}

function written(text: string): Writing {
  const weight = 900;
  const width = measure(text, { fontSize: LETTERS, weight, letterSpacing: 0 });
  // White letters take on the mark's colour through the quad's tint.
  const run = { text, width, x: 0, y: 0, fontSize: LETTERS, color: '#ffffff', outline: OUTLINE, underline: false };
  return { runs: [run], weight, letterSpacing: 0 };
}
