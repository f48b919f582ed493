import { reg } from '../../core/registry';
import { Component, call, engine, moveBy, Node, RichText, sequence } from '../../engine';
import { bind } from '../bind';
import { finish } from '../common/steps';

/** Between two lines. */
const GAP = 250;

/** News that run through a bar, one after the other. The bar is there while something runs. */
export class NoticeTicker extends Component {
  /** What runs next, if anything does. */
  next: () => string | null = () => null;
  private isComing = false;
  private readonly ui = bind(this, { contentMas: Node, noticeLab: Node });

  /** Starts the next line, unless one is still coming in. */
  showNextNotice(): void {
    const content = this.isComing ? null : this.next();
    if (content === null) return;
    const { contentMas, noticeLab } = this.ui;
    const line = engine.instantiate(noticeLab);
    line.get(RichText)!.text = `<color=#FFFFFF>${content.replace(/<[^>]*>/g, '')}</color>`;
    line.settle();
    line.x = contentMas.width / 2;
    line.active = true;
    this.node.active = true;
    this.isComing = true;
    contentMas.add(line);
    const roll = (distance: number) => moveBy(distance / reg.data.noticeScrollSpeed, { x: -distance, y: 0 });
    const inView = call(() => {
      this.isComing = false;
      this.showNextNotice();
    });
    const gone = () => {
      this.node.active = this.isComing;
    };
    // All the way out, however wide the bar is.
    const rest = Math.max(GAP, contentMas.width - GAP);
    line.run(sequence(roll(line.width + GAP), inView, roll(rest), finish(line, gone)));
  }
}
