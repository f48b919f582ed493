import { Graphics } from 'pixi.js';
import type { Mask } from '../components/Mask';
import { placeOf } from './shapes';

/** The shape that a mask leaves open. Drawn anew only for round corners, since some masks change their size each frame. */
export class Stencil extends Graphics {
  private drawn = '';

  constructor(private readonly from: Mask) {
    super();
  }

  update(): void {
    const { node, radius } = this.from;
    const { left, top, width, height } = placeOf(node);
    const look = radius ? `${width} ${height} ${radius}` : 'plain';
    if (look !== this.drawn) {
      this.drawn = look;
      this.clear();
      if (radius) this.roundRect(0, 0, width, height, radius).fill('#ffffff');
      else this.rect(0, 0, 1, 1).fill('#ffffff');
    }
    this.position.set(left, top);
    this.scale.set(radius ? 1 : width, radius ? 1 : height);
  }
}
