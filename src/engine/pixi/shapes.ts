import { type BoundsData, NineSliceSprite, Sprite, type Texture, TilingSprite } from 'pixi.js';
import type { Slices } from '../assets';
import type { Node } from '../node';

/** A rectangle measured from an origin to the right and downwards. */
export interface Place {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** The node's rectangle around its anchor point. */
export function placeOf({ width, height, anchorX, anchorY }: Node): Place {
  return { left: -anchorX * width, top: (anchorY - 1) * height, width, height };
}

/** A texture stretched over any rectangle, whatever its own size. */
export class Quad extends Sprite {
  private readonly corners: BoundsData = { minX: 0, maxX: 0, minY: 0, maxY: 0 };

  place({ left, top, width, height }: Place): void {
    const { orig, trim } = this.texture;
    const [x, y] = [width / orig.width, height / orig.height];
    const { corners } = this;
    corners.minX = left + (trim ? trim.x * x : 0);
    corners.minY = top + (trim ? trim.y * y : 0);
    corners.maxX = corners.minX + (trim ? trim.width * x : width);
    corners.maxY = corners.minY + (trim ? trim.height * y : height);
    this.onViewUpdate();
  }

  override get visualBounds(): BoundsData {
    return this.corners;
  }
}

const spare: Sliced[] = [];

/** A texture whose borders keep their width. Screens are full of them and PixiJS makes them slowly, so they come back. */
export class Sliced extends NineSliceSprite {
  static of(texture: Texture, [leftWidth, topHeight, rightWidth, bottomHeight]: Slices): Sliced {
    const sliced = spare.pop() ?? new Sliced(texture);
    return Object.assign(sliced, { texture, leftWidth, topHeight, rightWidth, bottomHeight });
  }

  place({ left, top, width, height }: Place): void {
    this.setSize(width, height);
    this.anchor.set(-left / width, -top / height);
  }

  override destroy(): void {
    this.removeFromParent();
    spare.push(this);
  }
}

/** A texture repeated over a rectangle. */
export class Tiled extends TilingSprite {
  place({ left, top, width, height }: Place): void {
    this.setSize(width, height);
    this.anchor.set(-left / width, -top / height);
  }
}
