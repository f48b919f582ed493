import type { Vec2 } from '../geometry';
import type { Node } from '../node';
import { ScrollView } from './ScrollView';

/** Seconds in which a page that was let go slides into place. */
const SNAP = 0.3;
/** From this speed on, in design units a second, a short flick turns the page. */
const FLICK = 400;

/** Pages side by side, each as wide as the view. Emits "turned", also for turns made in code. */
export class PageView extends ScrollView {
  override horizontal = true;
  override vertical = false;
  private current = 0;

  get pages(): readonly Node[] {
    return this.content?.children.filter(page => page.valid) ?? [];
  }

  get currentPage(): number {
    return this.current;
  }

  addPage(page: Node): void {
    this.content?.add(page);
    this.line();
  }

  scrollToPage(index: number, seconds = SNAP): void {
    const page = Math.min(Math.max(index, 0), this.pages.length - 1);
    if (page < 0) return;
    this.scrollToOffset({ x: page * this.step, y: 0 }, seconds);
    if (page === this.current) return;
    this.current = page;
    this.node.emit('turned', this);
  }

  override onLoad(): void {
    this.line();
  }

  override onAlign(): void {
    super.onAlign();
    const { offset, step } = this;
    for (const [index, page] of this.pages.entries()) page.inSight = Math.abs(index * step - offset.x) < step;
  }

  /** It would stop between two pages. */
  override onWheel(): boolean {
    return false;
  }

  protected override release(speed: Vec2): void {
    const at = this.offset.x / this.step;
    const isFlick = Math.abs(speed.x) > FLICK;
    this.scrollToPage(isFlick ? (speed.x > 0 ? Math.ceil(at) : Math.floor(at)) : Math.round(at));
  }

  private get step(): number {
    return this.view?.width || 1;
  }

  private line(): void {
    const { content, view, pages, step } = this;
    if (!content || !view) return;
    content.resize(step * pages.length, view.height);
    pages.forEach((page, index) => {
      page.x = (index + page.anchorX - content.anchorX * pages.length) * step;
    });
  }
}
