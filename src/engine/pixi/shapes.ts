import { type BoundsData, NineSliceSprite, Rectangle, Sprite, Texture, TilingSprite } from 'pixi.js';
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

/** A texture whose borders keep their width. Its transparent rim, which the atlas has cut off, doesn't stretch either. */
export class Sliced extends NineSliceSprite {
  private readonly rim: Rectangle;
  private readonly whole: Rectangle;

  constructor(texture: Texture, [left, top, right, bottom]: Slices) {
    const { orig, frame, source } = texture;
    const rim = texture.trim ?? new Rectangle(0, 0, orig.width, orig.height);
    super({
      texture: new Texture({ source, frame, orig: new Rectangle(0, 0, rim.width, rim.height) }),
      leftWidth: Math.max(0, left - rim.x),
      topHeight: Math.max(0, top - rim.y),
      rightWidth: Math.max(0, right - (orig.width - rim.x - rim.width)),
      bottomHeight: Math.max(0, bottom - (orig.height - rim.y - rim.height)),
    });
    this.rim = rim;
    this.whole = orig;
  }

  place({ left, top, width, height }: Place): void {
    const { rim, whole } = this;
    const inner = { width: width - whole.width + rim.width, height: height - whole.height + rim.height };
    this.setSize(inner);
    this.anchor.set(-(left + rim.x) / inner.width, -(top + rim.y) / inner.height);
  }
}

/** A texture repeated over a rectangle. */
export class Tiled extends TilingSprite {
  place({ left, top, width, height }: Place): void {
    this.setSize(width, height);
    this.anchor.set(-left / width, -top / height);
  }
}
