/*
 * Turns the text of a component into a single textured quad. Each update reads the writing, takes
 * a lettering for it and moves the quad to the node's corner plus the writing's own offset. A
 * writing without runs leaves no display.
 */
import type { Component } from '../component';
import type { Drawing } from './drawings';
import { extent, type Writing, write } from './lettering';
import { placeOf, Quad } from './shapes';
import { type Lettering, release } from './sheets';

/** The text of a component as one picture. `read` says what is written. */
export class TextDrawing<T extends Component> implements Drawing {
  display: Quad | null = null;
  private lettering: Lettering | null = null;

  constructor(
    private readonly component: T,
    private readonly read: (component: T) => Writing,
  ) {}

  update(): void {
    const writing = this.read(this.component);
    const last = this.lettering;
    if (writing.runs.length) this.show(writing);
    else this.clear();
    // Given back last, so that an unchanged text is found again.
    if (last) release(last);
  }

  destroy(): void {
    if (this.lettering) release(this.lettering);
    this.clear();
  }

  private show(writing: Writing): void {
    const { left, top } = placeOf(this.component.node);
    const place = extent(writing);
    this.lettering = write(writing, place);
    const { texture } = this.lettering;
    // The quad outlives a change of text, so the view sees the same display and needn't tell its
    // parent.
    this.display ??= new Quad({ texture, roundPixels: true });
    this.display.texture = texture;
    this.display.place({ ...place, left: left + place.left, top: top + place.top });
  }

  /**
   * Releases nothing: update and destroy give the lettering back themselves.
   */
  private clear(): void {
    this.lettering = null;
    this.display?.destroy();
    this.display = null;
  }
}
