import { Label } from '../../engine';

/** Two characters with blanks between them, or none. */
const PAIR = /^(\p{Script=Han})\s*(\p{Script=Han})$/u;

/** The text of a button, a tab or a title. Two characters stand equally far apart everywhere, however they were typed. */
export class Caption extends Label {
  /** What stands between them. */
  gap = '';

  protected override get written(): string {
    return super.written.replace(PAIR, `$1${this.gap}$2`);
  }
}
