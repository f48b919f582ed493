import type { EditBox } from '../components/EditBox';
import { engine } from '../engine';
import type { TextInput } from '../host';
import { placeOf } from './shapes';
import { font } from './typeface';
import { INSET, LINE } from './writings';

/** Milliseconds after which the game has been drawn for another size of the window. */
const REDRAWN = 100;
/** `keyCode` of a key that the Chinese keyboard has taken. In Safari the composing has ended by then. */
const TAKEN = 229;
/** Put between syllables by the iPhone's Chinese keyboard, and left there if the player goes on without a choice. */
const SYLLABLE_GAP = '\u2006';

/** Held down it counts once. It also confirms a suggestion of the Chinese keyboard, and is not meant for the field then. */
const isEnter = ({ isComposing, key, keyCode, repeat }: KeyboardEvent): boolean =>
  key === 'Enter' && !repeat && !isComposing && keyCode !== TAKEN;

/** Lays an input of the page over the edit box that has the focus. */
export class PageInput implements TextInput {
  private field: HTMLInputElement | HTMLTextAreaElement | null = null;
  private box: EditBox | null = null;
  private readonly phone = window.matchMedia('(pointer: coarse)');

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly onClose: () => void,
  ) {}

  get isOpen(): boolean {
    return this.box !== null;
  }

  get hasKeys(): boolean {
    return !this.phone.matches;
  }

  open(box: EditBox): void {
    const field = document.createElement(box.lines === 'single' ? 'input' : 'textarea');
    field.value = box.text;
    field.placeholder = box.placeholder;
    // Phones would turn the account "ann" into "Ann", which is somebody else's.
    field.autocapitalize = 'off';
    field.setAttribute('autocorrect', 'off');
    field.spellcheck = false;
    if (box.maxLength) field.maxLength = box.maxLength;
    field.addEventListener('input', () => box.type(field.value.replaceAll(SYLLABLE_GAP, '')));
    field.addEventListener('blur', () => box.finish());
    field.addEventListener('keydown', event => {
      if (box.lines === 'single' && isEnter(event as KeyboardEvent)) box.enter();
    });
    this.field = field;
    this.box = box;
    this.cover(box, field);
    document.body.append(field);
    field.focus();
  }

  close(box: EditBox): void {
    if (box !== this.box) return;
    const { field } = this;
    this.field = null;
    this.box = null;
    field?.remove();
    // The game comes down when the keyboard has gone: the next field must lie under the finger that has just touched it.
    this.onClose();
  }

  /** Some phones take the room for the keyboard from the window: the game moves up until the field stands above it. */
  makeRoom(): void {
    const { box, canvas, field } = this;
    if (!box || !field) return;
    const bottom = field.getBoundingClientRect().bottom - canvas.getBoundingClientRect().top;
    canvas.style.top = `${Math.min(0, window.innerHeight - bottom)}px`;
    this.cover(box, field);
  }

  /** To where the box goes when the window changes its size. */
  follow(): void {
    this.canvas.style.top = '';
    setTimeout(() => {
      if (this.box && this.field) this.cover(this.box, this.field);
    }, REDRAWN);
  }

  /** Same place, same size, same letters. */
  private cover(box: EditBox, field: HTMLElement): void {
    const { node, fontSize } = box;
    const { left, top, width, height } = placeOf(node);
    const corner = node.toWorld({ x: left, y: -top });
    const opposite = node.toWorld({ x: left + width, y: -top - height });
    const area = this.canvas.getBoundingClientRect();
    const scale = area.width / engine.visibleSize().width;
    const letters = (fontSize * scale * (opposite.x - corner.x)) / width;
    const inset = (INSET * letters) / fontSize;
    Object.assign(field.style, {
      position: 'fixed',
      left: `${area.left + corner.x * scale}px`,
      top: `${area.bottom - corner.y * scale}px`,
      width: `${(opposite.x - corner.x) * scale}px`,
      height: `${(corner.y - opposite.y) * scale}px`,
      boxSizing: 'border-box',
      margin: 0,
      padding: box.lines === 'single' ? `0 ${inset}px` : `${inset}px`,
      font: font({ fontSize: letters, weight: 700 }),
      lineHeight: LINE,
      color: node.color,
      background: 'none',
      border: 'none',
      outline: 'none',
      resize: 'none',
    });
  }
}
