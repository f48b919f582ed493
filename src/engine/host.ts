import type { EditBox } from './components/EditBox';
import type { Node } from './node';

/** Draws the tree. Without one, as in tests, frames run all the same. */
export interface Renderer {
  /**
   * Once a frame, when everything has its place. `changed` lists the nodes that carry new `changes`, attached or not;
   * those with a view are told through `view.sync(changes)`. A view that is made anew looks at everything by itself.
   * The engine clears the marks afterwards. `scene` is another node after each change of scenes.
   */
  draw(scene: Node, changed: readonly Node[]): void;
}

export interface Typeface {
  fontSize: number;
  weight: number;
  letterSpacing: number;
}

/** Lays a real input of the page over an edit box, calls `box.type(text)` at each key and `box.finish()` at the end. */
export interface TextInput {
  /** A keyboard of its own, instead of one that lies over half of the game. */
  readonly hasKeys: boolean;
  open(box: EditBox): void;
  close(box: EditBox): void;
}

/** What the engine needs from its surroundings. The browser puts its own here before the first frame. */
export const host = {
  renderer: null as Renderer | null,
  input: null as TextInput | null,

  /** Width of one line in design units. */
  measure(text: string, { fontSize, letterSpacing }: Typeface): number {
    let ems = 0;
    for (const letter of text) ems += letter.charCodeAt(0) > 255 ? 1 : 0.5;
    return ems * fontSize + letterSpacing * text.length;
  },
};
