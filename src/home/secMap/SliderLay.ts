import { Component, type Node, ScrollView, type TouchEvt, Touches, type Vec2 } from '../../engine';

/** In design units, and at most so steep. */
const SHORTEST = 80;
const STEEPEST = Math.tan(Math.PI / 6);

/** Lies over the map. A slide turns the page; all that a finger does reaches the page beneath as well. */
export class SliderLay extends Component {
  /** The scroll view of the page that is shown. */
  shownPage: () => Node | null = () => null;
  turnTo: (page: number) => void = () => {};
  private finger = new Touches();

  override onTouch({ type, location, startLocation }: TouchEvt): void {
    if (type === 'click') return;
    const page = this.shownPage();
    // What was beneath the last touch may have been hidden before its end.
    if (type === 'touchstart') this.finger = new Touches();
    if (page) this.finger.handle(type, location, page);
    if (type !== 'touchend' && type !== 'touchcancel') return;
    const [dx, dy] = [location.x - startLocation.x, location.y - startLocation.y];
    if (Math.abs(dx) >= SHORTEST && Math.abs(dy / dx) <= STEEPEST) this.turnTo(dx < 0 ? 2 : 1);
  }

  override onWheel(way: Vec2): boolean {
    return this.shownPage()?.get(ScrollView)?.onWheel(way) ?? false;
  }
}
