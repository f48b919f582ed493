import { Component, Node, Sprite } from '../../engine';
import { bindUnder } from '../bind';
import { onTap } from '../common/taps';
import { color } from '../kit/look';
import { ResMgr } from '../ResMgr';

/** The tabs inside a screen: one of the node's children is chosen. */
export class Tabs extends Component {
  /** Told when the player chooses; setting `chosen` in code is silent. */
  onChange: ((index: number) => void) | null = null;
  private index = 0;

  get chosen(): number {
    return this.index;
  }

  set chosen(index: number) {
    this.index = index;
    if (this.loaded) this.draw();
  }

  override onLoad(): void {
    for (const [index, tab] of this.node.children.entries()) onTap(tab, () => this.choose(index));
    this.draw();
  }

  /** Marks a tab that wants a look. */
  showRed(index: number, shown: boolean): void {
    const red = this.node.children[index]?.child('redSpr');
    if (red) red.active = shown;
  }

  private choose(index: number): void {
    if (index === this.index) return;
    this.chosen = index;
    this.onChange?.(index);
  }

  private draw(): void {
    for (const [index, tab] of this.node.children.entries()) {
      setButSelect(tab.get(Sprite), index === this.index, bindUnder(tab, 'lab', Node));
    }
  }
}

/** The ground of a tab and the letters on it, also of tabs that a screen fills by itself. */
export function setButSelect(ground: Sprite | null, isChosen: boolean, letters?: Node): void {
  ResMgr.loadSpf(isChosen ? 'ui/seg-on' : 'ui/seg', ground);
  if (letters) letters.color = isChosen ? color.text.onLight : color.text.onTab;
}
